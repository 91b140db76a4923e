import { shownDate } from '../../../helpers/shownDate';

/** The service names a chart's days in English, "Jan 5", without their year. */
const DAY = /^([A-Z][a-z]{2}) (\d{1,2})$/;
const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];
/** It has every day. */
const LEAP_YEAR = 2024;

/** A chart's label as its reader writes it; many in a row are short. */
export function chartDay(label: string, isShort: boolean): string {
  const [, month, day] = DAY.exec(label) ?? [];
  // Phones don't read such a text as a date.
  const date = new Date(LEAP_YEAR, MONTHS.indexOf(month), Number(day));
  return day ? shownDate(date, isShort ? 'D/M' : 'D MMM') : label;
}
