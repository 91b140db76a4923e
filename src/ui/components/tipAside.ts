import { useEffect } from 'react';

const tips = new Set<() => void>();

/** For the `onScroll` of a page with a coach's tip: a user who scrolls has had time to see the tip. */
export function putTipAside(): void {
  for (const step of tips) step();
}

/** Long enough for the tip's first words. */
const READ_MS = 5000;

/** The tips that have stepped aside since the app started. They stay aside when their page opens again. */
const seen = new Set<string>();

export const hasSteppedAside = (text: string): boolean => seen.has(text);

/** Calls `onStep` after a few seconds, or as soon as the page scrolls. */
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
