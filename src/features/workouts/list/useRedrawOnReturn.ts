import { useReducer } from 'react';
import { useReturn } from '../useReturn';

/**
 * Redraws a list of exercises when its screen comes back: an exercise may have been swapped in the day's own object,
 * which React doesn't notice.
 */
export function useRedrawOnReturn(): void {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useReturn(redraw);
}
