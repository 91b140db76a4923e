import { useEffect } from 'react';

const tips = new Set<() => void>();

/** For the `onScroll` of a page with a tip of the coach: whoever moves on has had the time to see it. */
export function putTipAside(): void {
  for (const step of tips) step();
}

/** Long enough for the tip's first words. */
const READ_MS = 5000;

/** The tips that have had it since the app started: a page that is loaded or opened anew leaves them aside. */
const seen = new Set<string>();

export const hasSteppedAside = (text: string): boolean => seen.has(text);

/** Asks a tip to step aside after a moment, or as soon as its page moves. */
export function useSteppingAside(text: string, onStep: () => void): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each tip
  useEffect(() => {
    const step = () => {
      seen.add(text);
      onStep();
    };
    const timer = setTimeout(step, READ_MS);
    tips.add(step);
    return () => {
      clearTimeout(timer);
      tips.delete(step);
    };
  }, []);
}
