import { useLayoutEffect, useRef, useState } from 'react';
import { root } from '../../../store/root';
import type { Action } from '../../../store/slices/actions';

/**
 * Loads what a page keeps in the store, anew whenever the key changes. What is there is dropped before and after, so
 * that nothing of one muscle, exercise or period ever stands under the name of another.
 */
export function useStoredLoad(key: string, reset: () => Action, load: () => Promise<void>) {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const [attempt, setAttempt] = useState(0);
  const latest = useRef(load);
  latest.current = load;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the key and each further attempt ask for a new load
  useLayoutEffect(() => {
    let isAwaited = true;
    const end = (how: typeof state) => isAwaited && setState(how);
    root.dispatch(reset());
    setState('loading');
    latest.current().then(
      () => end('loaded'),
      () => end('failed'),
    );
    return () => {
      isAwaited = false;
      root.dispatch(reset());
    };
  }, [key, attempt, reset]);

  return { state, retry: () => setAttempt((count) => count + 1) };
}
