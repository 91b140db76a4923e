import type { Position, ScheduleEntry } from '../../api/records';
import { date, dayOf } from '../../platform/dates';
import { titleOf } from './entries';
import { getDefaultSub } from './program';
import { findWorkoutAfter } from './schedule';
import { findTodayWorkout, getLastPosition, isDoneToday } from './today';
import { getNotificationSystem } from './user';

function storedReminder(): Date | undefined {
  const schedule = getNotificationSystem()?.next_workout?.schedule;
  const stored = schedule ? date(schedule) : undefined;
  return stored?.isValid() ? stored.toDate() : undefined;
}

const isToCome = (time: Date) => time.getTime() > Date.now();

/** Today's workout if it is still to be done. `done` is the program day that the user is ending now. */
function getDueWorkout(done?: Position): ScheduleEntry | null {
  const today = findTodayWorkout();
  return done || today?.is_rest || isDoneToday() ? null : today;
}

/** The first workout from tomorrow on. */
const findNextWorkout = (done?: Position) => findWorkoutAfter(done ?? getLastPosition(getDefaultSub()));

function nextTrainingDay(time: Date, done?: Position): Date {
  const inDays = (days: number) => {
    const day = new Date();
    day.setDate(day.getDate() + days);
    day.setHours(time.getHours(), time.getMinutes(), 0, 0);
    return day;
  };
  if (getDueWorkout(done) && isToCome(inDays(0))) return inDays(0);
  // After the end of the program: tomorrow.
  return inDays(findNextWorkout(done)?.daysAhead ?? 1);
}

/** When the user will be reminded of the next workout; undefined once that time has passed. */
export function getWorkoutReminder(): Date | undefined {
  const stored = storedReminder();
  return stored && isToCome(stored) ? stored : undefined;
}

/** `time` itself if it is still to come, otherwise the next training day at that time of day. */
export const renewReminder = (time: Date, done?: Position): Date =>
  isToCome(time) ? time : nextTrainingDay(time, done);

/** The time to propose for a reminder: the stored one, renewed if it has passed, or `usual` if there never was one. */
export function offerReminder(usual: Date, done?: Position): Date {
  const stored = storedReminder();
  return stored ? renewReminder(stored, done) : usual;
}

/** The name of the workout that a reminder is about; "" after the end of the program. */
export function getReminderTitle(reminder: Date, done?: Position): string {
  const due = dayOf(reminder) === dayOf() ? getDueWorkout(done) : null;
  return titleOf(due ?? findNextWorkout(done)?.entry);
}
