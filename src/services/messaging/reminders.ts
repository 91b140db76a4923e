import { MEAL_IDS, type MealReminder, type NotificationSystem } from '../../api/records';
import {
  type Meal,
  mealReminder,
  nextWorkoutReminder,
  type ReminderText,
  waterReminder,
} from '../../i18n/reminderTexts';
import { date, dayOf } from '../../platform/dates';
import type { EventName } from '../../runtime/events';
import { services } from '../../runtime/services';
import { State } from '../../store/state';

export interface Reminder {
  text: ReminderText;
  /** Milliseconds since 1970. */
  time?: number;
  event: EventName;
  repeat?: 'day';
}

const WATER_TIMES = [
  ['09:00:00'],
  ['09:00:00', '18:00:00'],
  ['09:00:00', '15:00:00', '20:00:00'],
  ['09:00:00', '15:00:00', '18:00:00', '21:00:00'],
];
const WATER_TIMES_IN_RAMADAN = [
  ['19:00:00'],
  ['19:00:00', '21:00:00'],
  ['19:00:00', '21:00:00', '23:00:00'],
  ['19:00:00', '21:00:00', '22:00:00', '23:59:00'],
];

const MEALS = new Map<number | string, Meal>([
  [MEAL_IDS.breakfast, 'breakfast'],
  [MEAL_IDS.snack, 'snack1'],
  [MEAL_IDS.lunch, 'lunch'],
  [MEAL_IDS.secondSnack, 'snack2'],
  [MEAL_IDS.dinner, 'dinner'],
  [3266, 'breakfast'],
  [2326, 'dinner'],
  [4625, 'snack1'],
]);

/** Milliseconds since 1970. `type` tells what `value` is: a date with a time ("date"), or a time of today ("time"). */
export function getNotificationTime(value?: string | Date | null, type?: string): number | undefined {
  if (!value || (type !== 'date' && type !== 'time')) return undefined;
  const time = date(type === 'date' ? value : `${dayOf()} ${value}`);
  return time.isValid() ? time.valueOf() : undefined;
}

/** When a reminder first comes; undefined if the time has passed and it doesn't repeat. */
export function firstTime(time: number, repeat?: 'day' | null): number | undefined {
  if (Number.isNaN(time)) return undefined;
  const now = date();
  if (now.isBefore(time)) return time;
  if (repeat !== 'day') return undefined;
  return date(time)
    .add(now.diff(time, 'day') + 1, 'day')
    .valueOf();
}

const report = (fault: string): void => services.SentryManager.logError(new Error(fault));

function* waterReminders({
  times_per_day = 0,
  schedule_type,
  repeat_interval,
}: NonNullable<NotificationSystem['water']>): Generator<Reminder> {
  const times = (State.isRamadan() ? WATER_TIMES_IN_RAMADAN : WATER_TIMES)[times_per_day - 1];
  if (!times) return report(`No reminder times for ${times_per_day} glasses a day`);
  for (const time of times) {
    yield {
      text: waterReminder(),
      time: getNotificationTime(time, schedule_type),
      event: 'openwaterreminder',
      repeat: repeat_interval,
    };
  }
}

function* mealReminders(meals: NonNullable<NotificationSystem['meals']>): Generator<Reminder> {
  for (const { id, enabled, order, schedule, schedule_type, repeat_interval } of meals) {
    if (!enabled) continue;
    const meal = order == null ? MEALS.get(id) : undefined;
    if (!meal) {
      report(`No reminder text for the meal ${id}`);
      continue;
    }
    yield {
      text: mealReminder(meal),
      time: getNotificationTime(schedule, schedule_type),
      event: 'openmealreminder',
      repeat: repeat_interval,
    };
  }
}

/** The ids that the meals of the week have in reminders; none as long as the plan isn't known. */
export function plannedMeals(): string[] {
  const ids = (State.getWeekNutrition()?.schedule ?? []).flatMap(({ sections }) => {
    const meals = (sections ?? []).flatMap((section) => section?.element ?? []);
    const secondSnack = State.findSecondSnack(meals);
    return meals.map((meal) => String(meal === secondSnack ? MEAL_IDS.secondSnack : meal.id));
  });
  return [...new Set(ids)];
}

export function* remindersOf({ next_workout, water, meals }: NotificationSystem): Generator<Reminder> {
  const time = getNotificationTime(next_workout?.schedule, next_workout?.schedule_type);
  if (time !== undefined && State.isReminderInReach(new Date(time)) && !State.isReminderDone(next_workout)) {
    // Not the saved name: the program or the language may have changed since.
    const text = nextWorkoutReminder(State.getReminderTitle());
    yield { text, time, event: 'openworkoutreminder' };
  }
  if (water?.enabled) yield* waterReminders(water);
  if (!meals || !State.isPremiumUser()) return;
  // A plan with fewer meals leaves the reminders of the others in the profile, where no page shows them.
  const planned = plannedMeals();
  const isPlanned = ({ id }: MealReminder) => !planned.length || planned.includes(String(id));
  yield* mealReminders(meals.filter((meal) => meal && isPlanned(meal)));
}
