import type { NotificationSystem, Position, ScheduleEntry } from '../../api/records';
import { date, dayOf } from '../../platform/dates';
import { services } from '../../runtime/services';
import { isCurrentDayClosed, isFinishedDay } from './closing';
import { dayNumberOf, isBefore, type Titled, titleOf } from './entries';
import { calcTodayPerSub, getDefaultSub } from './program';
import { isProgramDone } from './programEnd';
import { findWorkoutAfter, getRestDaysCountAfterDay, getSchdEntry } from './schedule';
import { getDoneToday, getLastPosition, isDoneToday } from './today';
import { getNotificationSystem } from './user';

const DAYS_AHEAD = 7;

/** The end of the last day that a reminder may be set for. */
export function latestReminder(): Date {
  const end = new Date();
  end.setDate(end.getDate() + DAYS_AHEAD);
  end.setHours(23, 59, 59, 0);
  return end;
}

function storedReminder(): Date | undefined {
  const schedule = getNotificationSystem()?.next_workout?.schedule;
  const stored = schedule ? date(schedule) : undefined;
  return stored?.isValid() ? stored.toDate() : undefined;
}

const isToCome = (time: Date) => time.getTime() > Date.now();

/** Nobody can choose a later time: it was set while the phone's clock was wrong. */
export const isReminderInReach = (time: Date): boolean => time <= latestReminder();

/**
 * Whether the program has moved on to this position by the day that is done: only rest days lie between them, or the
 * user has begun the next week at once.
 */
const isNextAfter = (done: Position, position: Position): boolean =>
  done.week < position.week ||
  dayNumberOf(position) <= dayNumberOf(done) + getRestDaysCountAfterDay(done.day, done.week) + 1;

/**
 * The program day that counts as today's, with its workout if that is still to do. `done` is the program day that the
 * user is ending now.
 */
function findDueWorkout(done?: Position): { position: Position; due?: ScheduleEntry } {
  const sub = getDefaultSub();
  const position = calcTodayPerSub(sub) as Position;
  if (done && !isBefore(done, position)) return { position: done };
  const doneToday = getDoneToday(sub);
  // The program has moved on to tomorrow. An older day that was caught up on today doesn't move it.
  if (doneToday && isNextAfter(doneToday, position)) return { position: getLastPosition(sub) };
  const entry = getSchdEntry(sub, position.day, position.week, 'Workout');
  // After a report, the program moves on only with its next load.
  const isOver = isCurrentDayClosed(position.day, position.week) || isFinishedDay(position);
  return { position, due: entry && !entry.is_rest && !isOver ? entry : undefined };
}

/** The first training day on which this time of day is still to come. */
function nextTrainingDay(time: Date, done?: Position): Date {
  const inDays = (days: number) => {
    const day = new Date();
    day.setDate(day.getDate() + days);
    day.setHours(time.getHours(), time.getMinutes(), 0, 0);
    return day;
  };
  const { position, due } = findDueWorkout(done);
  if (due && isToCome(inDays(0))) return inDays(0);
  // After the end of the program: tomorrow.
  return inDays(findWorkoutAfter(position)?.daysAhead ?? 1);
}

/** Whether the reminder is about a workout that was done earlier today, or that was the program's last one. */
export function isReminderDone(reminder = getNotificationSystem()?.next_workout): boolean {
  const { schedule, day, week } = reminder ?? {};
  if (!schedule || !day || !week || !isFinishedDay({ day, week })) return false;
  // On any other day, it is about the next workout.
  return isProgramDone() || (isDoneToday() && dayOf(schedule) === dayOf());
}

/** When the user will be reminded of the next workout; undefined once that time has passed or the workout is done. */
export function getWorkoutReminder(): Date | undefined {
  const stored = storedReminder();
  return stored && isToCome(stored) && isReminderInReach(stored) && !isReminderDone() ? stored : undefined;
}

/** `time` itself if it is still to come, otherwise the next training day at that time of day. */
export const renewReminder = (time: Date, done?: Position): Date =>
  isToCome(time) ? time : nextTrainingDay(time, done);

/** The time to propose for a reminder: the stored one, renewed if it is over, or `usual` if there never was one. */
export function offerReminder(usual: Date): Date {
  const stored = storedReminder();
  return getWorkoutReminder() ?? (stored ? nextTrainingDay(stored) : usual);
}

/**
 * The time to propose at the end of the workout `done`, or null if it is the program's last one. Never before the next
 * training day, since a stored reminder may be about the workout that is just ending. Of `usualTime` only the time of
 * day counts, and only if there never was a reminder.
 */
export function offerNextReminder(usualTime: Date, done: Position): Date | null {
  if (isProgramDone(done)) return null;
  const stored = storedReminder();
  const next = nextTrainingDay(stored ?? usualTime, done);
  return stored && stored > next && isReminderInReach(stored) ? stored : next;
}

type RemindedWorkout = Titled & Partial<Position>;

/**
 * The workout that a reminder is about, whenever it comes: the next one that is still to do; undefined at the end of the
 * program. Until the program has loaded, what was saved of it.
 */
function findRemindedWorkout(done?: Position): RemindedWorkout | undefined {
  if (!getDefaultSub().workout?.schedule) return getNotificationSystem()?.next_workout;
  const { position, due } = findDueWorkout(done);
  return due ?? findWorkoutAfter(position)?.entry;
}

/** The name of the workout that a reminder is about, in the language of the program. */
export const getReminderTitle = (done?: Position): string =>
  titleOf(findRemindedWorkout(done)) || services.translate('workout.text');

/** What to save for a reminder of the next workout. */
export function workoutReminderAt(
  schedule: Date,
  done?: Position,
): NonNullable<NotificationSystem['next_workout']> {
  const { day, week } = findRemindedWorkout(done) ?? {};
  return { schedule, schedule_type: 'date', title: getReminderTitle(done), day, week };
}
