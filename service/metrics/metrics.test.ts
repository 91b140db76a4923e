/*
 * Runs requests against a fresh service to check that answers follow the user's own settings: the
 * profile's language for exercise names, and the phone's time offset for where a day begins.
 */
import type { Sub } from '../../src/api/records';
import { createService } from '../index';
import { asUser, setTime } from '../testing';

// Puts the real clock back, so that a time set by one test can't reach the next.
afterEach(() => jest.useRealTimers());

it('names exercises in the language of the profile, not of the browser', async () => {
  const ask = asUser(createService(), 'member', { 'accept-language': 'ar-EG' });
  const nameOf = async (lang: string) => {
    await ask('PATCH /api/user/info', { info: { lang } });
    const range = { fromYear: 2020, fromDayNumber: 1, toYear: 2100, toDayNumber: 1 };
    // Nothing is logged here, so the answer rests on the sample sets. The wide range takes them in
    // whatever the current date is.
    const { data } = await ask('POST /metric/muscles/analysis', { muscles_ids: [4957], ...range });
    return data[0].element.name;
  };
  expect([await nameOf('en'), await nameOf('eg')]).toEqual(['Squat', 'سكوات']);
});

/** Each pair of moments lies on two days in one of the zones, and on one day in the other. */
it.each([
  ['east', -840, '2026-04-05T09:30Z', '2026-04-05T10:30Z'],
  ['west', 720, '2026-04-05T11:30Z', '2026-04-05T12:30Z'],
])('counts the days of a user in the far %s by the phone', async (_, time_offset, late, early) => {
  setTime(late);
  const ask = asUser(createService(), 'free');
  await ask('PATCH /api/user/info', { info: { time_offset } });
  const drink = (value: number) =>
    ask('POST /metric/metric', { metric: 'water_liters', value, timestamp: new Date().toISOString() });
  const drunk = async () => {
    const { water_liters } = await ask('POST /metric/getCurrentMetricsValues', { metrics: ['water_liters'] });
    return water_liters.value;
  };
  await drink(0.25);
  expect(await drunk()).toBe(0.25);
  // An hour later it is past midnight for the user: at -840, 23:30 on 5 April has become 00:30 on
  // 6 April. The first drink now belongs to yesterday.
  setTime(early);
  expect(await drunk()).toBe(0);
  await drink(0.5);
  await ask('POST /api/sub/follow', { day: 1, week: 1, type: 1 });
  expect(await drunk()).toBe(0.5);
  const { workout }: Sub = await ask('GET /api/workout_program');
  expect(workout?.lastFollowDate).toBe(time_offset < 0 ? '2026-04-06' : '2026-04-05');
});
