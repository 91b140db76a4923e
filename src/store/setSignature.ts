import type { SetRecord } from '../api/records';
import { date } from '../platform/dates';
import { getDefaultSub } from './state/program';
import { getUser } from './state/user';

/** An exercise and its place in the program. */
export interface WorkoutData {
  workoutID: number;
  sectionID?: number | string;
  week?: number | string;
  day?: number | string;
}

type Signed = Pick<SetRecord, 'signature'>;

/**
 * The service knows a set by its signature, such as "200-1200-1-4-73-32-2603011": user, membership, week, day, exercise,
 * section, and the date followed by the set's number. This builds the part before the date.
 */
export function dayPrefixOf({ workoutID, sectionID, week, day }: WorkoutData): string {
  const parts = [getUser().id, getDefaultSub().id, week, day, workoutID, sectionID];
  return parts.map((part) => `${part ?? ''}-`).join('');
}

/** The beginning of the signatures of sets that are logged now: all but the number. */
export const beginningToday = (workout: WorkoutData): string =>
  `${dayPrefixOf(workout)}${date().format('YYMMDD')}`;

export const signatureOf = (beginning: string, number: number): string => `${beginning}${number}`;

/** The part of a set's signature before the date. */
export const dayPrefixIn = ({ signature }: Signed): string =>
  String(signature).slice(0, String(signature).lastIndexOf('-') + 1);

/** A set's signature without the number, which follows the six digits of the date. */
export const beginningOf = (set: Signed): string =>
  String(set.signature).slice(0, dayPrefixIn(set).length + 6);

/** The day on which the set was logged, such as "2026-03-01". */
export const loggedOn = (set: Signed): string =>
  beginningOf(set)
    .slice(-6)
    .replace(/^(..)(..)(..)$/, '20$1-$2-$3');
