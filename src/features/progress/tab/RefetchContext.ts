import { createContext, use, useEffect, useRef } from 'react';

/** How often the progress screen has asked its tabs to load again; 0 outside that screen. */
export const RefetchContext = createContext(0);

/**
 * Calls `onRefetch` whenever the progress screen asks for it, but not for what it asked before the caller was mounted.
 */
export function useRefetch(onRefetch: () => void): void {
  const count = use(RefetchContext);
  const known = useRef(count);
  const latest = useRef(onRefetch);
  latest.current = onRefetch;
  useEffect(() => {
    if (count === known.current) return;
    known.current = count;
    latest.current();
  }, [count]);
}
