import { AppState } from 'react-native';

/** Calls back when the app leaves the front: it may be ended from then on. Returns the end of it. */
export function onBackground(listener: () => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state !== 'active') listener();
  });
  return () => subscription.remove();
}
