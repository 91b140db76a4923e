import { MEAL_IDS, type NutritionDay } from '../../../api/records';
import { saturdayOf } from '../../../platform/dates';
import { State } from '../../../store';

/**
 * Gives the second snack its own id, in the plan itself, so that all readers find it. Repeated calls change nothing.
 */
export function numberSnacks<Day extends NutritionDay | null>(entry: Day): Day {
  const second = State.findSecondSnack((entry?.sections ?? []).map(({ element }) => element));
  if (second) second.id = MEAL_IDS.secondSnack;
  return entry;
}

/** The plan's own meals for a day, without repeats. */
export const planDay = (day: number, nextWeek = false): NutritionDay | null =>
  numberSnacks(State.getSchdEntry(State.getDefaultSub(), day, 1, 'Nutration', nextWeek));

/**
 * What a day shows instead of its own meals: the number of the day that it repeats, or a stored entry. null if it shows
 * its own.
 */
const copyOf = (day: number, nextWeek: boolean): number | NutritionDay | null =>
  State.getShadowNutration(nextWeek)[day - 1] || null;

/** Whether a day shows the meals of another day. */
export function isRepeated(day: number, nextWeek = false): boolean {
  const copy = copyOf(day, nextWeek);
  return copy !== null && (typeof copy !== 'object' || copy.day != day);
}

/** The meals that a day shows: those that the user repeats on it, or else its own. */
export function shownDay(day: number, nextWeek = false): NutritionDay | null {
  const copy = copyOf(day, nextWeek);
  if (!copy) return planDay(day, nextWeek);
  if (typeof copy === 'object') return numberSnacks(copy);
  // A new plan may lack the day that was repeated.
  return planDay(Number(copy), nextWeek) ?? planDay(day, nextWeek);
}

/** Whether this is today, the only day whose meals can be finished. The same day of next week isn't. */
export const isToday = (day: number, nextWeek = false): boolean =>
  !nextWeek && day === State.getToday('Nutration');

/** The date of a plan day. Day 1 is Saturday. */
export const dateOf = (day: number, nextWeek = false) =>
  saturdayOf().add(day - 1 + (nextWeek ? 7 : 0), 'day');
