import { type DateInput, date, dayOf } from '../platform/dates';

const YOUNGEST = 12;
const OLDEST = 75;

/** The whole years from a birth date until now. */
export const ageOf = (birthDate: DateInput): number => date().diff(birthDate, 'year');

/** The birth dates that the app takes: whole years, as far as its users' ages reach. */
export function birthDateBounds() {
  const year = date().year();
  return { min: new Date(year - OLDEST - 1, 0, 1), max: new Date(year - YOUNGEST - 1, 11, 31) };
}

/** The local day of a stored birth date, which may be a day or a moment; undefined for what is neither. */
export function birthDayOf(stored: unknown): string | undefined {
  const day = typeof stored === 'string' && stored ? date(stored) : undefined;
  return day?.isValid() ? dayOf(day) : undefined;
}

/** The moment that stands for a birth date on its way to the service: noon is the same day in most places. */
export const birthMomentOf = (day: string): string => date(day).hour(12).toISOString();
