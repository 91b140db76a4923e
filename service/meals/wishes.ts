import { daysBetween } from '../../src/platform/dates';
import type { Account } from '../accounts/account';
import { addDays, localDay } from '../accounts/days';
import { keeper } from '../app';
import { type Ingredient, ingredientOf } from './ingredients';
import { needOf } from './need';
import type { Recipe } from './recipes';

/** What a meal plan keeps to, by the user's body and answers. */
export interface Wishes {
  /** "vegetarian", "vegan", or "all" for no restriction. */
  style: string;
  /** Foods to leave out: see `foods` of an ingredient. */
  without: string[];
  /** Meals a day: "3", "4", "5", or a way of fasting. */
  count: string;
  /** A day. */
  calories: number;
}

export const wishesOf = ({ user: { info } }: Account): Wishes => ({
  style: info.meals_style_pref ?? '',
  without: info.meals_filter_pref?.split('|') ?? [],
  count: info.meals_count_pref ?? '',
  calories: needOf(info).calories,
});

export const allows = (
  { style, without }: Wishes,
  { origin, foods = [] }: Pick<Ingredient, 'origin' | 'foods'>,
): boolean =>
  !(origin && style === 'vegan') &&
  !(origin === 'meat' && style === 'vegetarian') &&
  !foods.some((food) => without.includes(food));

export const suits = (wishes: Wishes, { ingredients }: Recipe): boolean =>
  ingredients.every(([name]) => allows(wishes, ingredientOf(name)));

/** A Saturday, on which weeks of meals begin. They are numbered from here. */
const FIRST_DAY = '2000-01-01';

export const mealWeekOf = ({ user }: Account): number =>
  Math.floor(daysBetween(FIRST_DAY, localDay(user.info)) / 7);

export const firstDayOf = (mealWeek: number): string => addDays(FIRST_DAY, mealWeek * 7);

const hasAnswered = ({ user: { info } }: Account): boolean =>
  Boolean(info.use_new_nut_system || info.answer_nut_system);

const latestPlan = (account: Account) => ({
  week: mealWeekOf(account),
  wishes: wishesOf(account),
  /** Until the questions about meals are answered, each load makes a new plan. */
  isFixed: hasAnswered(account),
});

const keptPlan = keeper('mealPlan', latestPlan);

/**
 * This week's meals stay as the user has seen them, whatever has changed since: a new answer, body or training counts
 * from next week on, or after `releaseThisWeek`.
 */
export function wishesForThisWeek(account: Account): Wishes {
  const plan = keptPlan(account);
  if (!plan.isFixed || plan.week !== mealWeekOf(account)) Object.assign(plan, latestPlan(account));
  return plan.wishes;
}

export function releaseThisWeek(account: Account): void {
  keptPlan(account).isFixed = false;
}
