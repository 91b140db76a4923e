import type { DayRangeTexts } from '../api/records';
import { translate } from '../i18n';
import { type DateInput, date } from '../platform/dates';

/** The periods of the progress screens. These values are stored and sent to the metrics service. */
export const PERIODIC_TABLE = {
  DAILY: 'daily',
  WEEKLY: 'weekly',
  MONTHLY: 'monthly',
  MONTHLY_3: 'monthly3',
  MONTHLY_6: 'monthly6',
  YEARLY: 'yearly',
} as const;

export type Period = (typeof PERIODIC_TABLE)[keyof typeof PERIODIC_TABLE];

/** How many days ago a period began. A week is today and the six days before, with one bar each. */
const BEGAN: Partial<Record<Period, number>> = { weekly: 6, monthly: 30, monthly3: 90, monthly6: 180 };

export const PERIODIC_TEXT = (): Partial<Record<Period, { current: string; previous: string }>> => ({
  daily: { current: translate('table.daily.currentDay'), previous: translate('table.daily.previousDay') },
  weekly: { current: translate('table.daily.currentWeek'), previous: translate('table.daily.previousWeek') },
  monthly: {
    current: translate('table.daily.currentMonth'),
    previous: translate('table.daily.previousMonth'),
  },
  yearly: { current: translate('table.daily.currentYear'), previous: translate('table.daily.previousYear') },
});

/** The choices of the period pickers. */
export const TIME_SPANS = (): Partial<Record<Period, string>> => ({
  daily: translate('table.daily.currentDay'),
  weekly: translate('table.daily.sevenDays'),
  monthly: translate('table.daily.thirtyDays'),
  monthly3: translate('table.daily.90Days'),
  monthly6: translate('table.daily.180Days'),
});

/** These follow the word "goal" in a title, and each begins with a blank. */
export const PERIODIC_GOALS_UNITS = (): Partial<Record<Period, string>> => ({
  daily: translate('table.daily.daily'),
  weekly: translate('table.daily.week'),
  monthly: translate('table.daily.month'),
});

/** All of today for `DAILY`, else the last days up to now. */
export function dateRangeOf(period: string) {
  const now = date();
  if (period === PERIODIC_TABLE.DAILY) return { from: now.startOf('day'), to: now.endOf('day') };
  const days = BEGAN[period as Period];
  if (!days) throw new Error('period has to be one of PERIODIC_TABLE[DAILY | WEEKLY | MONTHLY]');
  return { from: now.subtract(days, 'day'), to: now };
}

const dayOfYear = (day: ReturnType<typeof date>): number =>
  (Date.UTC(day.year(), day.month(), day.date()) - Date.UTC(day.year(), 0, 0)) / 86_400_000;

/** A range of days as the metrics service expects it: each day by its number in the year, from 1. */
export function dayNumbers(from: DateInput, to: DateInput): DayRangeTexts {
  const [first, last] = [date(from), date(to)];
  return {
    fromDayNumber: dayOfYear(first),
    toDayNumber: dayOfYear(last),
    fromYear: first.format('YYYY'),
    toYear: last.format('YYYY'),
  };
}

export function getPeriodData(period: string): DayRangeTexts {
  const { from, to } = dateRangeOf(period);
  return dayNumbers(from, to);
}
