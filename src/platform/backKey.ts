import { BackHandler } from 'react-native';

/** The newest listener is called first and returns whether it has handled the press. If none has, the app closes. */
export function onBackKey(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
