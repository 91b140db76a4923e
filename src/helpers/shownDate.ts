import dayjs from 'dayjs';
import arabic from 'dayjs/locale/ar-sa';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import { type DateInput, date } from '../platform/dates';
import { direction } from '../platform/direction';

dayjs.extend(advancedFormat);

const ARABIC_COMMA = '\u060c';

/** A day as its reader writes it, "5th March, 2026"; nothing where there is none. */
export function shownDate(value: DateInput, pattern = 'Do MMMM, YYYY'): string {
  const day = date(value ?? Number.NaN);
  if (!day.isValid()) return '';
  return direction.isRightToLeft()
    ? day.locale(arabic).format(pattern).replace(',', ARABIC_COMMA)
    : day.format(pattern);
}
