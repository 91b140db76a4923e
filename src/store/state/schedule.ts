import type {
  ExerciseItem,
  NutritionDay,
  NutritionPlan,
  Position,
  ScheduleEntry,
  Sub,
  SupplementPlan,
} from '../../api/records';
import { planOfNextWeek, planOfWeek } from '../mealWeeks';
import { writeInPlace } from '../root';
import { getAppState } from './access';
import { type ItemPlace, nextPosition, replaceWorkoutItem, trainingDaysOf } from './entries';
import { getDefaultSub, type SubRecord } from './program';
import { isPremiumUser } from './userType';

type Day = number | string | undefined;
export type SupplementDay = NonNullable<SupplementPlan['schedule']>[number];
export type WorkoutKind = 'demoDay' | 'Workout' | 1 | '1';
export type NutritionKind = 'Nutration' | 2 | '2';
export type SupplementKind = 'Supplement' | 3 | '3';
export type ScheduleKind = WorkoutKind | NutritionKind | SupplementKind;

/** From this day of the plan on, users who aren't members always see the same meals. */
const FREE_NUTRITION_DAYS = 5;

/** The meal plan of this week. Everything that shows or counts meals asks this function, not the program. */
export const getWeekNutrition = (sub: SubRecord | null = getDefaultSub()): NutritionPlan | undefined =>
  planOfWeek(sub?.nutration, getAppState().nextWeekNutrition);

export const getNextWeekNutrition = (): NutritionPlan => planOfNextWeek(getAppState().nextWeekNutrition);

type EntryOf<Kind extends ScheduleKind> = Kind extends NutritionKind
  ? NutritionDay
  : Kind extends SupplementKind
    ? SupplementDay
    : ScheduleEntry;

/** The entry of a day in one of the program's plans, or null. */
export function getSchdEntry<Kind extends ScheduleKind>(
  sub: SubRecord | null | undefined,
  day: Day,
  week: Day,
  kind: Kind,
  nextWeek = false,
): EntryOf<Kind> | null {
  const find = (): ScheduleEntry | NutritionDay | SupplementDay | null | undefined => {
    switch (String(kind)) {
      case 'demoDay':
        return sub?.workout && (sub.workout.demoDay ?? ({} as ScheduleEntry));
      case '1':
      case 'Workout':
        return sub?.workout?.schedule?.find((entry) => entry.day == day && entry.week == week);
      case '2':
      case 'Nutration':
        return nutritionEntry(sub, nextWeek ? getNextWeekNutrition() : getWeekNutrition(sub ?? null), day);
      case '3':
      case 'Supplement':
        return sub?.supplement?.schedule?.[0];
      default:
        return null;
    }
  };
  return (find() ?? null) as EntryOf<Kind> | null;
}

/** Every meal needs an `element`, which the service may have left out. */
function completeMeals(day: NutritionDay): NutritionDay {
  if (day.sections?.some((section) => !section?.element)) {
    day.sections = day.sections.filter(Boolean);
    for (const section of day.sections) section.element ??= { id: 0 };
  }
  return day;
}

/** The plan is the same every week, so only its first week is used. */
function nutritionEntry(
  sub: SubRecord | null | undefined,
  plan: NutritionPlan | undefined,
  day: Day,
): NutritionDay | null {
  const days = plan?.schedule ?? [];
  const index = days.findIndex((entry) => entry.day == day && entry.week == 1);
  if (index < 0) return null;
  const isOpen = index < FREE_NUTRITION_DAYS || isPremiumUser(sub ?? undefined);
  return completeMeals(days[isOpen ? index : FREE_NUTRITION_DAYS - 1]);
}

export function isDayRest(day: Day, week: Day): boolean {
  if (Number(day) > 7) return false;
  return getSchdEntry(getDefaultSub(), day, week, 'Workout')?.is_rest ?? false;
}
export const isNextDayReset = isDayRest;

/** The next workout after a position, and how many days away it is. Null at the end of the program. */
export function findWorkoutAfter(position: Position): { entry: ScheduleEntry; daysAhead: number } | null {
  const sub = getDefaultSub();
  let next = position;
  for (let daysAhead = 1; ; daysAhead++) {
    next = nextPosition(next);
    const entry = getSchdEntry(sub, next.day, next.week, 'Workout');
    if (!entry) return null;
    if (!entry.is_rest) return { entry, daysAhead };
  }
}

const getTrainingDays = (week: Day) => trainingDaysOf(getDefaultSub().workout?.schedule, week);

export const getNumOfWorkoutDays = (week: Day): number => getTrainingDays(week).length;

/** How many workout days the week has up to and including this day. */
export const getExactNumOfWorkoutDay = (day: Day, week: Day): number =>
  getTrainingDays(week).filter((entry) => entry.day <= Number(day)).length;

/** Whether only rest days follow in this week. */
export function isEndOfWeek({ day, week }: Position): boolean {
  const days = getTrainingDays(week);
  return day >= (days.length ? Math.max(...days.map((entry) => entry.day)) : 7);
}

export function getRestDaysCountAfterDay(day: number, week: number): number {
  const later = (getDefaultSub().workout?.schedule ?? []).filter(
    (entry) => entry.week > week || (entry.week == week && entry.day > day),
  );
  const workout = later.findIndex((entry) => !entry.is_rest);
  return workout < 0 ? later.length : workout;
}

/** Replaces an exercise everywhere in a day of the stored program, see `replaceWorkoutItem`. */
export function replaceWorkout(
  day: Day,
  week: Day,
  elementId: number | string,
  item: ExerciseItem,
  place?: ItemPlace,
): void {
  const sub = getDefaultSub();
  if (sub.id === undefined) return;
  for (const entry of sub.workout?.schedule ?? []) {
    if (entry.day == day && entry.week == week) replaceWorkoutItem(entry, elementId, item, place);
  }
  writeInPlace('subsState', 'subs', [sub as Sub]);
}
