import { AppState } from 'react-native';

interface Changes {
  onReturn(): void;
  onLeave?(): void;
}

/**
 * Calls back when the app comes to the foreground or goes to the background. `first` is the last state that the caller
 * knows.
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
