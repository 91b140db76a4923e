import type { UpdatePackage } from './updates.types';

export type * from './updates.types';

export const takesUpdates = (): boolean => false;

/** A browser gets the newest code with each load of the page. */
export const checkForUpdate = async (_deploymentKey: string): Promise<UpdatePackage | undefined> => undefined;
