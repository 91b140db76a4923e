/*
 * Checks that the accepted birth dates go by calendar year, and that stored ones give back their
 * day.
 */
import { fakeTime } from '../store/actions/testing';
import { ageOf, birthDateBounds, birthDayOf, birthMomentOf } from './age';

afterEach(() => jest.useRealTimers());

test.each([
  ['2026-12-30T12:00', [12, 76]],
  ['2026-12-31T12:00', [13, 76]],
])('the bounds of the birth date on %s are the ages %j', (now, ages) => {
  fakeTime(new Date(now));
  const { min, max } = birthDateBounds();
  expect([ageOf(max), ageOf(min)]).toEqual(ages);
});

// East of UTC the text of local midnight names the day before, 1996-01-04, so the day must be read
// in local time.
test.each([
  ['1996-01-05', '1996-01-05'],
  [birthMomentOf('1996-01-05'), '1996-01-05'],
  [new Date(1996, 0, 5).toISOString(), '1996-01-05'],
  ['T12:00:00.000Z', undefined],
  ['soon', undefined],
  ['', undefined],
  [null, undefined],
])('a birth date stored as %j is %s', (stored, day) => {
  expect(birthDayOf(stored)).toBe(day);
});
