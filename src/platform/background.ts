import { AppState } from 'react-native';

/** Calls back when the app leaves the foreground. From then on the system may end it. */
export function onBackground(listener: () => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state !== 'active') listener();
  });
  return () => subscription.remove();
}
