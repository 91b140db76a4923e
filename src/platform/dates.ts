import dayjs, { type ConfigType, type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import isoWeek from 'dayjs/plugin/isoWeek';
import utc from 'dayjs/plugin/utc';

dayjs.extend(customParseFormat);
dayjs.extend(isoWeek);
dayjs.extend(utc);

export type DateInput = ConfigType;

/** Local time, for whatever is sent, stored or compared: it is formatted with Latin digits in every language. */
export const date = (value?: DateInput): Dayjs => dayjs(value).locale('en');

export const dayOf = (value?: DateInput): string => date(value).format('YYYY-MM-DD');

/**
 * When the next local day begins. `endOf('day')` would be an hour early on the night on which Egypt's summer time ends:
 * then the hour before midnight comes twice.
 */
export const nextMidnight = (value?: DateInput): Dayjs => date(value).add(1, 'day').startOf('day');

/** Weeks begin on Saturday: 1 is Saturday, 7 is Friday. */
export const weekDayOf = (value?: DateInput): number => ((date(value).day() + 1) % 7) + 1;

export function saturdayOf(value?: DateInput): Dayjs {
  const day = date(value);
  return day.subtract(weekDayOf(day) - 1, 'day');
}

/** Whole calendar days from one local day to another; negative when `to` lies before `from`. */
export const daysBetween = (from: DateInput, to: DateInput): number =>
  // From noon to noon, so that a change of summer time doesn't cost a day.
  Math.round(date(to).startOf('day').hour(12).diff(date(from).startOf('day').hour(12), 'day', true));

/** Reads the server's "DD-MM-YYYY HH:mm:ss" in UTC. Returns milliseconds since 1970, or NaN. */
export function readServerTime(text: string): number {
  const parts = /^(\d{1,2})-(\d{1,2})-(\d{4}) (\d{1,2}):(\d{1,2}):(\d{1,2})$/.exec(text.trim());
  if (!parts) return Number.NaN;
  const [day, month, year, hour, minute, second] = parts.slice(1).map(Number);
  return Date.UTC(year, month - 1, day, hour, minute, second);
}
