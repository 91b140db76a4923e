/** In millilitres. Goals are kept in cups, what was drunk in litres. */
export const CUPmL = 250;
export const SMALL_BOTTLE_mL = 500;
export const LARGE_BOTTLE_mL = 1500;

export const convertCupsTomL = (cups: number): number => cups * CUPmL;
export const convertmLToCups = (ml: number): number => ml / CUPmL;

/** How much of the day's water is drunk; above 1 when it is more. */
export const calcProgress = (value: number, goal: number): number => (value === 0 ? 0 : value / goal);
