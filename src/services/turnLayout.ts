import { direction } from '../platform/direction';
import {
  getDataFromLocalStorage,
  removeDataFromLocalStorage,
  setDataToLocalStorage,
} from '../store/localStorage';

const KEY = 'FORCED_RIGHT_TO_LEFT';

/** The direction that an earlier run of the app has set, without the layout following. */
let forcedBefore: Promise<boolean | null> | undefined;

/**
 * Whether a restart would turn the layout. Some devices don't obey: if an earlier restart didn't help, don't try again,
 * or the app would restart for ever.
 */
export async function canTurnLayout(rightToLeft: boolean): Promise<boolean> {
  if (direction.isRightToLeft() === rightToLeft) {
    forcedBefore = Promise.resolve(null);
    void removeDataFromLocalStorage(KEY);
    return false;
  }
  forcedBefore ??= getDataFromLocalStorage<boolean>(KEY);
  const tried = await forcedBefore.catch(() => rightToLeft);
  return tried !== rightToLeft;
}

/** Takes effect at the next start. Rejects if the attempt can't be stored, see `canTurnLayout`. */
export async function turnLayout(rightToLeft: boolean): Promise<void> {
  direction.force(rightToLeft);
  await setDataToLocalStorage(KEY, rightToLeft);
}
