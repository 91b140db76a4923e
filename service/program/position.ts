import type { Position } from '../../src/api/records';
import { daysBetween } from '../../src/platform/dates';
import type { Account } from '../accounts/account';
import { addDays, localDay } from '../accounts/days';
import { trainingDays, weeksOf } from './schedule';

export const isDone = ({ program }: Account, { day, week }: Position): boolean =>
  program.userInfo.track.some(({ d, w }) => d === day && w === week);

/** Whether all workouts of the week are done. */
export const isWeekDone = (account: Account, week: number): boolean =>
  trainingDays(account, week).every((day) => isDone(account, { day, week }));

/**
 * Where the program stands today. A rest day lasts until the next morning, a workout until it is done, and a week until
 * all of its workouts are. The app's `nextRestDays` says the same of the workout done last, which may be an older one
 * that the user has caught up on.
 */
export function positionOf(account: Account): Position {
  const { program, user } = account;
  let { day, week } = program.follow;
  for (let nights = daysBetween(program.followFrom, localDay(user.info)); nights > 0; nights--) {
    if (trainingDays(account, week).includes(day) && !isDone(account, { day, week })) break;
    if (day < 7) day += 1;
    else if (week < weeksOf(account) && isWeekDone(account, week)) [week, day] = [week + 1, 1];
  }
  return { day, week };
}

/** Has the program stand at a position from a day on. */
export function moveTo({ program, user }: Account, position: Position, from = localDay(user.info)): void {
  program.follow = position;
  program.followFrom = from;
}

/** Has the program begin: today, or tomorrow if today had a workout. */
export function beginProgram(account: Account): void {
  const { program, user } = account;
  const today = localDay(user.info);
  const from = program.lastFollowDate === today ? addDays(today, 1) : today;
  program.firstDay = from;
  program.changed = undefined;
  program.userInfo = { track: [], swaps: [], workout_time: [] };
  moveTo(account, { week: 1, day: 1 }, from);
}

/** Changes the answers behind the program. It goes on where it stands; from there on the chosen weekdays count anew. */
export function replan(account: Account, change: () => void): void {
  const { program, user } = account;
  const position = positionOf(account);
  const workouts = trainingDays(account, position.week).filter((day) => day < position.day);
  change();
  const today = localDay(user.info);
  // After today's workout the position is tomorrow's.
  const from = daysBetween(today, program.followFrom) > 0 ? program.followFrom : today;
  program.firstDay = addDays(from, 1 - position.day);
  program.changed = { ...position, workouts };
  moveTo(account, position, from);
}

/** Whether all workouts of the last week are done. */
export function isProgramOver(account: Account): boolean {
  const { week } = positionOf(account);
  return week === weeksOf(account) && isWeekDone(account, week);
}
