/*
 * Takes in the days that a user finishes and moves the program on. The routes check the request
 * and then change the account's program in place: finishDay notes the day in the track and sets
 * the position through moveTo, from which positionOf later works out where the user stands.
 */
import type { FollowRequest, Position, SubUserInfo } from '../../src/api/records';
import type { Account } from '../accounts/account';
import { addDays, localDay } from '../accounts/days';
import { bodyOf, keeper, type Routes, refuse } from '../app';
import { dayNumberRange, isWithin } from '../metrics/readings';
import { doneDays } from '../metrics/samples';
import { isDone, isWeekDone, moveTo, positionOf } from './position';
import { trainingDays, weeksOf } from './schedule';

const CHALLENGE_DAY = 8;

/** The local days on which the user finished a workout. */
const closingsOf = keeper('closings', (account: Account) =>
  doneDays(account)
    .filter(({ d, w }) => trainingDays(account, w).includes(d))
    .map(({ on }) => on),
);

/**
 * Compares positions as running days: 3/7 is 28 and 4/1 is 29.
 */
const isBefore = (a: Position, b: Position) => a.week * 7 + a.day < b.week * 7 + b.day;

/** Returns true if this day completes the workouts of its week. */
function finishDay(account: Account, { day, week, workout_time: time = 0 }: FollowRequest): boolean {
  const { program, user } = account;
  const closings = closingsOf(account);
  const { track, workout_time: times } = program.userInfo;
  const workouts = trainingDays(account, week);
  const today = localDay(user.info);
  // Must be read before the track changes. If 4/1 has waited since the 11th and is done on the
  // 13th, a position read afterwards would already be 4/2, and that workout would fall due today
  // instead of tomorrow.
  const position = positionOf(account);
  const isNew = !isDone(account, { day, week });
  // A day sent again adds no second entry and no second time.
  if (isNew) {
    track.push({ d: day, w: week });
    if (workouts.includes(day)) closings.push(today);
    if (time) times.push({ w: week, d: day, time });
  }
  // Catching up on an older day leaves the position as it is, but pins it to today. Otherwise the
  // nights already passed would be counted again with the new entry, and the next week could begin
  // at once.
  if (isBefore({ day, week }, position)) moveTo(account, position);
  else if (day < 7) moveTo(account, { week, day: day + 1 }, addDays(today, 1));
  // The next week begins tomorrow, or when the user wants it to.
  else moveTo(account, { week, day });
  // beginProgram reads this to start a new program tomorrow rather than today.
  program.lastFollowDate = today;
  return isNew && workouts.includes(day) && isWeekDone(account, week);
}

function followChallenge({ program }: Account, { program_id: id = 0, day, week }: FollowRequest): void {
  // Keeps one entry per challenge: the new progress replaces the old. Ids are stored and compared
  // as numbers, so '12' and 12 are the same challenge.
  program.challenges = [
    ...program.challenges.filter(({ challenge_id }) => challenge_id !== Number(id)),
    { sub_id: null, challenge_id: Number(id), progress: { follow: { day, week } } },
  ];
}

/** The days that the user finishes, and the position in the program. */
export const followRoutes: Routes = (app, { signedIn }) => {
  app.post('/api/sub/follow', signedIn, (c) => {
    const request = bodyOf<FollowRequest>(c) as FollowRequest;
    const { type, program_id, day, week } = request;
    const { account } = c.var;
    if (type === CHALLENGE_DAY) {
      followChallenge(account, request);
      return c.json({ sub_id: null, program_id, day, week });
    }
    const lastDay = weeksOf(account) * 7;
    // Negated as a whole so that a missing day or week is refused too, since comparisons with
    // undefined are false. With 12 weeks, lastDay is 84, which week 12, day 7 just reaches.
    if (!(day >= 1 && day <= 7 && week >= 1 && (week - 1) * 7 + day <= lastDay))
      return refuse(c, 400, 'invalid_day', ['This day is not in your program', 'هذا اليوم ليس في برنامجك']);
    return c.json({ day, week, workout_streak: finishDay(account, request) ? 1 : 0 });
  });

  app.put('/api/sub/info', signedIn, (c) => {
    // A shallow merge: fields that are not sent stay, but a list that is sent replaces the old one
    // whole.
    Object.assign(c.var.account.program.userInfo, bodyOf<{ info: SubUserInfo }>(c).info);
    return c.json({ status: true });
  });

  app.post('/api/sub/moveweek', signedIn, (c) => {
    const { account } = c.var;
    const week = positionOf(account).week + 1;
    if (week > weeksOf(account))
      return refuse(c, 400, 'last_week', [
        'This is the last week of your program',
        'هذا آخر أسبوع في برنامجك',
      ]);
    moveTo(account, { week, day: 1 });
    return c.json({ status: true });
  });

  app.post('/api/sub/followCount', signedIn, (c) => {
    const range = dayNumberRange(bodyOf<Record<string, unknown>>(c));
    // Counts workouts, not dates: two finished on the same day count as two.
    return c.json({ count: closingsOf(c.var.account).filter((day) => isWithin(range, day)).length });
  });
};
