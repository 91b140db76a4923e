import { shownDate } from '../../../helpers/shownDate';

/** The service names a chart's days in English, "Jan 5", without their year. */
const DAY = /^([A-Z][a-z]{2}) (\d{1,2})$/;
const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];
/** A leap year, so that "Feb 29" works too. */
const LEAP_YEAR = 2024;

/** A chart's label in the app's language; short if there are many. */
export function chartDay(label: string, isShort: boolean): string {
  const [, month, day] = DAY.exec(label) ?? [];
  // Phones can't parse a text like "Jan 5".
  const date = new Date(LEAP_YEAR, MONTHS.indexOf(month), Number(day));
  return day ? shownDate(date, isShort ? 'D/M' : 'D MMM') : label;
}
