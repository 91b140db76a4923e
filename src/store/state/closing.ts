import type { Position } from '../../api/records';
import { dayOf } from '../../platform/dates';
import { sameId } from '../../runtime/sameId';
import { type CalendarDay, runtime } from '../../runtime/values';
import { writeInPlace } from '../root';
import type { EndedDay } from '../types';
import { getAppState } from './access';
import { isBefore, isInTrack, previousPosition, titleOf } from './entries';
import { calcTodayPerSub, getDefaultSub, getSubs } from './program';
import { getSchdEntry, isDayRest } from './schedule';
import { getWeek, isRestDeclined } from './today';

/** Whether the program has moved past the day. */
export const getDayState = (subId: unknown, day: number, week: number): boolean =>
  getSubs()
    .find((sub) => sameId(sub.id, subId))
    ?.follow?.some((passed) => passed.day == day && passed.week == week) ?? false;

export const isCurrentDayClosed = (day: number, week: number): boolean =>
  getDayState(getDefaultSub().id, day, week);

/** Whether the service counts the day as finished. */
export const isFinishedDay = (position: Position): boolean =>
  isInTrack(getDefaultSub().user_info?.track, position);

export const getFinishedDays = (): number =>
  [1, 2, 3, 4, 5, 6, 7].filter((day) => isFinishedDay({ day, week: getWeek() })).length;

export const getEndedDays = (): EndedDay[] => getAppState().endedDays ?? [];

export const getLastSelectedDay = (): Partial<EndedDay> =>
  getAppState().lastSelectedDay ?? { date: dayOf(), sub_id: getDefaultSub().id };

/** The date of the last closed day, or "REST_CASE" or "DISSMIS_REST_CASE" for a choice about a rest day. */
export const getLastFollowDate = (): string => getAppState().lastFollowDate ?? '';
export const setLastFollowDate = (value: string | null): void =>
  writeInPlace('appState', 'lastFollowDate', value);

const isEnded = ({ day, week }: Partial<Position>): boolean =>
  getEndedDays().some(
    (ended) => ended.day == day && ended.week == week && sameId(ended.sub_id, getDefaultSub().id),
  );

/** Whether the selected day may be closed on a date that isn't its own. */
export function isEndDayAllowed(): boolean {
  const { day, week, sub_id } = getLastSelectedDay();
  const position = calcTodayPerSub(getDefaultSub());
  if (!day || !week || !position.day || !position.week) return false;
  // Day and week are compared separately, not as one position.
  if (day > position.day || week > position.week || !sameId(sub_id, getDefaultSub().id)) return false;
  const before = previousPosition({ day, week });
  if (!isEnded(before)) return true;
  return isDayRest(before.day, before.week) && isDayRest(day, week);
}

/** Whether to offer the next workout after a rest day was closed. */
export function canSkipRestToWorkout(): boolean {
  if (isRestDeclined()) return false;
  const selected = getLastSelectedDay();
  const position = calcTodayPerSub(getDefaultSub());
  return (
    isEnded(selected) && !isDayRest(position.day, position.week) && isDayRest(selected.day, selected.week)
  );
}

/** The days of the calendar strip. The records in `runtime` are changed in place. */
export function getWorkoutCalenderDays(isCurrentWeekOnly = false): CalendarDay[] {
  const sub = getDefaultSub();
  const { day = 1, week = 1 } = calcTodayPerSub(sub);
  const days = (runtime.workoutCalenderDays ?? []).filter((one) => !isCurrentWeekOnly || one.week == week);
  for (const one of days) {
    one.sub_id = sub.id;
    one.finished =
      isBefore(one, { day, week }) ||
      getEndedDays().some(
        (ended) => ended.day == one.day && ended.week == one.week && ended.date === one.date,
      );
    one.rest = isDayRest(one.day, one.week);
    one.isInCurrentWeek = one.week == week;
    one.workout = titleOf(getSchdEntry(sub, one.day, one.week, 'Workout'));
  }
  return days.sort((a, b) => (a.date < b.date ? -1 : Number(a.date > b.date)));
}

export const getWhichDayTheUserIsClosing = () => getAppState().whichDayTheUserIsClosing;
export const setWhichDayTheUserIsClosing = (day: number, week: number): void =>
  writeInPlace('appState', 'whichDayTheUserIsClosing', { day, week });

/** A date, not a program day; today by default. */
export const getLastStartedWorkoutDay = (): string => getAppState().userStartedWorkout ?? dayOf();

export function setLastStartedWorkoutDay(day: string | null): string | null {
  writeInPlace('appState', 'userStartedWorkout', day);
  return day;
}
