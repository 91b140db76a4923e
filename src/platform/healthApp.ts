import { openHealthConnectSettings } from 'react-native-health-connect';
import { healthConnect } from './healthConnect';
import { openAddress } from './links';

/**
 * Whether the phone has Health Connect, the app in which the user decides who may read steps. From Android 14 on it is
 * part of the system.
 */
export const isAppInstalled = healthConnect.isAvailable;

export const launchApp = async (): Promise<void> => openHealthConnectSettings();

const STORE_PAGE = 'details?id=com.google.android.apps.healthdata';

/** Phones without the Play Store open the page in the browser. */
export const openStorePage = (): Promise<void> =>
  openAddress(`market://${STORE_PAGE}`).catch(() =>
    openAddress(`https://play.google.com/store/apps/${STORE_PAGE}`),
  );
