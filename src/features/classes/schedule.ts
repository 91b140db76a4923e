import type { LiveClass } from '../../api/records';
import { date, dayOf, weekDayOf } from '../../platform/dates';
import { dayNumberOf } from '../../store/state/entries';

/** A class with its place in the calendar. */
export interface PlannedClass extends LiveClass {
  date: string;
  /** Day of the week for its tab: 1 is Saturday. */
  weekDay?: number;
}

const WEEK = 7;

/**
 * The first day of the service's schedule is today. The first class gets the tab of today, even if it is on a later
 * day.
 */
export function planClasses(classes: readonly LiveClass[]): PlannedClass[] {
  const placeOf = ({ week = 1, day = 1 }: LiveClass) => dayNumberOf({ week, day }) - 1;
  const ordered = [...classes].sort((one, other) => placeOf(one) - placeOf(other));
  const firstDay = ordered[0]?.day ?? 1;
  return ordered.map((item) => {
    const later = (item.day ?? 1) - firstDay;
    return {
      ...item,
      date: dayOf(date().add(placeOf(item), 'day')),
      weekDay: later < 0 ? undefined : ((weekDayOf() - 1 + later) % WEEK) + 1,
    };
  });
}

export interface RemainingTime {
  _days: number;
  _hours: number;
  _minutes: number;
  _seconds: number;
}

const secondsUntil = (moment: ReturnType<typeof date>): number => Math.trunc(moment.diff(date()) / 1000);

export const startOf = ({ date: day, time }: LiveClass) => date(`${day}T${time}`);

/** A class can be joined until midnight, the first one also on the following days without a class. */
const endOf = ({ date: day, extra_days = 0 }: LiveClass) =>
  date(day)
    .startOf('day')
    .add(1 + extra_days, 'day');

export const isOver = (item: LiveClass): boolean => secondsUntil(endOf(item)) <= 0;

export const calculateClassesStatus = (item: LiveClass): 'waiting' | 'live' =>
  secondsUntil(startOf(item)) > 0 ? 'waiting' : 'live';

/** The time until the class starts. Once it has started, the time until it can no longer be joined. */
export function getRemainAirTime(item: LiveClass): RemainingTime {
  const toStart = secondsUntil(startOf(item));
  const left = toStart > 0 ? toStart : Math.max(secondsUntil(endOf(item)), 0);
  return {
    _days: Math.floor(left / 86400),
    _hours: Math.floor(left / 3600) % 24,
    _minutes: Math.floor(left / 60) % 60,
    _seconds: left % 60,
  };
}

/** A class offered all day has one id per day, "12#class-day-3". The service only knows the part before "#". */
export const serverId = ({ id }: LiveClass): string => String(id).split('#')[0];
