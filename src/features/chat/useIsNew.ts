import { useEffect, useState } from 'react';

/** Two presses within this time are one. */
const DOUBLE_PRESS = 400;

/** Whether `value` has only just come: a second press is still meant for what was there before. */
export function useIsNew(value: number | undefined): boolean {
  const [known, setKnown] = useState<number | undefined | null>(null);
  useEffect(() => {
    const timer = setTimeout(() => setKnown(value), DOUBLE_PRESS);
    return () => {
      clearTimeout(timer);
      // What was known comes anew when a quick user goes back to it.
      setKnown(null);
    };
  }, [value]);
  return known !== value;
}
