import { keyValueStore } from '../platform/keyValueStore';
import { endOfChanges } from './keptForUser';
import { root } from './root';
import { ENTRIES, keyOf } from './savedEntries';

let isRecording = false;

/** Has entries that a full phone refused saved again. A long text lies under several keys, see `longTexts`. */
function saveAgain(refused: string[]): void {
  const isRefused = (key: string) => refused.some((name) => name === key || name.startsWith(`${key}.`));
  for (const name of ENTRIES) if (isRefused(keyOf(name))) root.touched.add(name);
}

/**
 * For a press that is recorded in several places. The state and the waiting reports are written to the phone in one
 * step, before anything is sent: if the app ends, either all of it is kept or none.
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
