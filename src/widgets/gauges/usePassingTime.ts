import { useEffect, useState } from 'react';

const TICK = 900;

/**
 * A percentage that only keeps company: what it stands for comes when it comes. It grows by one of the `strides` up to
 * `last`, and begins anew with each `turn`; without one it stands still.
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
