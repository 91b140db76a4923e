import { getInstallReferrerAsync } from 'expo-application';
import { Linking } from 'react-native';

export const getStartLink = (): Promise<string | null> => Linking.getInitialURL();

/** What the web page that led to Google's store told it. Rejects on phones without that store. */
export const getInstallReferrer = (): Promise<string> => getInstallReferrerAsync();

export const openAddress = (address: string): Promise<void> => Linking.openURL(address);

export const canOpenAddress = (address: string): Promise<boolean> => Linking.canOpenURL(address);

/** Calls back with each link that is opened while the app runs. */
export function onLink(listener: (link: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
