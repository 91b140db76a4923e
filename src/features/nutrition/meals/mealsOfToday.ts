import { MEAL_IDS, type MealSection } from '../../../api/records';
import { sameId } from '../../../runtime/sameId';
import { State } from '../../../store/state';
import { planDay, shownDay } from '../plan/days';
import { energy } from '../plan/figures';
import { dishesOf } from './meal';

/** They end a day and are no meal. */
export const areNotes = ({ element }: MealSection): boolean => sameId(element.id, MEAL_IDS.notes);

const canBeFinished = (meal: MealSection) => dishesOf(meal).some(({ element }) => energy(element) > 0);

/** What today shows, in the order of the plan. */
export function sectionsOfToday(): MealSection[] {
  const day = State.getToday('Nutration');
  return shownDay(day)?.sections ?? planDay(day)?.sections ?? [];
}

/** The meals among them. What can't be finished holds up neither the next meal nor the day's bonus. */
export function mealsOfToday(): MealSection[] {
  const meals = sectionsOfToday().filter((section) => !areNotes(section) && dishesOf(section).length);
  const finishable = meals.filter(canBeFinished);
  return finishable.length ? finishable : meals;
}
