import type { SetRecord } from '../api/records';
import { inTurn } from '../platform/inTurn';
import { keyValueStore } from '../platform/keyValueStore';
import { beginningOf } from './setSignature';

/**
 * Key of the last set number that each exercise has reached on a day. The service replaces a set by a later one with
 * the same signature, so the numbers have to go on even if the logs were emptied meanwhile.
 */
const KEY = 'setNumbers';

/** By the beginning of the signatures, which names user, program day, exercise and date (see `beginningOf`). */
type Numbers = Record<string, number>;
let numbers: Numbers = {};
let isRead = false;

/** Reads and writes run one after another, so that each read sees the last write. */
const step = inTurn();

export const lastSetNumber = (beginning: string): number => numbers[beginning] ?? 0;

/** Enough for several days, because a phone's clock may be set back to an earlier day. */
const KEPT = 200;

/** Stores the last numbers of a saved list. The numbers of the sets in `takenOut` can be used again. */
export function noteSetNumbers(sets: SetRecord[], takenOut: SetRecord[]): void {
  const noted = new Map(Object.entries(numbers));
  for (const set of takenOut) noted.delete(beginningOf(set));
  for (const set of sets) {
    const day = beginningOf(set);
    const last = Math.max(noted.get(day) ?? 0, Number(set.set_number) || 0);
    // Moved to the end, since the first entries are dropped.
    noted.delete(day);
    noted.set(day, last);
  }
  numbers = Object.fromEntries([...noted].slice(-KEPT));
  // If this can't be stored, most numbers can still be read from the logs.
  step(async () => {
    if (!isRead) await join();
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
    // A corrupt text counts as none.
    return {};
  }
}

/** Adds the stored numbers to those of sets that were saved before they could be read. */
async function join(): Promise<void> {
  const stored = await read();
  const highest = Object.entries(numbers).map(([day, last]) => [day, Math.max(last, stored[day] ?? 0)]);
  numbers = { ...stored, ...Object.fromEntries(highest) };
}

/** For the start of the app: begins with the stored numbers. */
export function restoreSetNumbers(): Promise<void> {
  numbers = {};
  return step(join).catch(() => undefined);
}
