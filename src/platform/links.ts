import { getInstallReferrerAsync } from 'expo-application';
import { Linking } from 'react-native';

/** Where Twitter's sign-in page leads back to the app. */
export const TWITTER_ANSWER = 'trivonaapp://twitter';

/**
 * If the phone has ended the app while Twitter's page was open, the answer starts it again. By then nobody waits for it,
 * and it is no link to open or report.
 */
export async function getStartLink(): Promise<string | null> {
  const link = await Linking.getInitialURL();
  return link?.startsWith(TWITTER_ANSWER) ? null : link;
}

/** What the web page that led to Google's store told it. Rejects on phones without that store. */
export const getInstallReferrer = (): Promise<string> => getInstallReferrerAsync();

export const openAddress = (address: string): Promise<void> => Linking.openURL(address);

export const canOpenAddress = (address: string): Promise<boolean> => Linking.canOpenURL(address);

/** Calls back with each link that is opened while the app runs. */
export function onLink(listener: (link: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
