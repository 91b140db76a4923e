/** "#FF6904" as "rgb(255, 105, 4)", with an opacity other than 0 as "rgba(…)". */
export function hexToRGB(color: string, alpha?: number): string {
  const parts = [1, 3, 5].map((start) => Number.parseInt(color.slice(start, start + 2), 16)).join(', ');
  return alpha ? `rgba(${parts}, ${alpha})` : `rgb(${parts})`;
}

export function roundToFraction(value: number, decimals: number): number {
  const factor = 10 ** decimals;
  // Fifteen digits first: 1.005 × 100 must count as 100.5, not as a hair below it.
  const rounded = Math.round(Number((value * factor).toPrecision(15))) / factor;
  return Number.isNaN(rounded) ? value : rounded;
}

/** A whole number from `min` up to, but not including, `max`. */
export const generateRandomValue = (min: number, max: number): number =>
  Math.trunc(Math.random() * (max - min) + min);
