import { keyValueStore } from '../platform/keyValueStore';
import { endOfChanges } from './keptForUser';
import { root } from './root';
import { ENTRIES, keyOf } from './savedEntries';

let isRecording = false;

/** What a full phone hasn't taken is due again; a long text has several names. */
function saveAgain(refused: string[]): void {
  const isRefused = (key: string) => refused.some((name) => name === key || name.startsWith(`${key}.`));
  for (const name of ENTRIES) if (isRefused(keyOf(name))) root.touched.add(name);
}

/**
 * For what is recorded in several places at one press: the state and what waits for the service come onto the phone in
 * one piece, before the service hears of any of it. Whenever the app ends, all of it counts, or none.
 */
export function recordTogether<Result>(record: () => Result): Result {
  // What is part of a larger whole, such as the points of a meal, ends with that.
  if (!isRecording) {
    isRecording = true;
    const saved = Promise.resolve().then(() => {
      isRecording = false;
      return Promise.all([root.flush(), endOfChanges()]);
    });
    keyValueStore.together?.(saved).then(saveAgain);
  }
  return record();
}
