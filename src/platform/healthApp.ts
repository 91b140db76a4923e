import { openHealthConnectSettings } from 'react-native-health-connect';
import { healthConnect } from './healthConnect';
import { openAddress } from './links';

/** The app in which the user decides who may read steps. From Android 14 on it is part of the system. */
export const isAppInstalled = healthConnect.isAvailable;

export const launchApp = async (): Promise<void> => openHealthConnectSettings();

export const openStorePage = (): Promise<void> =>
  openAddress('market://details?id=com.google.android.apps.healthdata');
