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

/**
 * The birth date that a picker starts with. Undefined where none is known, or one that no user has: its wheels must
 * stand somewhere, but that is no answer until they are touched.
 */
export function knownBirthDate(day?: string): Date | undefined {
  const { min, max } = birthDateBounds();
  const born = day ? date(day).toDate() : undefined;
  return born && born >= min && born <= max ? born : undefined;
}

const NOON = 'T12:00:00.000Z';

/** The moment that stands for a birth date on its way to the service: the day's noon in Greenwich. */
export const birthMomentOf = (day: string): string => day + NOON;

/**
 * The day of a stored birth date, undefined for what is none. Other moments than our own stand for the local day that
 * they fall on.
 */
export function birthDayOf(stored: unknown): string | undefined {
  if (typeof stored === 'string' && stored.endsWith(NOON)) return birthDayOf(stored.slice(0, -NOON.length));
  const day = typeof stored === 'string' && stored ? date(stored) : undefined;
  return day?.isValid() ? dayOf(day) : undefined;
}
