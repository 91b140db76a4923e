import dayjs from 'dayjs';
import arabic from 'dayjs/locale/ar-sa';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';
import { getIndianNumber } from '../i18n/digits';
import { type DateInput, date } from '../platform/dates';
import { direction } from '../platform/direction';

dayjs.extend(advancedFormat);
dayjs.extend(relativeTime);

const ARABIC_COMMA = '\u060c';
/** Keeps the day of "5/3" on the right. */
const ARABIC_SLASH = '\u200f/';

/** A date for display, such as "5th March, 2026"; "" if it is missing or invalid. */
export function shownDate(value: DateInput, pattern = 'Do MMMM, YYYY'): string {
  const day = date(value ?? Number.NaN);
  if (!day.isValid()) return '';
  return direction.isRightToLeft()
    ? getIndianNumber(
        day.locale(arabic).format(pattern).replace(',', ARABIC_COMMA).replaceAll('/', ARABIC_SLASH),
      )
    : day.format(pattern);
}

/** How long ago a moment was, in words: "2 days ago". */
export function timeSince(value: DateInput): string {
  const moment = date(value ?? Number.NaN);
  if (!moment.isValid()) return '';
  return direction.isRightToLeft() ? getIndianNumber(moment.locale(arabic).fromNow()) : moment.fromNow();
}
