import type { Position } from '../../src/api/records';
import { daysBetween } from '../../src/platform/dates';
import type { Account } from '../accounts/account';
import { addDays, localDay } from '../accounts/days';
import { trainingDays, weeksOf, workoutsIn } from './schedule';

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

/** Has a week begin on a local day, and the later ones on the same weekday. */
function setFirstDay({ program }: Account, week: number, firstDay: string): void {
  const known = program.firstDays.slice(0, week - 1);
  const between = Array<string>(week - 1 - known.length).fill(known[known.length - 1]);
  program.firstDays = [...known, ...between, firstDay];
}

/** Has the program begin: today, or tomorrow if today had a workout. */
export function beginProgram(account: Account): void {
  const { program, user } = account;
  const today = localDay(user.info);
  const from = program.lastFollowDate === today ? addDays(today, 1) : today;
  program.firstDays = [from];
  program.changed = undefined;
  program.userInfo = { track: [], swaps: [], workout_time: [] };
  moveTo(account, { week: 1, day: 1 }, from);
}

/** Once all workouts of the week are done, the next one begins after its last day, however late they were. */
export function planNextWeek(account: Account): void {
  const { follow, followFrom } = account.program;
  if (isWeekDone(account, follow.week))
    setFirstDay(account, follow.week + 1, addDays(followFrom, 8 - follow.day));
}

/** Begins the next week today. */
export function moveToNextWeek(account: Account, week: number): void {
  setFirstDay(account, week, localDay(account.user.info));
  moveTo(account, { week, day: 1 });
}

/** Changes the answers behind the program. It goes on where it stands; from there on the chosen weekdays count anew. */
export function replan(account: Account, change: () => void): void {
  const { program, user } = account;
  const position = positionOf(account);
  const workouts = workoutsIn(account, position.week).filter(({ day }) => day < position.day);
  change();
  const today = localDay(user.info);
  // After today's workout the position is tomorrow's.
  const from = daysBetween(today, program.followFrom) > 0 ? program.followFrom : today;
  setFirstDay(account, position.week, addDays(from, 1 - position.day));
  program.changed = { ...position, workouts };
  moveTo(account, position, from);
}

/** Whether all workouts of the last week are done. */
export function isProgramOver(account: Account): boolean {
  const { week } = positionOf(account);
  return week === weeksOf(account) && isWeekDone(account, week);
}
