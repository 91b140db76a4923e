import { type DateInput, dayOf, saturdayOf } from '../platform/dates';
import type { AppState } from './types';

// What the user notes on the phone for one week of the meal plan. The calendar alone makes the next week's this one's.

/** A week goes by the date of its Saturday. */
export const weekOf = (weeksAhead = 0, day?: DateInput): string =>
  dayOf(saturdayOf(day).add(7 * weeksAhead, 'day'));

const NOTHING: never[] = [];

function ticksOf(week: string, { cartWeek, cartItems, cartItemsNextWeek }: AppState): unknown[] {
  if (cartWeek === week) return cartItems ?? NOTHING;
  return (cartWeek && weekOf(1, cartWeek) === week && cartItemsNextWeek) || NOTHING;
}

/** What was ticked on the shopping lists of this week and the next, whenever that was. */
export const cartOf = (state: AppState) => ({
  cartWeek: weekOf(),
  cartItems: ticksOf(weekOf(), state),
  cartItemsNextWeek: ticksOf(weekOf(1), state),
});

/** Completes what an older version has stored. */
export function readOlderWeeks(stored: AppState): void {
  // It kept no week beside the ticks: they are of the plan that was loaded last.
  stored.cartWeek ??= weekOf(0, stored.subLastRetrieve ?? undefined);
}
