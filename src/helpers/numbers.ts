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

/** The value of a metric for display. A cup of water is 0.25 litres, which needs two decimals. */
export const roundIfNeeded = (value: number | string | null | undefined, decimals = 2): string =>
  String(roundNumber(Number.parseFloat(String(value ?? 0)), decimals));

/** Like `roundNumber`, but a value that isn't a number is returned as it is. */
export const roundToFraction = (value: number, decimals: number): number => {
  const rounded = roundNumber(value, decimals);
  return Number.isNaN(rounded) ? value : rounded;
};
