import { useEffect, useState } from 'react';

const TICK = 900;

/**
 * A percentage that only shows that something is going on: it isn't measured. It grows by one of the `strides` at a
 * time up to `last`, and starts over with each new `turn`. Without a `turn` it is 0.
 */
export function usePassingTime(strides: readonly number[], last: number, turn?: number): number {
  const [reached, setReached] = useState({ turn, percentage: 0 });
  useEffect(() => {
    if (turn === undefined) return undefined;
    const timer = setInterval(() => {
      const stride = strides[Math.floor(Math.random() * strides.length)];
      setReached((old) => ({
        turn,
        percentage: Math.min(last, (old.turn === turn ? old.percentage : 0) + stride),
      }));
    }, TICK);
    return () => clearInterval(timer);
  }, [strides, last, turn]);
  return reached.turn === turn ? reached.percentage : 0;
}
