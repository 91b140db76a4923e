import { keyValueStore } from '../platform/keyValueStore';
import { endOfChanges } from './keptForUser';
import { root } from './root';
import { ENTRIES, keyOf } from './savedEntries';

let isRecording = false;

/** Has entries that couldn't be written saved again. A long text is stored under several keys, see `longTexts`. */
function saveAgain(refused: string[]): void {
  const isRefused = (key: string) => refused.some((name) => name === key || name.startsWith(`${key}.`));
  for (const name of ENTRIES) if (isRefused(keyOf(name))) root.touched.add(name);
}

/**
 * For a press that is recorded in several places. The state and the waiting reports are stored in one step, before
 * anything is sent: if the app ends, either all of it is stored or nothing.
 */
export function recordTogether<Result>(record: () => Result): Result {
  // A call within another one, for example for the points of a meal, is stored with the outer one.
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
