import type { MealElement } from '../../../api/records';

type Nutrient = 'Carbs' | 'Protein' | 'Fat' | 'Fiber';

/** Values are numbers or texts. Missing and unreadable ones count as 0. */
const figure = (recipe: MealElement | null | undefined, name: Nutrient | 'Energy'): number =>
  Number.parseFloat(String(recipe?.info?.[0]?.[name] ?? 0)) || 0;

/** Kilocalories, rounded up: for cards, totals and metrics. */
export const energyUp = (recipe: MealElement | null | undefined): number =>
  Math.ceil(figure(recipe, 'Energy'));

/** Kilocalories, rounded to the nearest: for a recipe and its alternatives. */
export const energy = (recipe: MealElement | null | undefined): number =>
  Math.round(figure(recipe, 'Energy'));

/** The plan counts nutrients in milligrams. */
export const grams = (recipe: MealElement | null | undefined, nutrient: Nutrient): number =>
  Math.round(figure(recipe, nutrient) / 1000);

/** What an eaten meal adds to the day's metrics. */
export interface EatenFigures {
  calories: number;
  carbs: number;
  protein: number;
  fat: number;
}

export const eatenFigures = (recipe: MealElement | null | undefined): EatenFigures => ({
  calories: energyUp(recipe),
  carbs: grams(recipe, 'Carbs'),
  protein: grams(recipe, 'Protein'),
  fat: grams(recipe, 'Fat'),
});

/**
 * Rounds an amount for the kitchen: above 20 up to a whole number, below to quarters. A text that isn't a number is
 * returned as it is.
 */
export function formatingRoundNumber(amount: number | string): string {
  const value = Number.parseFloat(String(amount));
  if (Number.isNaN(value)) return String(amount);
  if (value > 20) return String(Math.ceil(value));
  return (Math.round(value * 4) / 4).toFixed(2).replace('.00', '');
}
