import type { MealElement } from '../../../api/records';

type Nutrient = 'Carbs' | 'Protein' | 'Fat' | 'Fiber';

/** Figures come as numbers or texts; one that can't be read counts as none. */
const figure = (recipe: MealElement | null | undefined, name: Nutrient | 'Energy'): number =>
  Number.parseFloat(String(recipe?.info?.[0]?.[name] ?? 0)) || 0;

/** Whole kilocalories as the cards, the totals and the metrics have them. */
export const energyUp = (recipe: MealElement | null | undefined): number =>
  Math.ceil(figure(recipe, 'Energy'));

/** Whole kilocalories as a recipe and its alternatives show them. */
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
 * Amounts of a kitchen: whole above 20, quarters below. What isn't a number comes back as it is.
 */
export function formatingRoundNumber(amount: number | string): string {
  const value = Number.parseFloat(String(amount));
  if (Number.isNaN(value)) return String(amount);
  if (value > 20) return String(Math.ceil(value));
  return (Math.round(value * 4) / 4).toFixed(2).replace('.00', '');
}
