import { type DateInput, date, dayOf } from '../platform/dates';

const YOUNGEST = 12;
const OLDEST = 75;

export const ageOf = (birthDate: DateInput): number => date().diff(birthDate, 'year');

/** The earliest and the latest birth date that the app accepts, by whole years. */
export function birthDateBounds() {
  const year = date().year();
  return { min: new Date(year - OLDEST - 1, 0, 1), max: new Date(year - YOUNGEST - 1, 11, 31) };
}

/**
 * The birth date with which a picker starts. Undefined if there is none, or if it is outside the accepted range: then
 * the picker's position isn't an answer until the user moves it.
 */
export function knownBirthDate(day?: string): Date | undefined {
  const { min, max } = birthDateBounds();
  const born = day ? date(day).toDate() : undefined;
  return born && born >= min && born <= max ? born : undefined;
}

const NOON = 'T12:00:00.000Z';

/** A birth date as it is sent to the service: noon of that day in UTC. */
export const birthMomentOf = (day: string): string => day + NOON;

/**
 * The day of a stored birth date, as "YYYY-MM-DD"; undefined if it is invalid. A time that isn't from `birthMomentOf`
 * stands for its local day.
 */
export function birthDayOf(stored: unknown): string | undefined {
  if (typeof stored === 'string' && stored.endsWith(NOON)) return birthDayOf(stored.slice(0, -NOON.length));
  const day = typeof stored === 'string' && stored ? date(stored) : undefined;
  return day?.isValid() ? dayOf(day) : undefined;
}
