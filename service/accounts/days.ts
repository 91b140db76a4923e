import type { UserInfo } from '../../src/api/records';
import { type DateInput, date, dayOf } from '../../src/platform/dates';

type Zone = Pick<UserInfo, 'time_offset'>;

/** The user's local day, now or at a moment. Until the app has reported its time zone, this machine's counts. */
export const localDay = ({ time_offset: offset }: Zone, at?: DateInput): string =>
  offset === undefined ? dayOf(at) : date(at).utc().subtract(offset, 'minute').format('YYYY-MM-DD');

/** The moment at which an hour of a local day begins for the user. */
export const momentOf = ({ time_offset: offset }: Zone, day: string, hour = 0): string =>
  (offset === undefined
    ? date(day).hour(hour)
    : date(`${day}T00:00Z`).add(hour * 60 + offset, 'minute')
  ).toISOString();

export const addDays = (day: string, count: number): string => dayOf(date(day).add(count, 'day'));
