import { translate } from '../i18n/translate';
import { getMinsAndSecs } from '../store/state/runningWorkout';

export { getMinsAndSecs };

const twoDigits = (value: number): number | string => (value < 10 ? `0${value}` : value);

/** Both parts with two digits, as clocks show them. */
export function formatTimeToMinsAndSecs(seconds = 0) {
  const { mins, secs } = getMinsAndSecs(seconds);
  return { mins: twoDigits(mins), secs: twoDigits(secs) };
}

/** "13:05" as "01:05 PM", with the letter for the half of the day in Arabic. */
export function format24HourToArabic(time: string): string {
  const [hours, minutes] = time.split(':');
  const hour = Number.parseInt(hours, 10);
  return `${twoDigits(hour % 12 || 12)}:${minutes} ${translate(hour >= 12 ? 'time.pm' : 'time.am')}`;
}
