import type { MealSection } from '../../../api/records';
import { dayOf } from '../../../platform/dates';
import { runtime } from '../../../runtime/values';
import { rememberUser } from '../../../store/state/rememberUser';

/** The tab may be visited much later, on another day or by another user. */
let stillCounts = () => true;

/** Leaves a finished meal to the nutrition tab, which records it at its next visit. */
export function handOverMeal(meal: MealSection): void {
  const [isSameUser, day] = [rememberUser(), dayOf()];
  stillCounts = () => isSameUser() && dayOf() === day;
  runtime.doFinishMealObj = meal;
}

/** The meal that waits for the tab, once. */
export function takeOverMeal(): MealSection | undefined {
  const meal = runtime.doFinishMealObj;
  runtime.doFinishMealObj = undefined;
  return stillCounts() ? meal : undefined;
}
