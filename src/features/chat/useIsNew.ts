import { useEffect, useState } from 'react';

/** Milliseconds. Two presses within this time count as one. */
const DOUBLE_PRESS = 400;

/**
 * True for a moment after the first render and after each change of `value`: a second press is still meant for what was
 * there before.
 */
export function useIsNew(value: number | undefined): boolean {
  const [known, setKnown] = useState<number | undefined | null>(null);
  useEffect(() => {
    const timer = setTimeout(() => setKnown(value), DOUBLE_PRESS);
    return () => {
      clearTimeout(timer);
      // If the user quickly goes back to the earlier value, that is new again.
      setKnown(null);
    };
  }, [value]);
  return known !== value;
}
