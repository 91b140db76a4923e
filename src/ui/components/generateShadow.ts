/**
 * The blur of the shadow that Material Design draws at each elevation from 1 to 24. `generateShadow` takes the blur of
 * the next higher elevation.
 */
const BLURS = [1, 2, 4, 5, 8, 10, 10, 10, 12, 14, 15, 17, 19, 21, 22, 24, 26, 28, 29, 31, 33, 35, 36, 38];
const HIGHEST = 23;

const twoDecimals = (value: number) => Math.round(value * 100 + 1e-9) / 100;

export interface Shadow {
  shadowOpacity: number;
  shadowRadius: number;
  shadowOffset: { width: number; height: number };
  elevation: number;
}

/** The shadow of cards, buttons and dialogs. `elevation` is Android's, limited to 1 to 23. */
export function generateShadow(elevation = 1): Shadow {
  const level = Math.min(Math.max(elevation, 1), HIGHEST);
  const blur = BLURS[level];
  return {
    shadowOpacity: twoDecimals(0.2 + ((level - 1) * 0.4) / 23),
    shadowRadius: twoDecimals(1 + ((blur - 1) * 15) / 37),
    shadowOffset: { width: 0, height: Math.floor((level + 1) / 2) },
    elevation: level,
  };
}
