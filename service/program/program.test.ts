/*
 * Checks how the program moves on with the days, through the service's own API. A test sets the
 * date, creates a service, sends requests as one of its users, and then moves the date to see what
 * the program says. The date has to be set before the service is created, and again before each
 * request that belongs to another day.
 */
import type { ScheduleEntry, Sub } from '../../src/api/records';
import { createService } from '../index';
import { asUser, setTime } from '../testing';

// Keeps the date of one test from reaching the next.
afterEach(() => jest.useRealTimers());

/** Noon of a day in April 2026. */
const on = (day: number) => setTime(new Date(2026, 3, day, 12));

/** The member trains on days 1, 2, 4 and 5 of a week, and begins on day 4 of her third one. */
const startOn = (day: number) => {
  on(day);
  const ask = asUser(createService(), 'member');
  return {
    ask,
    // Type 1 takes the way of the program; type 8 would record a challenge instead.
    finish: (week: number, ...days: number[]) =>
      Promise.all(days.map((one) => ask('POST /api/sub/follow', { day: one, week, type: 1 }))),
    position: async () => {
      const { range }: Sub = await ask('GET /api/workout_program');
      return `${range?.follow?.week}/${range?.follow?.day}`;
    },
  };
};

it('a rest day lasts a day, a workout until it is done', async () => {
  const { finish, position } = startOn(6);
  const seen: string[] = [];
  // The workout finished on each date in April. On the other dates she does nothing, so an open
  // workout has to wait.
  const done: Record<number, [week: number, day: number]> = { 6: [3, 4], 8: [3, 5], 13: [4, 1], 14: [4, 2] };
  for (let day = 6; day <= 17; day++) {
    on(day);
    // Read before the workout of the date is finished, so each entry is where the day starts.
    seen.push(await position());
    if (done[day]) await finish(...done[day]);
  }
  // biome-ignore format: a week in each line
  expect(seen).toEqual([
    '3/4', '3/5', '3/5', '3/6', '3/7',
    '4/1', '4/1', '4/1', '4/2', '4/3', '4/4', '4/4',
  ]);
});

/**
 * The 4th of April 2026; the tests add days to it to reach other weekdays.
 */
const SATURDAY = 4;
const daysOf = ({ workout }: Sub, week: number) =>
  (workout?.schedule ?? []).filter((entry) => entry.week === week && !entry.is_rest).map(({ day }) => day);

/** The chosen days are Saturday, Sunday, Tuesday and Thursday. */
it.each([
  ['on a Saturday', SATURDAY, false, [1, 2, 4, 6]],
  ['on a Monday', SATURDAY + 2, false, [2, 4, 6, 7]],
  ['on a Friday', SATURDAY + 6, false, [2, 3, 5, 7]],
  ['the day after the last workout of the intro week', SATURDAY + 5, true, [2, 3, 5, 7]],
])('a program that begins %s has its workouts on the chosen weekdays', async (_, day, isDone, expected) => {
  // Day 1 is the weekday on which the program begins. From a Monday, Tuesday is day 2, Thursday 4,
  // Saturday 6 and Sunday 7.
  on(day);
  const ask = asUser(createService(), 'orientation');
  // With a workout done on this Thursday the program begins on Friday, hence the same days as in
  // the row before.
  if (isDone) await ask('POST /api/sub/follow', { day: 2, week: 1, type: 1 });
  // Weekdays count from Saturday as 1, so these are Thursday, Saturday, Tuesday and Sunday; their
  // order does not matter.
  const info = { orient_status: 'finished', days: 4, weekDays: [1, 2, 3, 4], weekDaysNumbers: [6, 1, 4, 2] };
  await ask('POST /api/sub/match_and_change', { info });
  const sub: Sub = await ask('GET /api/workout_program');
  expect(sub.range?.follow).toEqual({ week: 1, day: 1 });
  expect([1, 5, 12].map((week) => daysOf(sub, week))).toEqual(Array(3).fill(expected));
});

it('days that were only chosen by their number are spread over the week', async () => {
  on(SATURDAY);
  const ask = asUser(createService(), 'member');
  await ask('PATCH /api/user/info', {
    info: { days: 3, weekDays: [1, 2, 3], weekDaysNumbers: [1, 2, 4, 6] },
  });
  // Four weekdays were sent for three days, and the result has three workouts with a rest day
  // between them.
  expect(daysOf(await ask('GET /api/workout_program'), 1)).toEqual([1, 3, 5]);
});

it('other weekdays count from the day on which they are chosen, and ask for no workout before it', async () => {
  // A Monday, on which her program has the fourth day of its third week.
  const { ask, finish, position } = startOn(SATURDAY + 2);
  const info = { days: 3, weekDaysNumbers: [1, 3, 5] };
  await ask('POST /api/sub/match_and_change', { info });
  const sub: Sub = await ask('GET /api/workout_program');
  // Done on days 1 and 2; now on Mondays, Wednesdays and Saturdays.
  expect([3, 4].map((week) => daysOf(sub, week))).toEqual([
    [1, 2, 4, 6],
    [2, 4, 6],
  ]);
  // Monday's workout is day 4, so Tuesday is a rest day and Wednesday, the 8th, is day 6.
  await finish(3, 4);
  on(SATURDAY + 4);
  expect(await position()).toBe('3/6');
  await finish(3, 6);
  // Day 7 was Thursday's rest. Friday opens week 4 with another rest day, and Saturday brings its
  // first workout.
  on(SATURDAY + 6);
  expect(await position()).toBe('4/1');
  on(SATURDAY + 7);
  expect(await position()).toBe('4/2');
});

it('a workout that she catches up on neither prolongs her rest nor ends it, and no week ends without it', async () => {
  const { finish, position } = startOn(6);
  await finish(3, 5);
  on(9);
  // Day 4 is still open, so the program could not leave week 3 however long she waited.
  expect(await position()).toBe('3/7');
  await finish(3, 4);
  expect(await position()).toBe('3/7');
  on(10);
  expect(await position()).toBe('4/1');
});

it('the next week begins as soon as she wants, once', async () => {
  const { ask, finish, position } = startOn(6);
  await finish(3, 4, 5);
  await ask('POST /api/sub/moveweek', {});
  expect(await position()).toBe('4/1');
  on(9);
  // Day 1 has a workout that is not done, so three more days change nothing.
  expect(await position()).toBe('4/1');
});

/**
 * The seconds of each exercise with its rest, repeated for each round. Only what follows the colon
 * counts: '00:20' gives 20, while an empty rest or '10 reps' gives 0. Minutes are dropped, so it
 * suits times below one minute.
 */
const secondsOf = ({ sections }: ScheduleEntry) =>
  (sections ?? [])
    .flatMap(({ items }) => items ?? [])
    .flatMap(({ items, rep = 1 }) => Array.from({ length: rep }, () => items ?? []).flat())
    .map(({ gran, rest }) => [gran, rest].map((time) => Number(time?.split(':')[1] || 0)))
    .map(([work, rest]) => work + rest);

it("an intro week is a whole phase, and the members' demo takes the 40 seconds that its card promises", async () => {
  const { workout }: Sub = await asUser(createService(), 'orientation')('GET /api/workout_program');
  expect(workout?.schedule?.map(({ phase_length }) => phase_length)).toEqual(Array(7).fill(1));
  expect(secondsOf(workout?.demoDay as ScheduleEntry)).toEqual([20, 20]);
});
