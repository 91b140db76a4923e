import { openAddress } from './links';

/** Web pages can't see or open the app. */
export const isAppInstalled = async (): Promise<boolean> => false;

export const launchApp = async (): Promise<void> => undefined;

export const openStorePage = (): Promise<void> =>
  openAddress('https://play.google.com/store/apps/details?id=com.google.android.apps.healthdata');
