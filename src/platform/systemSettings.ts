import * as Application from 'expo-application';
import { Linking, Platform } from 'react-native';

/** The app's own page in the system settings. */
export const openAppSettings = (): Promise<void> => Linking.openSettings();

export async function openAppNotificationSettings(): Promise<void> {
  if (Platform.OS !== 'ios') return openAppSettings();
  try {
    await Linking.openURL(`App-Prefs:NOTIFICATIONS_ID&path=${Application.applicationId}`);
  } catch {
    // Not every version of iOS knows that address.
    await openAppSettings();
  }
}
