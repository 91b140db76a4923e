import { MEAL_IDS, type MealSection } from '../../../api/records';
import { date } from '../../../platform/dates';
import { sameId } from '../../../runtime/sameId';
import { State } from '../../../store/state';
import { planDay, recipeOf, shownDay } from '../../nutrition';

/** The user has told enough for a meal plan. */
export const isPlanPrepared = (): boolean =>
  State.getNutrQuestionsAnsweredState() && Boolean(State.getUserInfo().finish_wizard);

/** They end a day and are no meal. */
const areNotes = ({ element }: MealSection) => sameId(element.id, MEAL_IDS.notes);

const isEaten = (meal: MealSection) =>
  State.isMealClosed({
    id: meal.element.id,
    name: recipeOf(meal)?.name,
    day: State.getToday('Nutration'),
  });

export interface MealOfDay {
  meal: MealSection;
  /** Nothing is left to eat. */
  isDone: boolean;
}

const FOURTH = 3;

/** The meal that comes next today: as many as were eaten are over, whichever they were. */
export function nextMeal(): MealOfDay | undefined {
  const day = State.getToday('Nutration');
  const sections = shownDay(day)?.sections ?? planDay(day)?.sections ?? [];
  const next = sections[sections.filter(isEaten).length];
  if (!next) return undefined;
  if (!areNotes(next)) return { meal: next, isDone: false };
  const meals = sections.filter((section) => !areNotes(section));
  const last = meals[FOURTH] ?? meals.at(-1);
  return last && { meal: last, isDone: true };
}

/** When each meal but the last one ends, in minutes of the day, by the number of meals. */
const ENDS: Record<number, readonly number[]> = {
  3: [14 * 60, 19 * 60],
  4: [12 * 60, 15 * 60, 20 * 60],
  5: [12 * 60, 15 * 60, 19 * 60, 21 * 60],
};

/** The place of the meal that fits the time of day. */
export function getCurrentTimeMeal(meals: number, now = date()): number {
  const minute = now.hour() * 60 + now.minute();
  return (ENDS[meals] ?? []).filter((end) => minute > end).length;
}

/** The meal of the plan that fits the time of day. */
export function mealOfNow(): MealSection | undefined {
  const meals = planDay(State.getToday('Nutration'))?.sections?.filter((section) => !areNotes(section)) ?? [];
  return meals[getCurrentTimeMeal(meals.length)];
}
