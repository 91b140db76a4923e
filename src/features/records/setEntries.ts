import type { SetRecord } from '../../api/records';
import { date } from '../../platform/dates';
import { randomId } from '../../platform/ids';
import { beginningOf, has, isMarked } from '../../store/setLists';
import { lastSetNumber } from '../../store/setNumbers';
import { State } from '../../store/state';
import {
  isDuration,
  type RecordUnit,
  splitSeconds,
  WEIGHT_RECORD_TYPES,
  WORKOUT_RECORD_UNITS,
} from './recordUnits';

/** What the fields of one set hold; which of them there are follows from the exercise's type. */
export interface SetValue {
  /** Repetitions, whatever the name says. */
  sets?: string | number;
  weightValue?: string | number | null;
  unit?: RecordUnit;
  mins?: string | number;
  secs?: string | number;
  isFinished?: boolean;
}

/** A row of the form. Its number is its place in the list. */
export interface SetEntry {
  id: string;
  setNumber?: number;
  /** The row's editor reports into it. */
  value?: SetValue;
}

/** The exercise and its place in the program. */
export interface WorkoutData {
  workoutID: number;
  sectionID?: number | string;
  week?: number | string;
  day?: number | string;
}

/** How the signatures of an exercise's sets begin on one program day, whatever the date. */
export function dayPrefixOf({ workoutID, sectionID, week, day }: WorkoutData): string {
  const parts = [State.getUser().id, State.getDefaultSub().id, week, day, workoutID, sectionID];
  return parts.map((part) => `${part ?? ''}-`).join('');
}

/** Whether the list was logged on the program day that the prefix names. */
export const isLoggedOn = (prefix: string, sets: SetRecord[]): boolean =>
  String(sets.at(-1)?.signature ?? '').startsWith(prefix);

function formValueOf({ set_count, set_weight }: SetRecord, type?: string): SetValue {
  if (isDuration(type)) return splitSeconds(set_count);
  if (type === WEIGHT_RECORD_TYPES.weight)
    return { sets: set_count, weightValue: set_weight, unit: WORKOUT_RECORD_UNITS().KG };
  return { sets: set_count };
}

/** The form for an exercise: the sets that the service doesn't have yet, or one blank row. */
export function formatWeights(stored: SetRecord[], type?: string): SetEntry[] {
  const unsent = stored.filter(isMarked);
  if (!unsent.length) return [{ id: randomId() }];
  return unsent.map((set) => ({
    id: `${set.signature}${set.set_number}`,
    setNumber: set.set_number,
    value: formValueOf(set, type),
  }));
}

const countOf = ({ sets, mins, secs }: SetValue, type?: string): SetRecord['set_count'] =>
  isDuration(type) ? Math.max(0, Number(mins ?? 0)) * 60 + Number(secs ?? 0) : sets;

const todaysPrefixOf = (workout: WorkoutData): string => `${dayPrefixOf(workout)}${date().format('YYMMDD')}`;

/** Of the sets that fill the form, those of this program day: saving corrects them. */
export const unsentOfDay = (stored: SetRecord[], workout: WorkoutData): SetRecord[] =>
  stored.filter((set) => isMarked(set) && isLoggedOn(dayPrefixOf(workout), [set]));

/**
 * What was logged in this workout and is not in the form. Most people log each set when it is done: the next ones
 * join these, or each would take the place of the one before.
 */
export function loggedEarlier(
  stored: SetRecord[],
  corrected: SetRecord[],
  workout: WorkoutData,
): SetRecord[] {
  const days = [todaysPrefixOf(workout), ...corrected.map(beginningOf)];
  return stored.filter((set) => !has(corrected, set) && days.some((day) => isLoggedOn(day, [set])));
}

/** What tells a set from all others. */
type SetName = Required<Pick<SetRecord, 'signature' | 'set_number'>>;

/**
 * The names of the form's rows. Corrected sets keep theirs, since the service may have them though its answer was
 * lost; the others count on from the last set of today.
 */
export function nameRows(
  rows: number,
  corrected: SetRecord[],
  earlier: SetRecord[],
  workout: WorkoutData,
): SetName[] {
  const own = corrected.map(({ signature, set_number }) => ({ signature, set_number: Number(set_number) }));
  const today = todaysPrefixOf(workout);
  const taken = [...own, ...earlier].map(({ set_number }) => Number(set_number) || 0);
  const last = Math.max(lastSetNumber(today), ...taken);
  return Array.from({ length: rows }, (_, place) => {
    const set_number = last + 1 + place - own.length;
    return own[place] ?? { signature: `${today}${set_number}`, set_number };
  });
}

/** The form as it is stored and sent. */
export const formatSets = (
  entries: SetEntry[],
  type: string | undefined,
  workout: WorkoutData,
  names = nameRows(entries.length, [], [], workout),
): SetRecord[] =>
  entries.map(({ value = {} }, place) => ({
    ...names[place],
    set_type: type,
    set_count: countOf(value, type),
    set_weight: type === WEIGHT_RECORD_TYPES.weight && value.weightValue ? String(value.weightValue) : null,
    element_id: workout.workoutID,
    new: true,
  }));

export const byNumber = (one: SetRecord, other: SetRecord): number =>
  Number(one.set_number) - Number(other.set_number);
