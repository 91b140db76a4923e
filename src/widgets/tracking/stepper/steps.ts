/** Steps of a tenth leave a remainder, which must not keep a value from its bound. */
const REMAINDER = 1e-6;

export interface Bounds {
  min: number;
  max: number;
}

/** The value after a step, or nothing where it would leave the bounds. */
export function stepFrom(value: number, size: number, { min, max }: Bounds): number | undefined {
  const next = value + size;
  if (next > max + REMAINDER || next < min - REMAINDER) return undefined;
  return Math.min(Math.max(next, min), max);
}

export function twoDecimals(value?: number): string {
  try {
    return (value ?? 0).toFixed(2);
  } catch {
    return '0.00';
  }
}
