/** Grid lines cut the height of bars into this many parts. */
const BAR_PARTS = 4;
/** These and the next are in tenths, which don't add up to 0.30000000000000004. */
const BAR_STEPS = [1, 1.5, 2, 2.5, 3, 4, 5, 6, 8];

/** They add up at a glance. Smaller ones would make a mountain of a few grams. */
const LINE_STEPS = [5, 10, 20];
const LINE_PARTS = { min: 3, max: 5 };

const axisFrom = (first: number, step: number, parts: number) =>
  Array.from({ length: parts + 1 }, (_, index) => ((first + index) * step) / 10);

/** The values at the grid lines behind bars, from zero up. */
export function barLevels(max: number): number[] {
  for (let size = 1; ; size *= 10) {
    const step = BAR_STEPS.map((one) => one * size).find((one) => one * BAR_PARTS >= max * 10);
    if (step) return axisFrom(0, step, BAR_PARTS);
  }
}

/** The same for a line, which only tells the way from its lowest value to its highest. */
export function lineLevels(min: number, max: number): number[] {
  for (let size = 1; ; size *= 10) {
    for (const step of LINE_STEPS.map((one) => one * size)) {
      const first = Math.floor((min * 10) / step);
      const needed = Math.ceil((max * 10) / step) - first;
      if (needed > LINE_PARTS.max) continue;
      const parts = Math.max(needed, LINE_PARTS.min);
      const start = first - Math.floor((parts - needed) / 2);
      // What is never negative needs no room below zero.
      return axisFrom(first < 0 ? start : Math.max(start, 0), step, parts);
    }
  }
}

/** Where a value lies between the lowest and the highest level, from 0 to 1. */
export function shareOf(value: number, levels: number[]): number {
  const [low, high] = [levels[0], levels[levels.length - 1]];
  return Math.min(Math.max((value - low) / (high - low), 0), 1);
}

/** What a server left out of a series counts as 0: a drawing must never get anything but numbers. */
export const numbersOf = (values: readonly unknown[] = []): number[] =>
  values.map((value) => (Number.isFinite(Number(value)) ? Number(value) : 0));
