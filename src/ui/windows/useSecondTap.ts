import { useLayoutEffect, useRef } from 'react';

export const DOUBLE_TAP_MS = 400;

/**
 * The second half of a double tap hits what the first half has opened. The returned function tells whether a touch
 * comes that early. `shown` is what has opened: a window's flag, or the current question.
 */
export function useSecondTap(shown: unknown = true): () => boolean {
  const opened = useRef(Number.NEGATIVE_INFINITY);
  useLayoutEffect(() => {
    if (shown) opened.current = performance.now();
  }, [shown]);
  return () => performance.now() - opened.current < DOUBLE_TAP_MS;
}
