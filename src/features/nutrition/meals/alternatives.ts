import type { MealElement } from '../../../api/records';
import { counted } from '../../../i18n';
import { energy } from '../plan/figures';
import type { MealParams } from '../tab/routes';

/** Only the energy of a dish: the weight of its nutrients could be mistaken for that of the portion. */
export const energyLine = (recipe: MealElement): string => counted(energy(recipe), 'calorie');

/** Parameters for `MealDetails` to show an alternative, which may then replace the current meal. */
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
