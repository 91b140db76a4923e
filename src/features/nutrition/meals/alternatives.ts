import type { MealElement } from '../../../api/records';
import { getIndianNumber, translate } from '../../../i18n';
import { energy, grams } from '../plan/figures';
import type { MealParams } from '../tab/routes';

/** What a dish is worth in one line: its energy, and what it weighs in nutrients. */
export function figuresLine(recipe: MealElement): string {
  const nutrients = grams(recipe, 'Fat') + grams(recipe, 'Carbs') + grams(recipe, 'Protein');
  const parts = [`${getIndianNumber(energy(recipe))} ${translate('Nutrition.units.calorie')}`];
  if (nutrients > 0) parts.push(`${getIndianNumber(nutrients)} ${translate('Nutrition.units.gram')}`);
  return parts.join(' - ');
}

/** Shows an alternative, which may then take the place of the current meal. */
export const replacementParams = (
  currentMeal: MealElement,
  alternativeMeal: MealElement,
  title?: string,
): MealParams => ({
  title,
  currentMeal,
  alternativeMeal,
  replacementMode: true,
  meals: { items: [{ items: [{ element: alternativeMeal }] }] },
});
