/*
 * Splits the time between two moments into parts and puts it into words. The parts, the wording
 * and the count in seconds rest on one signed difference in milliseconds, negative when the second
 * moment is the earlier one. `getDuration` words only the largest of the parts. Years and months
 * come from an average month, not from the calendar.
 */
import { counted } from '../i18n/counting';
import type { TextKey } from '../i18n/keys';
import { translate } from '../i18n/translate';
import { type DateInput, date, daysBetween } from '../platform/dates';

const SECOND = 1000;
const DAY = 24 * 60 * 60 * SECOND;
/** The average length of a month. */
const DAYS_OF_MONTH = 30.436875;

/**
 * `satisfies` checks the values as text keys yet keeps the exact names, from which `Unit` is made.
 */
const LABELS = {
  years: 'Date.Years',
  months: 'Date.Months',
  weeks: 'Date.Weeks',
  days: 'Date.Days',
  hours: 'Date.Hours',
  mins: 'Date.Minutes',
  year: 'Date.Year',
  month: 'Date.Month',
  week: 'Date.Week',
  day: 'Date.Day',
  hour: 'Date.Hour',
  min: 'Date.Minute',
} satisfies Record<string, TextKey>;

type Unit = keyof typeof LABELS;

const millisecondsBetween = (from: DateInput, to: DateInput): number =>
  date(to).valueOf() - date(from).valueOf();

/** Rounds towards zero; adding 0 turns -0 into 0. */
const whole = (value: number): number => Math.trunc(value) + 0;

/** The parts of the time between two moments. Only `days` isn't a part: it counts all whole days. */
function getDateTimeDiffSegments(from: DateInput, to: DateInput) {
  const span = millisecondsBetween(from, to);
  // 400 days / 30.436875 gives 13 whole months, so 1 year and 1 month below.
  const months = whole(whole(span / DAY) / DAYS_OF_MONTH);
  return {
    years: whole(months / 12),
    months: whole(months % 12),
    days: Math.floor(span / DAY),
    hours: whole((span / (60 * 60 * SECOND)) % 24),
    minutes: whole((span / (60 * SECOND)) % 60),
    seconds: whole((span / SECOND) % 60),
  };
}

function getDateLabel(unit: Unit): string;
function getDateLabel(unit: string): string | undefined;
function getDateLabel(unit: string): string | undefined {
  return Object.hasOwn(LABELS, unit) ? ` ${translate(LABELS[unit as Unit])}` : undefined;
}

/** The time between two moments in its largest unit, such as "2 days". */
function getDuration(from: DateInput, to: DateInput): string {
  const { years, months, days, hours, minutes } = getDateTimeDiffSegments(from, to);
  // The order decides, largest first. `days` is the total, but it is reached only when there is no
  // whole month, so with 30 at most.
  const units = [
    [years, 'year'],
    [months, 'month'],
    [days, 'day'],
    [hours, 'hour'],
    [minutes, 'minute'],
  ] as const;
  // Seconds aren't listed, so 45 seconds find no unit; neither does a span backwards, whose parts
  // are zero or negative.
  const largest = units.find(([count]) => count > 0);
  if (!largest) return translate('Notification.Item.Now');
  const [count, noun] = largest;
  return counted(count, noun);
}

export const DateHelper = {
  getDateTimeDiffSegments,
  getAllDurationAsSeconds: (from: DateInput, to: DateInput): number => millisecondsBetween(from, to) / SECOND,
  getDateLabel,
  getDuration,
  dateDiffInDays: daysBetween,
};
