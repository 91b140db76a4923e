/** In millilitres. Goals are stored in cups, the water that was drunk in litres. */
export const CUPmL = 250;
export const SMALL_BOTTLE_mL = 500;
export const LARGE_BOTTLE_mL = 1500;

export const convertCupsTomL = (cups: number): number => cups * CUPmL;
export const convertmLToCups = (ml: number): number => ml / CUPmL;

export const calcProgress = (value: number, goal: number): number => (value === 0 ? 0 : value / goal);
