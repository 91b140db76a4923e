import type { SetLogs, SetRecord } from '../api/records';
import { date } from '../platform/dates';
import { beginningOf, dayPrefixIn, loggedOn, signatureOf } from './setSignature';

/** A marked set hasn't been sent yet and can be corrected. The mark is the field `new`, whatever its value. */
export const isMarked = (set: SetRecord): boolean => 'new' in set;

const mark = (set: SetRecord): SetRecord => ({ ...set, new: true });
export const withoutMark = ({ new: _mark, ...set }: SetRecord): SetRecord => set;

export const has = (list: SetRecord[] = [], { signature }: SetRecord): boolean =>
  list.some((set) => set.signature === signature);

/** Whether the list has this set with all its values, marked or not. */
export function holds(list: SetRecord[] = [], set: SetRecord): boolean {
  const textOf = (one: SetRecord) => JSON.stringify(withoutMark(one));
  return list.some((one) => textOf(one) === textOf(set));
}

/** The wanted sets of each exercise. Exercises without any are left out. */
export function pickSets(logs: SetLogs, isWanted: (set: SetRecord, exercise: string) => boolean): SetLogs {
  const picked: SetLogs = {};
  for (const [exercise, sets] of Object.entries(logs ?? {})) {
    const wanted = Array.isArray(sets) ? sets.filter((set) => isWanted(set, exercise)) : [];
    if (wanted.length) picked[exercise] = wanted;
  }
  return picked;
}

/** Adds sets to the logs, without their marks. They replace sets with the same signature. */
export function mergeSets(logs: SetLogs, added: SetLogs): SetLogs {
  const merged = { ...logs };
  for (const [exercise, sets] of Object.entries(added)) {
    const others = (logs[exercise] ?? []).filter((set) => !has(sets, set));
    merged[exercise] = [...others, ...sets.map(withoutMark)];
  }
  return merged;
}

/** The sets of the last workout day, with those that a wrong clock has dated into the future. */
export function latestOf(sets: SetRecord[]): SetRecord[] {
  const today = date().format('YYYY-MM-DD');
  const days = sets.map(loggedOn).filter((day) => day <= today);
  const last = days.sort().at(-1) ?? '';
  return sets.filter((set) => loggedOn(set) >= last);
}

/** Renames the sets, so that their numbers follow those of `others` from the same day. */
export const numberAfter = (others: SetRecord[], sets: SetRecord[]): SetRecord[] =>
  sets.map((set, place) => {
    const beginning = beginningOf(set);
    const ofDay = others.filter((other) => beginningOf(other) === beginning);
    const last = Math.max(0, ...ofDay.map(({ set_number }) => Number(set_number) || 0));
    const set_number = last + 1 + place;
    return { ...set, signature: signatureOf(beginning, set_number), set_number };
  });

/**
 * An exercise's list with the unsent sets of its program day, marked. An empty list gets those of the latest day.
 * Program days are never mixed in one list.
 */
export function withUnsent(stored: SetRecord[] = [], unsent: SetRecord[] = []): SetRecord[] {
  const day = (stored.length ? stored : unsent).slice(-1).map(dayPrefixIn);
  const due = unsent.filter((set) => day.includes(dayPrefixIn(set))).map(mark);
  return [
    ...stored.map((set) => due.find(({ signature }) => signature === set.signature) ?? set),
    ...due.filter((set) => !has(stored, set)),
  ];
}
