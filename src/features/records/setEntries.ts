import type { SetRecord } from '../../api/records';
import { randomId } from '../../platform/ids';
import { has, isMarked } from '../../store/setLists';
import { lastSetNumber } from '../../store/setNumbers';
import {
  beginningOf,
  beginningToday,
  dayPrefixIn,
  dayPrefixOf,
  signatureOf,
  type WorkoutData,
} from '../../store/setSignature';
import {
  isDuration,
  type RecordUnit,
  splitSeconds,
  WEIGHT_RECORD_TYPES,
  WORKOUT_RECORD_UNITS,
} from './recordUnits';

/** The values in the fields of one set. Which of them exist depends on the exercise's type. */
export interface SetValue {
  /** Repetitions, whatever the name says. */
  sets?: string | number;
  weightValue?: string | number | null;
  unit?: RecordUnit;
  mins?: string | number;
  secs?: string | number;
  isFinished?: boolean;
}

/** A row of the form. The number that is shown comes from `nameRows`. */
export interface SetEntry {
  id: string;
  setNumber?: number;
  /** Written by the row's editor. */
  value?: SetValue;
}

/** Whether the exercise's sets were logged on this program day. The last one decides. */
export const isLoggedOn = (workout: WorkoutData, sets: SetRecord[]): boolean =>
  sets.slice(-1).some((set) => dayPrefixIn(set) === dayPrefixOf(workout));

function formValueOf({ set_count, set_weight }: SetRecord, type?: string): SetValue {
  if (isDuration(type)) return splitSeconds(set_count);
  if (type === WEIGHT_RECORD_TYPES.weight)
    return { sets: set_count, weightValue: set_weight, unit: WORKOUT_RECORD_UNITS().KG };
  return { sets: set_count };
}

/** The rows of the form: the sets that can still be corrected, or one empty row. */
export function formatWeights(unsent: SetRecord[], type?: string): SetEntry[] {
  if (!unsent.length) return [{ id: randomId() }];
  return unsent.map((set) => ({
    id: `${set.signature}${set.set_number}`,
    setNumber: set.set_number,
    value: formValueOf(set, type),
  }));
}

const countOf = ({ sets, mins, secs }: SetValue, type?: string): SetRecord['set_count'] =>
  isDuration(type) ? Math.max(0, Number(mins ?? 0)) * 60 + Number(secs ?? 0) : sets;

/**
 * The unsent sets of this program day. They are in the form, so saving corrects them. A quick workout has no program day
 * and can be repeated at any time: only its sets of today count.
 */
export function unsentOfDay(stored: SetRecord[], workout: WorkoutData): SetRecord[] {
  const isDue = (set: SetRecord) =>
    workout.day ? isLoggedOn(workout, [set]) : beginningOf(set) === beginningToday(workout);
  return stored.filter((set) => isMarked(set) && isDue(set));
}

/**
 * Sets of this workout that aren't in the form. Most users log each set right after it: saving must add to the earlier
 * ones, not replace them.
 */
export function loggedEarlier(
  stored: SetRecord[],
  corrected: SetRecord[],
  workout: WorkoutData,
): SetRecord[] {
  const days = [beginningToday(workout), ...corrected.map(beginningOf)];
  return stored.filter((set) => !has(corrected, set) && days.includes(beginningOf(set)));
}

/** Identifies a set. */
type SetName = Required<Pick<SetRecord, 'signature' | 'set_number'>>;

/**
 * Identifies the rows of the form. Corrected sets keep their signature, since the service may already have them
 * although its answer was lost. The others are numbered on from the last set of today.
 */
export function nameRows(
  rows: number,
  corrected: SetRecord[],
  earlier: SetRecord[],
  workout: WorkoutData,
): SetName[] {
  const own = corrected.map(({ signature, set_number }) => ({ signature, set_number: Number(set_number) }));
  const today = beginningToday(workout);
  const taken = [...own, ...earlier].map(({ set_number }) => Number(set_number) || 0);
  const last = Math.max(lastSetNumber(today), ...taken);
  return Array.from({ length: rows }, (_, place) => {
    const set_number = last + 1 + place - own.length;
    return own[place] ?? { signature: signatureOf(today, set_number), set_number };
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
