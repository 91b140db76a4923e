/** How a value moved since the period before; one that stands still counts as fallen. */
export function changeOf(value: number, before: number, isDropPositive = false) {
  const isRise = value > before;
  return {
    isRise,
    isGood: isRise !== isDropPositive,
    percent: Math.round((100 * Math.abs(value - before)) / Math.max(value, before)),
  };
}

/** How near to the goal a value is, from 0 to 100 and beyond. Where less is better, both sides are away from it. */
export const nearnessOf = (value: number, goal = Number.NaN, isDropPositive = false): number =>
  (100 * value) / (isDropPositive ? value + Math.abs(goal - value) : goal);
