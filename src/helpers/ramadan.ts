/*
 * Compares the current date with the start date from the start-up properties, which is asked for
 * anew at each call.
 */
import { date } from '../platform/dates';
import { getStartUpProperty } from '../store/state/config';

/** Counts a started day as a whole one; 0 without a date. */
export function getRemainDaysToRamadan(): number {
  const start = getStartUpProperty('ramadanStartDate');
  return start ? Math.max(0, Math.ceil(date(start).diff(date(), 'day', true))) : 0;
}

/**
 * Also true without a date, since the remaining days are 0 then.
 */
export const cantJoinRamadanChallenge = (): boolean => getRemainDaysToRamadan() <= 0;

export function doesRamadanStart(): boolean {
  const start = getStartUpProperty('ramadanStartDate');
  // The start day itself counts: midnight today isn't before a start at midnight.
  return start ? !date().startOf('day').isBefore(date(start)) : false;
}
