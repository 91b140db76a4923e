import { useLayoutEffect, useRef, useState } from 'react';
import { root } from '../../../store/root';
import type { Action } from '../../../store/slices/actions';

/** Milliseconds after which a load no longer blocks the screen. */
const PATIENCE = 4000;

/**
 * Loads data for a screen into the store, and again whenever `key` changes. `reset` clears it before and afterwards, so
 * that a screen never shows data of another muscle, exercise or period. A load that takes long is "slow": then the
 * screen has to let the user go on, or back.
 */
export function useStoredLoad(key: string, reset: () => Action, load: () => Promise<void>) {
  const [state, setState] = useState<'loading' | 'slow' | 'loaded' | 'failed'>('loading');
  const [attempt, setAttempt] = useState(0);
  const latest = useRef(load);
  latest.current = load;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the key and each further attempt ask for a new load
  useLayoutEffect(() => {
    let isAwaited = true;
    const waiting = setTimeout(() => setState('slow'), PATIENCE);
    const end = (how: typeof state) => {
      clearTimeout(waiting);
      if (isAwaited) setState(how);
    };
    root.dispatch(reset());
    setState('loading');
    latest.current().then(
      () => end('loaded'),
      () => end('failed'),
    );
    return () => {
      isAwaited = false;
      clearTimeout(waiting);
      root.dispatch(reset());
    };
  }, [key, attempt, reset]);

  return { state, retry: () => setAttempt((count) => count + 1) };
}
