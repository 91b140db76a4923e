/** How a value has changed since the period before. An equal value counts as fallen. */
export function changeOf(value: number, before: number, isDropPositive = false) {
  const isRise = value > before;
  return {
    isRise,
    isGood: isRise !== isDropPositive,
    percent: Math.round((100 * Math.abs(value - before)) / Math.max(value, before)),
  };
}

/**
 * How near a value is to the goal, in percent. Values above the goal give more than 100, unless less is better: then
 * values on both sides of the goal give less than 100.
 */
export const nearnessOf = (value: number, goal = Number.NaN, isDropPositive = false): number =>
  (100 * value) / (isDropPositive ? value + Math.abs(goal - value) : goal);
