/*
 * Checks the date ranges of the progress screens, the rounding of metrics and the repeating of
 * tasks. Timers and clock are faked for each test, so `at` can choose the current time and the
 * repeated task needs no real waiting.
 */
import { resetStore } from '../store/testing';
import { roundIfNeeded, roundNumber } from './numbers';
import { dateRangeOf, getPeriodData, PERIODIC_TABLE, TIME_SPANS } from './periods';
import { runForever } from './runForever';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const at = (time: string) => jest.setSystemTime(new Date(time));
const FORMAT = 'YYYY-MM-DD HH:mm:ss.SSS';

describe('periods', () => {
  it('covers the whole of today, or the last days up to now', () => {
    at('2026-03-10T15:00:00');
    const today = dateRangeOf('daily');
    expect([today.from.format(FORMAT), today.to.format(FORMAT)]).toEqual([
      '2026-03-10 00:00:00.000',
      '2026-03-10 23:59:59.999',
    ]);
    // Six days back, with the time of day kept.
    expect(dateRangeOf('weekly').from.format(FORMAT)).toBe('2026-03-04 15:00:00.000');
    // "yearly" is in `PERIODIC_TABLE` but has no number of days, so it fails like an unknown
    // period.
    for (const unknown of ['yearly', 'ever'])
      expect(() => getPeriodData(unknown)).toThrow('period has to be one of PERIODIC_TABLE');
  });

  it('counts each day in its own year', () => {
    at('2026-01-10T12:00:00');
    // Thirty days before 10 January is 11 December, day 334 + 11 = 345. The first number may thus
    // exceed the last, and the years are needed to order them.
    expect(getPeriodData(PERIODIC_TABLE.MONTHLY)).toEqual({
      fromDayNumber: 345,
      fromYear: '2025',
      toDayNumber: 10,
      toYear: '2026',
    });
    at('2026-01-01T00:01:00');
    // Day numbers come from the calendar date alone, so a range ending at 23:59:59.999 still gives
    // a whole number.
    expect(getPeriodData('daily')).toMatchObject({ fromDayNumber: 1, toDayNumber: 1 });
  });

  it('has a label for every span that can be chosen', () => {
    resetStore();
    const { YEARLY, ...others } = PERIODIC_TABLE;
    for (const period of Object.values(others)) expect(TIME_SPANS()[period]).toBeTruthy();
    expect(TIME_SPANS()[YEARLY]).toBeUndefined();
  });
});

it('rounds what is sent by its decimal text, and shows what there is', () => {
  // Very small and very large numbers are written with an exponent, which has to be added to the
  // shift: 1e-7 becomes 1e-5 and rounds to 0.
  expect([roundNumber(1.005, 2), roundNumber(-2.5, 0), roundNumber(1e-7, 2), roundNumber(1.5e21, 1)]).toEqual(
    [1.01, -2, 0, 1.5e21],
  );
  // Passed to `map` directly, the function would take the index as `decimals`.
  expect([undefined, null, 72, 72.46, 72.04, 0.25, '70.5 kg'].map((value) => roundIfNeeded(value))).toEqual([
    '0',
    '0',
    '72',
    '72.46',
    '72.04',
    '0.25',
    '70.5',
  ]);
});

it('repeats a task after each end of it, until it fails or has to stop', async () => {
  const failing = jest.fn(async () => {
    // The running call is already counted, so the third one fails and ends the repetition.
    if (failing.mock.calls.length === 3) throw new Error('no more');
  });
  const once = jest.fn(async () => undefined);
  runForever(failing, 1000);
  // The condition doesn't prevent the first run, only the next.
  runForever(once, 1000, () => false);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(failing).toHaveBeenCalledTimes(3);
  expect(once).toHaveBeenCalledTimes(1);
});
