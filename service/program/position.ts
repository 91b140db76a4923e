import type { Position } from '../../src/api/records';
import { daysBetween } from '../../src/platform/dates';
import type { Account } from '../accounts/account';
import { localDay } from '../accounts/days';
import { trainingDays, weeksOf } from './schedule';

export const isDone = ({ program }: Account, { day, week }: Position): boolean =>
  program.userInfo.track.some(({ d, w }) => d === day && w === week);

/** Whether all workouts of the week are done. */
export const isWeekDone = (account: Account, week: number): boolean =>
  trainingDays(account.user.info).every((day) => isDone(account, { day, week }));

/**
 * Where the program stands today. A rest day lasts until the next morning, a workout until it is done, and a week until
 * all of its workouts are. The app's `nextRestDays` says the same of the workout done last, which may be an older one
 * that the user has caught up on.
 */
export function positionOf(account: Account): Position {
  const { program, user } = account;
  const workouts = trainingDays(user.info);
  let { day, week } = program.follow;
  for (let nights = daysBetween(program.followFrom, localDay(user.info)); nights > 0; nights--) {
    if (workouts.includes(day) && !isDone(account, { day, week })) break;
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

/** Whether all workouts of the last week are done. */
export function isProgramOver(account: Account): boolean {
  const { week } = positionOf(account);
  return week === weeksOf(account) && isWeekDone(account, week);
}
