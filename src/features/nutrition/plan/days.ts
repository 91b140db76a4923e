import { MEAL_IDS, type NutritionDay } from '../../../api/records';
import { saturdayOf } from '../../../platform/dates';
import { State } from '../../../store';

/** Writes the second snack's own id into the plan, where every reader finds it; asking again changes nothing. */
export function numberSnacks<Day extends NutritionDay | null>(entry: Day): Day {
  const second = State.findSecondSnack((entry?.sections ?? []).map(({ element }) => element));
  if (second) second.id = MEAL_IDS.secondSnack;
  return entry;
}

/** The plan's own entry of a day. */
export const planDay = (day: number, nextWeek = false): NutritionDay | null =>
  numberSnacks(State.getSchdEntry(State.getDefaultSub(), day, 1, 'Nutration', nextWeek));

/** The day whose meals that day repeats: another one's number, or a kept entry; nothing for its own meals. */
const copyOf = (day: number, nextWeek: boolean): number | NutritionDay | null =>
  State.getShadowNutration(nextWeek)[day - 1] || null;

/** Whether a day shows another one's meals. */
export function isRepeated(day: number, nextWeek = false): boolean {
  const copy = copyOf(day, nextWeek);
  return copy !== null && (typeof copy !== 'object' || copy.day != day);
}

/** What a day shows: the meals that the user repeats on it, else its own. */
export function shownDay(day: number, nextWeek = false): NutritionDay | null {
  const copy = copyOf(day, nextWeek);
  if (!copy) return planDay(day, nextWeek);
  if (typeof copy === 'object') return numberSnacks(copy);
  // A new plan may lack the day that was repeated.
  return planDay(Number(copy), nextWeek) ?? planDay(day, nextWeek);
}

/** Only today's meals can be finished. Next week's copy of today isn't today. */
export const isToday = (day: number, nextWeek = false): boolean =>
  !nextWeek && day === State.getToday('Nutration');

/** The date of a plan day. */
export const dateOf = (day: number, nextWeek = false) =>
  saturdayOf().add(day - 1 + (nextWeek ? 7 : 0), 'day');
