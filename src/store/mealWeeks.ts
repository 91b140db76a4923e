import { type DateInput, dayOf, saturdayOf } from '../platform/dates';
import type { AppState, RepeatedDays } from './types';

// What the user notes on the phone for one week of the meal plan: things bought and days repeated. The calendar alone makes
// the next week's this one's.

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

/** The days that repeat another one's meals, by their slots. The next week follows this one until it has its own. */
export function repeatsOf({ shadowNutration, ownRepeats }: AppState, isNextWeek = false): RepeatedDays {
  const isOwn = ownRepeats && ownRepeats.from <= weekOf(isNextWeek ? 1 : 0);
  return (isOwn ? ownRepeats.days : shadowNutration) ?? NOTHING;
}

/** What to store when the repeats of one week change: those of the other stay. */
export const changeRepeats = (state: AppState, days: RepeatedDays, isNextWeek: boolean) => {
  const { ownRepeats } = state;
  if (isNextWeek) return { shadowNutration: repeatsOf(state), ownRepeats: { from: weekOf(1), days } };
  return {
    shadowNutration: days,
    ownRepeats: ownRepeats && ownRepeats.from > weekOf() ? ownRepeats : undefined,
  };
};

/** Completes what an older version has stored. */
export function readOlderWeeks(stored: AppState): void {
  // It kept no week beside the ticks: they are of the plan that was loaded last.
  stored.cartWeek ??= weekOf(0, stored.subLastRetrieve ?? undefined);
  // It ended a repeat with a copy of the day's own meals, which no later plan would have replaced.
  stored.shadowNutration = stored.shadowNutration?.map((copy, slot) =>
    typeof copy === 'object' && copy?.day == slot + 1 ? null : copy,
  );
}
