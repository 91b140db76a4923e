import type { Position, ScheduleEntry, TodayTask } from '../../api/records';
import { dayOf, weekDayOf } from '../../platform/dates';
import { writeInPlace } from '../root';
import { getAppState, getSubsState } from './access';
import { isInTrack, previousPosition } from './entries';
import { calcTodayPerSub, getDefaultSub, type SubRecord } from './program';
import { getSchdEntry } from './schedule';

/**
 * Whether a workout of the program was done today: on this phone, or on another one, of which the program tells. A
 * program that has just been replaced may still have the date of the old one, but none of its days.
 */
export function isDoneToday(sub: SubRecord = getDefaultSub()): boolean {
  const told = sub.user_info?.track?.length ? sub.workout?.lastFollowDate : undefined;
  return [getAppState().lastFollowDate, told].some(
    // The markers of rest days, and nothing at all, are no dates.
    (day) => /^\d{4}-\d\d-\d\d/.test(day ?? '') && String(day) >= dayOf(),
  );
}

/** The user has closed a rest day and didn't want to go on to the next workout: today is over, too. */
export const isRestDeclined = (): boolean => getAppState().lastFollowDate === 'DISSMIS_REST_CASE';

/** Nothing is left to train today. */
export const isTodayOver = (sub?: SubRecord): boolean => isDoneToday(sub) || isRestDeclined();

/**
 * The position moves on as soon as a day is marked done, yet for the rest of that date the workout just done
 * stays today's. Only after day 7 the position itself stays, until the user goes on to the next week.
 */
function getTodayPosition(sub: SubRecord): Partial<Position> {
  const position = calcTodayPerSub(sub);
  const isWeekDone = position.day == 7 && isInTrack(sub.user_info?.track, position as Position);
  return isTodayOver(sub) && !isWeekDone ? previousPosition(position as Position) : position;
}

/** Each record's workout and meals of today. */
export function getTodayTasks(subs: SubRecord[]): TodayTask[] {
  return subs.flatMap((sub) => {
    const { day, week } = getTodayPosition(sub);
    const workout = getSchdEntry(sub, day, week, 1);
    // Nutrition plans are laid out by weekday.
    const meals = getSchdEntry(sub, weekDayOf(), 1, 2);
    const tasks: TodayTask[] = [];
    if (workout) tasks.push({ sub_id: sub.id, entry: workout, program: sub.program, type: 1 });
    if (meals) tasks.push({ sub_id: sub.id, entry: meals, program: sub.program, type: 2 });
    return tasks;
  });
}

/** The list as it was when the records were last stored. */
export const getTasks = () => getSubsState().today;

/** As the service spells them. */
type PlanKind = 'Workout' | 'Nutration' | 'Supplement';

/** The program day that counts as today; for meals and supplements the weekday's. */
export function getToday(kind: PlanKind = 'Workout'): number {
  if (kind === 'Nutration' || kind === 'Supplement') return weekDayOf();
  return getTasks()?.[0]?.entry.day ?? 7;
}

export const getWeek = (): number => getTasks()?.[0]?.entry.week ?? getDefaultSub().workout?.range?.week ?? 0;

/** The day and the week that a tab shows. */
export const getActiveDay = (kind?: PlanKind): number => getAppState().activeDay ?? getToday(kind);
export const setActiveDay = (day?: number): void => writeInPlace('appState', 'activeDay', day);
export const getActiveWeek = () => getAppState().activeWeek;
export const setActiveWeek = (week?: number): void => writeInPlace('appState', 'activeWeek', week);

export const getCurrentDay = () => getAppState().currentDay;
export const setCurrentDay = (day?: number): void => writeInPlace('appState', 'currentDay', day);
export const getCurrentWeek = () => getAppState().currentWeek;
export const setCurrentWeek = (week?: number): void => writeInPlace('appState', 'currentWeek', week);

/** Today's workout, or the day of rest in its place; null where the program has neither. */
export function findTodayWorkout(): ScheduleEntry | null {
  const sub = getDefaultSub();
  const { day, week } = getTodayPosition(sub);
  return getSchdEntry(sub, day, week, 'Workout');
}

export const getTodayWorkout = (): Partial<ScheduleEntry> => findTodayWorkout() ?? {};

export const isTodayRest = () => getTodayWorkout().is_rest;
