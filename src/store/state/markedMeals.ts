import { dayOf } from '../../platform/dates';
import { sameId } from '../../runtime/sameId';
import { root } from '../root';
import type { MarkedMeal } from '../types';
import { getAppState } from './access';
import { getToday, getWeek } from './today';
import { getUser } from './user';

const getMarks = (): MarkedMeal[] => getAppState().markedMeals ?? [];

/** A mark without a date counts on its weekday, until a new day or another user comes. */
const isOfToday = ({ date, day, user }: MarkedMeal): boolean =>
  date === undefined
    ? day == getToday('Nutration')
    : date === dayOf() && (user === undefined || sameId(user, getUser().id));

/** The present user's finished meals of today, in the order in which they were eaten. */
export const getAllMeals = (): MarkedMeal[] => getMarks().filter(isOfToday);

/** Whether the meal of a slot was eaten today, whatever dish stands there now: the one answer to that question. */
export const isMealEaten = (slot: MarkedMeal['id'] | undefined): boolean =>
  getAllMeals().some(({ id }) => sameId(id, slot));

const store = (markedMeals: MarkedMeal[]): void => {
  root.dispatch({ type: 'MarkedMeals', markedMeals });
};

/** Marks a slot as eaten today. Marks of other days go; those of the phone's other users stay. */
export function markMeal(meal: Omit<MarkedMeal, 'day' | 'week' | 'user' | 'date'>): void {
  const mark = {
    ...meal,
    day: getToday('Nutration'),
    week: getWeek(),
    user: getUser().id,
    date: dayOf(),
  };
  store([...getMarks().filter((other) => isOfToday(other) || other.date === mark.date), mark]);
}

/** The meal that was finished last, if its user hasn't said yet how it was: the app may have ended since. */
export function getUnratedMeal(): MarkedMeal | undefined {
  const last = getAllMeals().at(-1);
  return last?.question && last;
}

export const closeMealQuestion = (): void =>
  store(getMarks().map((mark) => (isOfToday(mark) ? { ...mark, question: undefined } : mark)));
