import { direction } from '../platform/direction';
import {
  getDataFromLocalStorage,
  removeDataFromLocalStorage,
  setDataToLocalStorage,
} from '../store/localStorage';

const KEY = 'FORCED_RIGHT_TO_LEFT';

/** The direction that an earlier run of the app forced without seeing its effect. */
let forcedBefore: Promise<boolean | null> | undefined;

/**
 * Whether a restart would turn the layout to the wanted direction. Not every device obeys: one that still has
 * the other direction after a restart is left as it is, or the app would restart for ever.
 */
export async function canTurnLayout(rightToLeft: boolean): Promise<boolean> {
  if (direction.isRightToLeft() === rightToLeft) {
    forcedBefore = Promise.resolve(null);
    // The start goes on meanwhile.
    void removeDataFromLocalStorage(KEY);
    return false;
  }
  forcedBefore ??= getDataFromLocalStorage<boolean>(KEY);
  const tried = await forcedBefore.catch(() => rightToLeft);
  return tried !== rightToLeft;
}

/** Takes effect with the next start. Rejects when the device can't remember that it was tried. */
export async function turnLayout(rightToLeft: boolean): Promise<void> {
  direction.force(rightToLeft);
  await setDataToLocalStorage(KEY, rightToLeft);
}
