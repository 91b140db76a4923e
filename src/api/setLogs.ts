import type { SetLogs, SetRecord } from './records';

/** The mark counts by its presence. */
export const isMarked = (set: SetRecord): boolean => 'new' in set;

const mark = (set: SetRecord): SetRecord => ({ ...set, new: true });
const withoutMark = ({ new: _mark, ...set }: SetRecord): SetRecord => set;

export const has = (list: SetRecord[] = [], { signature }: SetRecord): boolean =>
  list.some((set) => set.signature === signature);

/** What is left of the lists; an exercise without sets is left out. */
export function pickSets(logs: SetLogs, isWanted: (set: SetRecord, exercise: string) => boolean): SetLogs {
  const picked: SetLogs = {};
  for (const [exercise, sets] of Object.entries(logs ?? {})) {
    const wanted = Array.isArray(sets) ? sets.filter((set) => isWanted(set, exercise)) : [];
    if (wanted.length) picked[exercise] = wanted;
  }
  return picked;
}

/**
 * Takes the sets that no upload has taken yet. The mark `new` comes off the given sets themselves, so that no
 * second upload takes them too.
 */
export function filterRecords(logs: SetLogs): SetLogs {
  const taken = pickSets(logs, isMarked);
  for (const set of Object.values(taken).flat()) delete set.new;
  return taken;
}

/** Copies of the sets, marked as not sent. */
export function revertFilterRecords(taken: SetLogs): SetLogs {
  const reverted = pickSets(taken, () => true);
  for (const [exercise, sets] of Object.entries(reverted)) reverted[exercise] = sets.map(mark);
  return reverted;
}

/** Both, without marks. Of two sets with the same signature the added one stays. */
export function mergeSets(logs: SetLogs, added: SetLogs): SetLogs {
  const merged = { ...logs };
  for (const [exercise, sets] of Object.entries(added)) {
    const others = (logs[exercise] ?? []).filter((set) => !has(sets, set));
    merged[exercise] = [...others, ...sets.map(withoutMark)];
  }
  return merged;
}

/** Without the sets that the others hold just as they are. */
export function withoutSets(logs: SetLogs, others: SetLogs): SetLogs {
  const textOf = (set: SetRecord) => JSON.stringify(withoutMark(set));
  return pickSets(logs, (set, exercise) => !others[exercise]?.some((other) => textOf(other) === textOf(set)));
}

/** Without the sets that the others know by their signatures. */
export const notIn = (others: SetLogs, logs: SetLogs): SetLogs =>
  pickSets(logs, (set, exercise) => !has(others[exercise], set));

/** The signature without date and number: user, membership, week, day, exercise and section. */
const dayOf = ({ signature }: SetRecord): string =>
  String(signature).slice(0, Math.max(0, String(signature).lastIndexOf('-')));

/** The signature up to its date, whose six digits the number follows. */
export const beginningOf = ({ signature }: SetRecord): string =>
  String(signature).slice(0, String(signature).lastIndexOf('-') + 7);

/** Whether the set belongs to the same program day as the list. */
export const isOfDay = (list: SetRecord[], set: SetRecord): boolean =>
  list.length > 0 && dayOf(list[list.length - 1]) === dayOf(set);

/** Each set in the place of the one with its signature, new ones last. */
const putInto = (stored: SetRecord[], sets: SetRecord[]): SetRecord[] => [
  ...stored.map((set) => sets.find(({ signature }) => signature === set.signature) ?? set),
  ...sets.filter((set) => !has(stored, set)),
];

/** The sets among those that the stored list has besides of the same program day: logged earlier, set by set. */
export const amongEarlier = (stored: SetRecord[] = [], sets: SetRecord[]): SetRecord[] =>
  putInto(
    stored.filter((set) => isOfDay(sets, set)),
    sets,
  );

/**
 * The stored list with the unsent sets due again. It holds one day's sets and is never mixed: unsent sets fill
 * an empty list with the latest day, and else only mark what is there.
 */
export function withUnsent(stored: SetRecord[] = [], unsent: SetRecord[] = []): SetRecord[] {
  if (!stored.length) return unsent.filter((set) => isOfDay(unsent, set)).map(mark);
  return stored.map((set) => (has(unsent, set) ? mark(set) : set));
}

/** The same at a start: the app may have ended before it wrote the list, so the unsent sets are newer. */
export const withNewer = (stored: SetRecord[] = [], unsent: SetRecord[] = []): SetRecord[] =>
  stored.length
    ? putInto(stored, unsent.filter((set) => isOfDay(stored, set)).map(mark))
    : withUnsent(stored, unsent);
