/*
 * Checks how stored records become the day's values, and which source wins when the store and the
 * phone's live readings differ. `given` builds records in the shape of the store, `dayValuesOf` is
 * tried on them alone, and the last test then passes each result of `showLatest` into the next
 * call, as the hook does between renders.
 */
import { dayOf } from '../../../platform/dates';
import { type DayRecords, dayValuesOf, showLatest } from './dayValues';

/**
 * Wraps each number as `{ value }`. Without `countedOn` the records count as today's.
 */
const given = (values: Record<string, number | null>, countedOn?: string): DayRecords => ({
  ...Object.fromEntries(Object.entries(values).map(([field, value]) => [field, { value }])),
  countedOn,
});

test.each([
  ['above the goal', { stepsValue: 12_000, stepsGoal: 10_000 }, { stepsValue: 10_000, stepsGoal: 10_000 }],
  ['below it', { caloriesIntake: 700, caloriesIntakeGoal: 2000 }, { caloriesIntake: 700 }],
  ['with a goal of 0', { stepsValue: 3000, stepsGoal: 0 }, { stepsValue: 0, stepsGoal: 0 }],
  ['without a goal', { stepsDistance: 4.2, distanceGoal: null }, { stepsDistance: 4.2, distanceGoal: 0 }],
  ['of nothing', {}, { workoutsCount: 0, caloriesIntake: 0, stepsValue: 0, stepsGoal: 0 }],
])('a value %s', (_name, stored, shown) => {
  expect(dayValuesOf(given(stored))).toMatchObject(shown);
  // The same row again with today's date, which must make no difference to a missing one.
  expect(dayValuesOf(given(stored, dayOf()))).toMatchObject(shown);
});

test("yesterday's values are none of today's, but its goals are", () => {
  const stored = { workoutsCount: 9, stepsValue: 800, stepsGoal: 5000 };
  expect(dayValuesOf(given(stored, '2020-01-01'))).toMatchObject({
    workoutsCount: 0,
    stepsValue: 0,
    stepsGoal: 5000,
  });
});

test('the source that changed last shows, and of both at once the store', () => {
  const records = given({ workoutsCount: 2, stepsValue: 12_000, stepsGoal: 10_000 });
  const now = { records, day: dayOf(), liveSteps: 11_000, liveDistance: 8 };
  const first = showLatest(undefined, now);
  expect(first.values.stepsValue).toBe(10_000);
  // `toBe` matters here: the same object has to come back for equal inputs, or the hook would set
  // its state at every render.
  expect(showLatest(first, { ...now })).toBe(first);

  // Live readings replace the values as they are, without the cap: 15,000 stays above the goal of
  // 10,000.
  const live = showLatest(first, { ...now, liveSteps: 15_000, liveDistance: 9.3 });
  expect(live.values).toMatchObject({ workoutsCount: 2, stepsValue: 15_000, stepsDistance: 9.3 });

  const changed = { ...records, workoutsCount: { value: 3 } };
  // The new `records` object wins although the live steps are still 15,000, and the stored 12,000
  // is capped at 10,000 again.
  const stored = showLatest(live, { ...now, records: changed, liveSteps: 15_000, liveDistance: 9.3 });
  expect(stored.values).toMatchObject({ workoutsCount: 3, stepsValue: 10_000 });
});
