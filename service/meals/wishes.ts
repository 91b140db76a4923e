import { daysBetween } from '../../src/platform/dates';
import type { Account } from '../accounts/account';
import { addDays, localDay } from '../accounts/days';
import { keeper } from '../app';
import { type Ingredient, ingredientOf } from './ingredients';
import type { Recipe } from './recipes';

/** What a meal plan keeps to, as the user has answered the questions about it. */
export interface Wishes {
  /** "vegetarian", "vegan", or "all" for no restriction. */
  style: string;
  /** Foods to leave out: see `foods` of an ingredient. */
  without: string[];
  /** Meals a day: "3", "4", "5", or a way of fasting. */
  count: string;
}

export const wishesOf = ({ user: { info } }: Account): Wishes => ({
  style: info.meals_style_pref ?? '',
  without: info.meals_filter_pref?.split('|') ?? [],
  count: info.meals_count_pref ?? '',
});

export const allows = ({ style, without }: Wishes, { origin, foods = [] }: Ingredient): boolean =>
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

/** What this week's plan was made for. If `isFixed` is set, newer answers count from next week on. */
const keptPlan = keeper('mealPlan', (account: Account) => ({
  week: mealWeekOf(account),
  wishes: wishesOf(account),
  isFixed: false,
}));

export function wishesForThisWeek(account: Account): Wishes {
  const plan = keptPlan(account);
  const week = mealWeekOf(account);
  if (!plan.isFixed || plan.week !== week)
    Object.assign(plan, { week, wishes: wishesOf(account), isFixed: false });
  return plan.wishes;
}

/** Call this when only next week's plan is made anew: this week's stays as the user has seen it. */
export function fixThisWeek(account: Account): void {
  const plan = keptPlan(account);
  plan.isFixed = JSON.stringify(plan.wishes) !== JSON.stringify(wishesOf(account));
}

export function releaseThisWeek(account: Account): void {
  keptPlan(account).isFixed = false;
}
