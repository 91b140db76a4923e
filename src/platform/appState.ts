import { AppState } from 'react-native';

interface Changes {
  /** The app is back in front. */
  onReturn(): void;
  onLeave?(): void;
}

/**
 * Follows the app between foreground and background, from the state that its user last knew. Returns the end
 * of it.
 */
export function watchAppState(first: string, { onReturn, onLeave }: Changes): () => void {
  let last = first;
  const subscription = AppState.addEventListener('change', (state) => {
    const previous = last;
    last = state;
    if (state === 'active' && /inactive|background/.test(previous)) onReturn();
    if (state === 'background' && /active/.test(previous)) onLeave?.();
  });
  return () => subscription.remove();
}

export const currentAppState = (): string => AppState.currentState ?? '';
