import type { Position, ScheduleEntry } from '../../api/records';
import { date, dayOf } from '../../platform/dates';
import { titleOf } from './entries';
import { findWorkoutAfter, getNextWorkoutInfo } from './schedule';
import { findTodayWorkout, isDoneToday } from './today';
import { getNotificationSystem } from './user';

function storedReminder(): Date | undefined {
  const schedule = getNotificationSystem()?.next_workout?.schedule;
  const stored = schedule ? date(schedule) : undefined;
  return stored?.isValid() ? stored.toDate() : undefined;
}

const isToCome = (time: Date) => time.getTime() > Date.now();

/** Today's workout, while it is still to do. `done` is the program day that the user is ending now. */
function getDueWorkout(done?: Position): ScheduleEntry | null {
  const today = findTodayWorkout();
  return done || today?.is_rest || isDoneToday() ? null : today;
}

function nextTrainingDay(time: Date, done?: Position): Date {
  const inDays = (days: number) => {
    const day = new Date();
    day.setDate(day.getDate() + days);
    day.setHours(time.getHours(), time.getMinutes(), 0, 0);
    return day;
  };
  if (getDueWorkout(done) && isToCome(inDays(0))) return inDays(0);
  const last = done ?? findTodayWorkout();
  // After the end of the program tomorrow is as good as any day.
  return inDays((last && findWorkoutAfter(last)?.daysAhead) ?? 1);
}

/** When the user will be reminded of the next workout: a reminder that has passed is none. */
export function getWorkoutReminder(): Date | undefined {
  const stored = storedReminder();
  return stored && isToCome(stored) ? stored : undefined;
}

/** The same time as long as it is to come, and then the next training day at that time of day. */
export const renewReminder = (time: Date, done?: Position): Date =>
  isToCome(time) ? time : nextTrainingDay(time, done);

/** What to propose: the stored reminder, renewed, or the usual time to whoever never had one. */
export function offerReminder(usual: Date, done?: Position): Date {
  const stored = storedReminder();
  return stored ? renewReminder(stored, done) : usual;
}

/** The name of the workout that a reminder is about; '' after the end of the program. */
export function getReminderTitle(reminder: Date, done?: Position): string {
  const due = dayOf(reminder) === dayOf() ? getDueWorkout(done) : null;
  return titleOf(due ?? (done ? findWorkoutAfter(done)?.entry : getNextWorkoutInfo()));
}
