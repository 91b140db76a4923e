import type { Position, ScheduleEntry, TodayTask } from '../../api/records';
import { date, dayOf, weekDayOf } from '../../platform/dates';
import { writeInPlace } from '../root';
import { getAppState, getSubsState } from './access';
import { isInTrack, previousPosition } from './entries';
import { calcTodayPerSub, getDefaultSub, type SubRecord } from './program';
import { getSchdEntry } from './schedule';

/**
 * Whether a `lastFollowDate` is today's. In another time zone it may be tomorrow's; a later one was noted while the
 * phone's clock was wrong. The value may also be empty, or say something about a rest day.
 */
const isTodays = (day?: string | null): boolean =>
  Boolean(day) && String(day) >= dayOf() && String(day) < dayOf(date().add(2, 'day'));

/** The last workout done in the program, if that was today, on this phone or another. */
export function getDoneToday(sub: SubRecord = getDefaultSub()): Position | undefined {
  // A program that has just replaced another one has no track yet, but still the other one's date.
  const last = sub.user_info?.track?.at(-1);
  if (!last || ![getAppState().lastFollowDate, sub.workout?.lastFollowDate].some(isTodays)) return undefined;
  // A workout that was done again stands further up in the track.
  const ended = getAppState().endedDays?.find((day) => day.date === dayOf());
  if (ended && isInTrack(sub.user_info?.track, ended)) return { day: ended.day, week: ended.week };
  return { day: Number(last.d), week: Number(last.w) };
}

export const isDoneToday = (sub?: SubRecord): boolean => getDoneToday(sub) !== undefined;

/** The user has closed a rest day and didn't want to go on to the next workout. */
export const isRestDeclined = (): boolean => getAppState().lastFollowDate === 'DISSMIS_REST_CASE';

export const isTodayOver = (sub?: SubRecord): boolean => isDoneToday(sub) || isRestDeclined();

/**
 * The day after which the program goes on tomorrow. It moves on as soon as a day is done; only after day 7 it waits
 * until the user starts the next week.
 */
export function getLastPosition(sub: SubRecord): Position {
  const position = calcTodayPerSub(sub) as Position;
  const isWeekDone = position.day == 7 && isInTrack(sub.user_info?.track, position);
  return isTodayOver(sub) && !isWeekDone ? previousPosition(position) : position;
}

/** A workout done today stays today's until midnight, even if the user starts the next week at once. */
const getTodayPosition = (sub: SubRecord): Position => getDoneToday(sub) ?? getLastPosition(sub);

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

/** Today's tasks, as they were when the program was last stored. */
export const getTasks = () => getSubsState().today;

/** As the service spells them. */
type PlanKind = 'Workout' | 'Nutration' | 'Supplement';

/** The program day that counts as today; for meals and supplements, the day of the week. */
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

/** Today's workout or rest day; null if the program has neither. */
export function findTodayWorkout(): ScheduleEntry | null {
  const sub = getDefaultSub();
  const { day, week } = getTodayPosition(sub);
  return getSchdEntry(sub, day, week, 'Workout');
}

export const getTodayWorkout = (): Partial<ScheduleEntry> => findTodayWorkout() ?? {};

export const isTodayRest = () => getTodayWorkout().is_rest;
