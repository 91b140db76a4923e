import { MEAL_IDS, type MealSection } from '../../../api/records';
import { sameId } from '../../../runtime/sameId';
import { State } from '../../../store/state';
import { planDay, shownDay } from '../plan/days';
import { energy } from '../plan/figures';
import { dishesOf } from './meal';

/** Whether a section has the notes at the end of a day, which aren't a meal. */
export const areNotes = ({ element }: MealSection): boolean => sameId(element.id, MEAL_IDS.notes);

const canBeFinished = (meal: MealSection) => dishesOf(meal).some(({ element }) => energy(element) > 0);

/** Today's sections in the order of the plan. The user may have replaced them by those of another day. */
export function sectionsOfToday(): MealSection[] {
  const day = State.getToday('Nutration');
  return shownDay(day)?.sections ?? planDay(day)?.sections ?? [];
}

/**
 * Today's meals. Those that can't be finished are left out, because they would hold up the next meal and the day's
 * bonus. If none can be finished, all are returned.
 */
export function mealsOfToday(): MealSection[] {
  const meals = sectionsOfToday().filter((section) => !areNotes(section) && dishesOf(section).length);
  const finishable = meals.filter(canBeFinished);
  return finishable.length ? finishable : meals;
}
