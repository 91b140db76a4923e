import type { MealSection, NutritionDay } from '../../../api/records';
import { State } from '../../../store/state';
import { numberSnacks } from '../plan/days';
import { recipeOf } from './meal';

/** The meals of a day in the order of the plan, but today's finished ones last. */
export function orderMeals(entry: NutritionDay, isToday: boolean): MealSection[] {
  const meals = (numberSnacks(entry).sections ?? []).filter(recipeOf);
  if (!isToday) return meals;
  const isFinished = ({ element }: MealSection) => State.isMealEaten(element?.id);
  return [...meals.filter((meal) => !isFinished(meal)), ...meals.filter(isFinished)];
}
