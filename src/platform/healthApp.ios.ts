import { openAddress } from './links';

/** Apple's app is part of the system. */
export const isAppInstalled = async (): Promise<boolean> => true;

export const launchApp = (): Promise<void> => openAddress('x-apple-health://');

export const openStorePage = async (): Promise<void> => undefined;
