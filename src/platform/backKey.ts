import { BackHandler } from 'react-native';

/**
 * Listens to the back key. The newest listener is asked first and answers whether it took the press; one that
 * nobody takes leaves the app. Returns the end of it.
 */
export function onBackKey(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
