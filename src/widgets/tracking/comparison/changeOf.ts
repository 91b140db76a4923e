export interface Change {
  isRise: boolean;
  isGood: boolean;
  /** Of the earlier value. */
  percent: number;
}

/** How a value has changed since the period before. Undefined if it hasn't. */
export function changeOf(value: number, before: number, isDropPositive = false): Change | undefined {
  if (value === before) return undefined;
  const isRise = value > before;
  return {
    isRise,
    isGood: isRise !== isDropPositive,
    percent: Math.round((100 * Math.abs(value - before)) / before),
  };
}

/**
 * How near a value is to the goal, in percent. Values above the goal give more than 100, unless less is better: then
 * values on both sides of the goal give less than 100.
 */
export const nearnessOf = (value: number, goal = Number.NaN, isDropPositive = false): number =>
  (100 * value) / (isDropPositive ? value + Math.abs(goal - value) : goal);
