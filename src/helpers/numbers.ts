/** "#FF6904" as "rgb(255, 105, 4)", with an opacity other than 0 as "rgba(…)". */
export function hexToRGB(color: string, alpha?: number): string {
  const parts = [1, 3, 5].map((start) => Number.parseInt(color.slice(start, start + 2), 16)).join(', ');
  return alpha ? `rgba(${parts}, ${alpha})` : `rgb(${parts})`;
}

/** A whole number from `min` up to, but not including, `max`. */
export const generateRandomValue = (min: number, max: number): number =>
  Math.trunc(Math.random() * (max - min) + min);

/** Moves the decimal point in the number's text, so that 1.005 rounds to 1.01; halves go up. */
export function roundNumber(value: number, decimals: number): number {
  const move = (number: number, places: number) => {
    const [mantissa, exponent = '0'] = String(number).split('e');
    return Number(`${mantissa}e${Number(exponent) + places}`);
  };
  return move(Math.round(move(value, decimals)), -decimals);
}

/** How the value of a metric is shown on every page. A cup of water is a quarter of a litre: that takes two decimals. */
export const roundIfNeeded = (value: number | string | null | undefined, decimals = 2): string =>
  String(roundNumber(Number.parseFloat(String(value ?? 0)), decimals));

/** The same, but a value that is no number comes back as it is. */
export const roundToFraction = (value: number, decimals: number): number => {
  const rounded = roundNumber(value, decimals);
  return Number.isNaN(rounded) ? value : rounded;
};
