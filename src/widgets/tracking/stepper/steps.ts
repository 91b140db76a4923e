/** Steps of a tenth add up rounding errors, which must not keep a value from its bound. */
const REMAINDER = 1e-6;

export interface Bounds {
  min: number;
  max: number;
}

/**
 * The value after a step, or undefined if the step would pass the bound. A value beyond a bound can be stepped back.
 */
export function stepFrom(value: number, size: number, { min, max }: Bounds): number | undefined {
  const next = value + size;
  if (size > 0) return next > max + REMAINDER ? undefined : Math.min(next, max);
  return next < min - REMAINDER ? undefined : Math.max(next, min);
}

export function twoDecimals(value?: number): string {
  try {
    return (value ?? 0).toFixed(2);
  } catch {
    return '0.00';
  }
}
