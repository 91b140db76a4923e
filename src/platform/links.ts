import { Linking } from 'react-native';

/** The link that started the app, if one did. */
export const getStartLink = (): Promise<string | null> => Linking.getInitialURL();

/** Opens an address with the system's browser. */
export const openAddress = (address: string): Promise<void> => Linking.openURL(address);

/** Whether some app on the phone takes the address. */
export const canOpenAddress = (address: string): Promise<boolean> => Linking.canOpenURL(address);

/** Calls back with each link that reaches the running app. Returns the end of it. */
export function onLink(listener: (link: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
