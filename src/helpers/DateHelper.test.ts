/*
 * Checks the wording, parts and day counts of time spans, then the countdown to a seasonal
 * challenge. Spans are added to one fixed moment, so those results don't depend on the clock. The
 * challenge reads both the clock and the store, so its dated cases set these first.
 */
import { translate } from '../i18n';
import { resetStore } from '../store/testing';
import { DateHelper } from './DateHelper';
import { cantJoinRamadanChallenge, doesRamadanStart, getRemainDaysToRamadan } from './ramadan';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const start = Date.UTC(2026, 0, 5, 12);

// Arabic has different words for one and for several.
beforeEach(() => void resetStore({ appState: { selectedLanguage: 2 } }));

// Months are counted from whole days at 30.436875 each: 30 days give 0 months and stay days, 31
// give 1, and 730 give 23, which is still one year.
test.each([
  [45_000, 'دلوقتي'],
  [-DAY, 'دلوقتي'],
  [MINUTE, 'دقيقة واحدة'],
  [5 * HOUR, '٥ ساعات'],
  [30 * DAY, '٣٠ يوم'],
  [31 * DAY, 'شهر واحد'],
  [730 * DAY, 'سنة واحدة'],
  [800 * DAY, 'سنتين'],
  [12 * 366 * DAY, '١٢ سنة'],
])('%d ms ago reads "%s"', (span, text) =>
  expect(DateHelper.getDuration(new Date(start), start + span)).toBe(text),
);

test('the parts of a span, backwards too', () => {
  const parts = (span: number) => DateHelper.getDateTimeDiffSegments(start, start + span);
  const none = { years: 0, months: 0, days: 0, hours: 0, minutes: 0, seconds: 0 };
  expect(parts(400 * DAY)).toEqual({ ...none, years: 1, months: 1, days: 400 });
  expect(parts(36 * HOUR + 61_000)).toEqual({ ...none, days: 1, hours: 12, minutes: 1, seconds: 1 });
  // Days round down while hours round towards zero, so half a day backwards is both -1 day and -12
  // hours.
  expect(parts(-12 * HOUR)).toEqual({ ...none, hours: -12, days: -1 });
  expect(DateHelper.getAllDurationAsSeconds(start + 1500, start)).toBe(-1.5);
});

test('calendar days don’t mind the time of day, nor a date stored as text', () => {
  const late = new Date(2026, 2, 5, 23, 59);
  const early = new Date(2026, 2, 6, 0, 1);
  // Two minutes apart, but across midnight.
  expect(DateHelper.dateDiffInDays(late, early)).toBe(1);
  expect(DateHelper.dateDiffInDays(early.toISOString(), late)).toBe(-1);
});

test('labels exist for the units only', () => {
  expect(DateHelper.getDateLabel('weeks')).toBe(` ${translate('Date.Weeks')}`);
  // Every object inherits `toString`, so a plain lookup would find something.
  expect(DateHelper.getDateLabel('toString')).toBeUndefined();
});

describe('the seasonal challenge', () => {
  afterEach(() => jest.useRealTimers());

  test.each([
    ['more than a day before', new Date(2026, 1, 16, 15), 2, false],
    ['the evening before', new Date(2026, 1, 17, 23), 1, false],
    ['on the first day', new Date(2026, 1, 18, 0, 1), 0, true],
    ['later', new Date(2026, 2, 1), 0, true],
  ])('%s', (_, now, days, hasStarted) => {
    jest.useFakeTimers({ now });
    resetStore({ appState: { startupdata: { ramadanStartDate: '2026-02-18' } } });
    expect(getRemainDaysToRamadan()).toBe(days);
    expect([cantJoinRamadanChallenge(), doesRamadanStart()]).toEqual([hasStarted, hasStarted]);
  });

  // 0 days alone doesn't mean that the challenge has begun: here it can't be joined, yet it hasn't
  // started.
  test('without a date there is none', () => {
    expect([getRemainDaysToRamadan(), cantJoinRamadanChallenge(), doesRamadanStart()]).toEqual([
      0,
      true,
      false,
    ]);
  });
});
