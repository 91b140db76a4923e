import { getIndianNumber } from '../i18n/digits';
import { translate } from '../i18n/translate';
import { getMinsAndSecs } from '../store/state/runningWorkout';

export { getMinsAndSecs };

const twoDigits = (value: number): number | string => (value < 10 ? `0${value}` : value);

export function formatTimeToMinsAndSecs(seconds = 0) {
  const { mins, secs } = getMinsAndSecs(seconds);
  return { mins: twoDigits(mins), secs: twoDigits(secs) };
}

const figures = (...parts: number[]): string =>
  getIndianNumber(parts.map((part) => String(part).padStart(2, '0')).join(':'));

/** "05:07" in the reader's digits, however many minutes there are. */
export const minutesText = (seconds: number): string => figures(Math.floor(seconds / 60), seconds % 60);

/** "01:30", and from an hour on "01:00:00". */
export function clockText(seconds: number): string {
  const hours = Math.floor(seconds / 3600);
  return hours ? figures(hours, Math.floor(seconds / 60) % 60, seconds % 60) : minutesText(seconds);
}

/** Converts "13:05" to "01:05 PM", in Arabic with the letter for the half of the day. */
export function format24HourToArabic(time: string): string {
  const [hours, minutes] = time.split(':');
  const hour = Number.parseInt(hours, 10);
  return `${twoDigits(hour % 12 || 12)}:${minutes} ${translate(hour >= 12 ? 'time.pm' : 'time.am')}`;
}
