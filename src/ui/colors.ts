export { AppColors } from './AppColors';
export { COLORS } from './colorTokens';

/** The base colours that the theme's palette and text colours are made of. */
export const SWATCH = {
  white1: '#FFFFFF',
  black1: '#383838',
  black2: '#1C1C1C',
  grey1: '#EEEEEE',
  grey2: '#A0A0A0',
  grey3: '#848484',
  orange1: '#FF6904',
  gold1: '#FFAC04',
  green1: '#00C853',
  purple1: '#8668FF',
  blue1: '#003B5C',
  cyan1: '#A9DCFF',
  turquoise1: '#1DD7D2',
  turquoise2: '#95A1C1',
  googleAccent: 'white',
  fbAccent: '#4564A4',
  appleAccent: 'black',
  twitterAccent: '#2AA9E0',
} as const;

/** The alpha byte of each percentage in steps of 5. */
export const HEX_OPACITY: Readonly<Record<number, string>> = Object.fromEntries(
  Array.from({ length: 21 }, (_, step) => {
    const alpha = Math.round((step * 5 * 255) / 100);
    return [step * 5, alpha.toString(16).toUpperCase().padStart(2, '0')];
  }),
);

/** A six-digit colour made translucent; the percentage is rounded down to a multiple of 5. */
export const opaqueColor = (colour: string, percent: number): string =>
  colour + HEX_OPACITY[percent - (percent % 5)];
