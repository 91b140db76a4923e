import type { NutritionPlan } from '../api/records';
import { type DateInput, dayOf, saturdayOf } from '../platform/dates';
import type { AppState, RepeatedDays } from './types';

// What the phone stores for a week of the meal plan: the plan itself, things bought and repeated days. What belongs to
// the next week becomes that of this week by the date alone, without a load.

/** A meal week is named by the date of its Saturday. */
export const weekOf = (weeksAhead = 0, day?: DateInput): string =>
  dayOf(saturdayOf(day).add(7 * weeksAhead, 'day'));

/** Adds to a requested plan for which week it is. The plan itself doesn't tell. */
export async function withWeek(plan: Promise<NutritionPlan>, weeksAhead = 0): Promise<NutritionPlan> {
  // The week of the request: the answer may come after midnight.
  const saturday = weekOf(weeksAhead);
  return { ...(await plan), saturday };
}

const isBegun = ({ saturday }: NutritionPlan): boolean => saturday !== undefined && saturday <= weekOf();

/**
 * This week's plan: the one that was loaded as such, or the one that was loaded for the next week, if that has begun
 * since.
 */
export function planOfWeek(loaded?: NutritionPlan, ahead: NutritionPlan = {}): NutritionPlan | undefined {
  const isNewer = isBegun(ahead) && (loaded?.saturday ?? '') < (ahead.saturday ?? '');
  return loaded && isNewer && ahead.schedule?.length ? ahead : loaded;
}

/** Empty from the beginning of its week until the one after is loaded. */
export const planOfNextWeek = (ahead: NutritionPlan = {}): NutritionPlan => (isBegun(ahead) ? {} : ahead);

const NOTHING: never[] = [];

function ticksOf(week: string, { cartWeek, cartItems, cartItemsNextWeek }: AppState): unknown[] {
  if (cartWeek === week) return cartItems ?? NOTHING;
  return (cartWeek && weekOf(1, cartWeek) === week && cartItemsNextWeek) || NOTHING;
}

export const cartOf = (state: AppState) => ({
  cartWeek: weekOf(),
  cartItems: ticksOf(weekOf(), state),
  cartItemsNextWeek: ticksOf(weekOf(1), state),
});

/**
 * The days that repeat another day's meals, by slot. The next week repeats the same days as this one until the user
 * changes that.
 */
export function repeatsOf({ shadowNutration, ownRepeats }: AppState, isNextWeek = false): RepeatedDays {
  const isOwn = ownRepeats && ownRepeats.from <= weekOf(isNextWeek ? 1 : 0);
  return (isOwn ? ownRepeats.days : shadowNutration) ?? NOTHING;
}

export const changeRepeats = (state: AppState, days: RepeatedDays, isNextWeek: boolean) => {
  const { ownRepeats } = state;
  if (isNextWeek) return { shadowNutration: repeatsOf(state), ownRepeats: { from: weekOf(1), days } };
  return {
    shadowNutration: days,
    ownRepeats: ownRepeats && ownRepeats.from > weekOf() ? ownRepeats : undefined,
  };
};

export function readOlderWeeks(stored: AppState): void {
  // Older versions stored no week with the ticks: those belong to the plan that was loaded last.
  stored.cartWeek ??= weekOf(0, stored.subLastRetrieve ?? undefined);
  // Older versions ended a repeat by storing a copy of the day's own meals, which would hide every later plan.
  stored.shadowNutration = stored.shadowNutration?.map((copy, slot) =>
    typeof copy === 'object' && copy?.day == slot + 1 ? null : copy,
  );
}
