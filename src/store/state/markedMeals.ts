import { dayOf } from '../../platform/dates';
import { sameId } from '../../runtime/sameId';
import { root } from '../root';
import type { MarkedMeal } from '../types';
import { getAppState } from './access';
import { getToday, getWeek } from './today';
import { getUser } from './user';

const getMarks = (): MarkedMeal[] => getAppState().markedMeals ?? [];

/** Marks of earlier versions have no date, and count on their weekday. */
const isOfToday = ({ date, day, user }: MarkedMeal): boolean =>
  date === undefined
    ? day == getToday('Nutration')
    : date === dayOf() && (user === undefined || sameId(user, getUser().id));

/** The meals that the present user has finished today, in that order. */
export const getAllMeals = (): MarkedMeal[] => getMarks().filter(isOfToday);

/**
 * Whether the meal of a slot was eaten today, whatever dish stands there now. Everything that shows eaten meals asks
 * this function.
 */
export const isMealEaten = (slot: MarkedMeal['id'] | undefined): boolean =>
  getAllMeals().some(({ id }) => sameId(id, slot));

const store = (markedMeals: MarkedMeal[]): void => {
  root.dispatch({ type: 'MarkedMeals', markedMeals });
};

/** Marks a slot as eaten today, and drops the marks of earlier days. Today's marks of the phone's other users stay. */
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

/** The meal that was finished last, if the user hasn't said how it was. The app may have ended before the answer. */
export function getUnratedMeal(): MarkedMeal | undefined {
  const last = getAllMeals().at(-1);
  return last?.question && last;
}

export const closeMealQuestion = (): void =>
  store(getMarks().map((mark) => (isOfToday(mark) ? { ...mark, question: undefined } : mark)));
