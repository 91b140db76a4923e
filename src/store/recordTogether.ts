import { keyValueStore } from '../platform/keyValueStore';
import { endOfChanges } from './keptForUser';
import { root } from './root';

let isRecording = false;

/** A full phone hasn't taken them: they are due again. */
function saveAgain(): void {
  for (const name of ['appState', 'gameInfo', 'markedMeals', 'metricsState'] as const) root.touched.add(name);
}

/**
 * For what is recorded in several places at one press: the state and what waits for the service come onto the phone in
 * one piece, before the service hears of any of it. Whenever the app ends, all of it counts, or none.
 */
export function recordTogether<Result>(record: () => Result): Result {
  // Part of a larger whole, such as the points of a meal.
  if (isRecording) return record();
  let end: (saved: unknown) => void = () => undefined;
  const saved = new Promise((resolve) => {
    end = resolve;
  });
  keyValueStore.together?.(saved).catch(saveAgain);
  isRecording = true;
  try {
    return record();
  } finally {
    isRecording = false;
    end(Promise.all([root.flush(), endOfChanges()]));
  }
}
