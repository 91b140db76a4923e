/** Grid lines cut the height of bars into this many parts. */
const BAR_PARTS = 4;
/**
 * Possible steps between the grid lines. These and `LINE_STEPS` are in tenths, to avoid sums such as
 * 0.30000000000000004.
 */
const BAR_STEPS = [1, 1.5, 2, 2.5, 3, 4, 5, 6, 8];

/** Steps that are easy to add up. With less than 0.5, a few grams would look like a mountain. */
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

/** The values at the grid lines behind a line. They start near its lowest value, not at zero. */
export function lineLevels(min: number, max: number): number[] {
  for (let size = 1; ; size *= 10) {
    for (const step of LINE_STEPS.map((one) => one * size)) {
      const first = Math.floor((min * 10) / step);
      const needed = Math.ceil((max * 10) / step) - first;
      if (needed > LINE_PARTS.max) continue;
      const parts = Math.max(needed, LINE_PARTS.min);
      const start = first - Math.floor((parts - needed) / 2);
      // Without negative values, no room is needed below zero.
      return axisFrom(first < 0 ? start : Math.max(start, 0), step, parts);
    }
  }
}

/** Where a value lies between the lowest and the highest level, from 0 to 1. */
export function shareOf(value: number, levels: number[]): number {
  const [low, high] = [levels[0], levels[levels.length - 1]];
  return Math.min(Math.max((value - low) / (high - low), 0), 1);
}

/** Replaces values that the service left out with 0, because a drawing only works with numbers. */
export const numbersOf = (values: readonly unknown[] = []): number[] =>
  values.map((value) => (Number.isFinite(Number(value)) ? Number(value) : 0));
