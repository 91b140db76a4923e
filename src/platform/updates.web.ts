import type { UpdatePackage } from './updates.types';

export type * from './updates.types';

/** A browser gets the newest code with each load of the page. */
export const checkForUpdate = async (_deploymentKey: string): Promise<UpdatePackage | undefined> => undefined;
