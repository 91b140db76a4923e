import type { SetLogs, SetRecord } from './records';

/**
 * Takes the sets that no upload has taken yet. The mark `new` comes off the given sets themselves, so that no
 * second upload takes them too.
 */
export function filterRecords(logs: SetLogs): SetLogs {
  const taken: SetLogs = {};
  for (const [exercise, sets] of Object.entries(logs ?? {})) {
    const fresh = Array.isArray(sets) ? sets.filter(isMarked) : [];
    if (fresh.length) taken[exercise] = fresh;
  }
  for (const set of Object.values(taken).flat()) delete set.new;
  return taken;
}

/** Copies of the sets, marked as not sent. */
export function revertFilterRecords(taken: SetLogs): SetLogs {
  const reverted: SetLogs = {};
  for (const [exercise, sets] of Object.entries(taken ?? {})) {
    if (sets?.length) reverted[exercise] = sets.map((set) => ({ ...set, new: true }));
  }
  return reverted;
}

/** The mark counts by its presence. */
export const isMarked = (set: SetRecord): boolean => 'new' in set;

/** A stored list in which the given sets are due again: marked where it holds them, else put in front. */
export function withUnsent(stored: SetRecord[] = [], unsent: SetRecord[] = []): SetRecord[] {
  const isIn = (list: SetRecord[], { signature }: SetRecord) =>
    list.some((set) => set.signature === signature);
  return [
    ...unsent.filter((set) => !isIn(stored, set)).map((set) => ({ ...set, new: true })),
    ...stored.map((set) => (isIn(unsent, set) ? { ...set, new: true } : set)),
  ];
}
