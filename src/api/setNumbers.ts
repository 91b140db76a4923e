import { date } from '../platform/dates';
import { inTurn } from '../platform/inTurn';
import { keyValueStore } from '../platform/keyValueStore';
import type { SetRecord } from './records';
import { beginningOf } from './setLogs';

/**
 * The last number that each exercise has reached today. A set whose signature comes again takes the place of the
 * first, so the next set must count on from here, whatever has become of the logs meanwhile.
 */
const KEY = 'setNumbers';

/** By how the signatures of the sets begin, which names user, program day, exercise and date. */
type Numbers = Record<string, number>;
let numbers: Numbers = {};

/** One step after the other: what is read is what was written last. */
const step = inTurn();

export const lastSetNumber = (beginning: string): number => numbers[beginning] ?? 0;

/** Keeps how far a saved list counts. Where sets were taken out, their numbers are free again. */
export function noteSetNumbers(sets: SetRecord[], takenOut: SetRecord[]): void {
  const today = `-${date().format('YYMMDD')}`;
  const freed = new Set(takenOut.map(beginningOf));
  const noted = Object.entries(numbers).filter(([day]) => day.endsWith(today) && !freed.has(day));
  numbers = Object.fromEntries(noted);
  for (const set of sets) {
    const day = beginningOf(set);
    if (day.endsWith(today)) numbers[day] = Math.max(lastSetNumber(day), Number(set.set_number) || 0);
  }
  // Without room for it the logs still tell most of it.
  step(() => keyValueStore.set(KEY, JSON.stringify(numbers))).catch(() => undefined);
}

export async function restoreSetNumbers(): Promise<void> {
  try {
    const text = await step(() => keyValueStore.get(KEY));
    numbers = { ...(JSON.parse(text ?? '{}') as Numbers) };
  } catch {
    // What can't be read tells nothing.
  }
}
