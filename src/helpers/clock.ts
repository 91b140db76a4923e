import { getMinsAndSecs } from '../store/state/runningWorkout';

export { getMinsAndSecs };

const twoDigits = (value: number): number | string => (value < 10 ? `0${value}` : value);

/** Both parts with two digits, as clocks show them. */
export function formatTimeToMinsAndSecs(seconds = 0) {
  const { mins, secs } = getMinsAndSecs(seconds);
  return { mins: twoDigits(mins), secs: twoDigits(secs) };
}

/** "13:05" as "01:05 م". */
export function format24HourToArabic(time: string): string {
  const [hours, minutes] = time.split(':');
  const hour = Number.parseInt(hours, 10);
  return `${twoDigits(hour % 12 || 12)}:${minutes} ${hour >= 12 ? 'م' : 'ص'}`;
}
