import { root } from '../root';
import type { MarkedMeal } from '../types';
import { getAppState } from './access';
import { getToday } from './today';

const store = (markedMeals: MarkedMeal[]): void => {
  root.dispatch({ type: 'MarkedMeals', markedMeals });
};

export const addMeal = (meal: MarkedMeal): void => store([...(getAppState().markedMeals ?? []), meal]);

/** The meals marked as eaten today. */
export const getAllMeals = (): MarkedMeal[] =>
  (getAppState().markedMeals ?? []).filter((meal) => meal.day == getToday('Nutration'));

type MealInWeek = Pick<MarkedMeal, 'id' | 'day' | 'week'>;

const isSame = (one: MealInWeek, other: MealInWeek): boolean =>
  one.id == other.id && one.day == other.day && one.week == other.week;

export const mealFinder = (wanted: MealInWeek): boolean => getAllMeals().some((meal) => isSame(meal, wanted));

export const isMealClosed = ({ id, name, day }: Pick<MarkedMeal, 'id' | 'name' | 'day'>): boolean =>
  getAllMeals().some((meal) => meal.id == id && meal.day == day && meal.name === name);

/** Marks of other days go with it. */
export const deleteMeal = (unwanted: MealInWeek): void =>
  store(getAllMeals().filter((meal) => !isSame(meal, unwanted)));
