import type { MealElement } from '../../../api/records';
import { counted } from '../../../i18n';
import { energy } from '../plan/figures';
import type { MealParams } from '../tab/routes';

/** A dish's energy. Beside it the weight of its nutrients would read as that of the portion. */
export const energyLine = (recipe: MealElement): string => counted(energy(recipe), 'calorie');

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
