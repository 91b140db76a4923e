import { useLayoutEffect, useRef } from 'react';

export const DOUBLE_TAP_MS = 400;

/**
 * The second half of a double tap falls on whatever the first half has opened. The returned function tells whether
 * a touch comes that early.
 */
export function useSecondTap(isOpen = true): () => boolean {
  const opened = useRef(0);
  useLayoutEffect(() => {
    if (isOpen) opened.current = performance.now();
  }, [isOpen]);
  return () => performance.now() - opened.current < DOUBLE_TAP_MS;
}
