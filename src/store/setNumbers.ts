import type { SetRecord } from '../api/records';
import { inTurn } from '../platform/inTurn';
import { keyValueStore } from '../platform/keyValueStore';
import { beginningOf } from './setLists';

/**
 * The last number that each exercise has reached on a day. A set whose signature comes again takes the place of the
 * first, so the next set must count on from here, whatever has become of the logs meanwhile.
 */
const KEY = 'setNumbers';

/** By how the signatures of the sets begin, which names user, program day, exercise and date. */
type Numbers = Record<string, number>;
let numbers: Numbers = {};
/** The phone has told what it holds. */
let isRead = false;

/** One step after the other: what is read is what was written last. */
const step = inTurn();

export const lastSetNumber = (beginning: string): number => numbers[beginning] ?? 0;

/** More than are logged in some days: a clock that was wrong for one may come back to the day before. */
const KEPT = 200;

/** Keeps how far a saved list counts. Where sets were taken out, their numbers are free again. */
export function noteSetNumbers(sets: SetRecord[], takenOut: SetRecord[]): void {
  const noted = new Map(Object.entries(numbers));
  for (const set of takenOut) noted.delete(beginningOf(set));
  for (const set of sets) {
    const day = beginningOf(set);
    const last = Math.max(noted.get(day) ?? 0, Number(set.set_number) || 0);
    // The latest stand last.
    noted.delete(day);
    noted.set(day, last);
  }
  numbers = Object.fromEntries([...noted].slice(-KEPT));
  // Without room for it the logs still tell most of it.
  step(async () => {
    if (!isRead) numbers = { ...(await read()), ...numbers };
    await write();
  }).catch(() => undefined);
}

const write = () => keyValueStore.set(KEY, JSON.stringify(numbers));

/** For a user whose account is deleted. */
export const forgetSetNumbers = (userId: string | number): Promise<void> =>
  step(async () => {
    const all = Object.entries({ ...(await read()), ...numbers });
    numbers = Object.fromEntries(all.filter(([day]) => !day.startsWith(`${userId}-`)));
    if (all.length) await write();
  });

async function read(): Promise<Numbers> {
  const text = await keyValueStore.get(KEY);
  isRead = true;
  try {
    return { ...JSON.parse(text ?? '{}') };
  } catch {
    // A spoilt text tells nothing.
    return {};
  }
}

export async function restoreSetNumbers(): Promise<void> {
  numbers = await step(read).catch(() => numbers);
}
