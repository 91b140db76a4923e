import type { MealSection } from '../../../api/records';
import { date } from '../../../platform/dates';
import { State } from '../../../store/state';
import { areNotes, mealsOfToday, planDay, sectionsOfToday } from '../../nutrition';

/** Whether the user has answered enough for a meal plan. */
export const isPlanPrepared = (): boolean =>
  State.getNutrQuestionsAnsweredState() && Boolean(State.getUserInfo().finish_wizard);

export interface MealOfDay {
  meal: MealSection;
  /** Whether all meals of today are eaten. */
  isDone: boolean;
}

/**
 * The first of today's meals that isn't eaten yet. If all are, the last one for a day that ends with notes, otherwise
 * undefined.
 */
export function nextMeal(): MealOfDay | undefined {
  const meals = mealsOfToday();
  const next = meals.find(({ element }) => !State.isMealEaten(element.id));
  if (next) return { meal: next, isDone: false };
  const last = meals.at(-1);
  return last && sectionsOfToday().some(areNotes) ? { meal: last, isDone: true } : undefined;
}

/** By number of meals: when each meal but the last one ends, in minutes since midnight. */
const ENDS: Record<number, readonly number[]> = {
  3: [14 * 60, 19 * 60],
  4: [12 * 60, 15 * 60, 20 * 60],
  5: [12 * 60, 15 * 60, 19 * 60, 21 * 60],
};

/** The index of the meal that fits the time of day. */
export function getCurrentTimeMeal(meals: number, now = date()): number {
  const minute = now.hour() * 60 + now.minute();
  return (ENDS[meals] ?? []).filter((end) => minute > end).length;
}

/** The meal of the plan that fits the time of day. */
export function mealOfNow(): MealSection | undefined {
  const meals = planDay(State.getToday('Nutration'))?.sections?.filter((section) => !areNotes(section)) ?? [];
  return meals[getCurrentTimeMeal(meals.length)];
}
