import { createContext, use, useEffect, useRef } from 'react';

/** How often the progress page has asked its tabs to load anew; 0 where there is no such page above. */
export const RefetchContext = createContext(0);

/** Runs `onRefetch` whenever the page asks, but not for what it had asked before the caller came. */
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
