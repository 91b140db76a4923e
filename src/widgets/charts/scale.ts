/** Grid lines cut the value axis into this many parts. */
const PARTS = 4;
const ROUND_STEPS = [1, 1.5, 2, 2.5, 3, 4, 5, 6, 8];

/** The round values at the grid lines, from the bottom up; the axis shows one decimal place. */
export function levelsOf(min: number, max: number): number[] {
  if (min === max) {
    const below = Math.floor(min) - 2;
    const low = min < 0 ? below : Math.max(below, 0);
    return levelsOf(low, low + PARTS);
  }
  const [bottom, top] = [Math.floor(min * 10), Math.ceil(max * 10)];
  for (let size = 1; ; size *= 10) {
    for (const step of ROUND_STEPS.map((one) => one * size).filter(Number.isInteger)) {
      const low = Math.floor(bottom / step) * step;
      if (low + PARTS * step >= top) {
        return Array.from({ length: PARTS + 1 }, (_, index) => (low + index * step) / 10);
      }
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
