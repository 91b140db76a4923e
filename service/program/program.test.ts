import type { ScheduleEntry, Sub } from '../../src/api/records';
import { createService } from '../index';
import { asUser, setTime } from '../testing';

afterEach(() => jest.useRealTimers());

/** Noon of a day in April 2026. */
const on = (day: number) => setTime(new Date(2026, 3, day, 12));

/** The member trains on days 1, 2, 4 and 5 of a week, and begins on day 4 of her third one. */
const startOn = (day: number) => {
  on(day);
  const ask = asUser(createService(), 'member');
  return {
    ask,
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
  const done: Record<number, [week: number, day: number]> = { 6: [3, 4], 8: [3, 5], 13: [4, 1], 14: [4, 2] };
  for (let day = 6; day <= 17; day++) {
    on(day);
    seen.push(await position());
    if (done[day]) await finish(...done[day]);
  }
  // biome-ignore format: a week in each line
  expect(seen).toEqual([
    '3/4', '3/5', '3/5', '3/6', '3/7',
    '4/1', '4/1', '4/1', '4/2', '4/3', '4/4', '4/4',
  ]);
});

it.each([
  ['only their number', [1, 2, 3, 4], [1, 2, 4, 5]],
  ['their numbers', [1, 3, 5, 7], [1, 3, 5, 7]],
  ['flags, as after the questions at sign-up', [1, 1, 0, 0, 0, 1, 1], [1, 2, 6, 7]],
  ['flags of a number that was changed later', [1, 1, 1, 0, 0, 1, 1], [1, 2, 4, 5]],
])('workouts are on the days that the user has chosen: %s', async (_, weekDays, expected) => {
  const ask = asUser(createService(), 'member');
  await ask('PATCH /api/user/info', { info: { days: 4, weekDays } });
  const { workout }: Sub = await ask('GET /api/workout_program');
  const firstWeek = workout?.schedule?.filter(({ week }) => week === 1) ?? [];
  expect(firstWeek.filter((entry) => !entry.is_rest).map(({ day }) => day)).toEqual(expected);
});

it('a workout that she catches up on neither prolongs her rest nor ends it, and no week ends without it', async () => {
  const { finish, position } = startOn(6);
  await finish(3, 5);
  on(9);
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
  expect(await position()).toBe('4/1');
});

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
