import { services } from '../runtime/services';
import { ASKED_DELETION, getDataFromLocalStorage, setDataToLocalStorage } from '../store/localStorage';

type UserId = string | number;

/**
 * An account whose deletion was requested and isn't finished. `isGone`: the service has deleted it, but its data is
 * still on this device.
 */
export interface AskedDeletion {
  user: UserId;
  isGone?: boolean;
}

export async function readDeletion(): Promise<AskedDeletion | undefined> {
  const kept = await getDataFromLocalStorage<AskedDeletion | UserId>(ASKED_DELETION).catch(() => null);
  // An earlier version stored only the user's id.
  return typeof kept === 'object' ? (kept ?? undefined) : { user: kept };
}

/**
 * Without an argument, clears the note. If it can't be stored, an interrupted deletion isn't finished at the next
 * start.
 */
export const noteDeletion = (deletion: AskedDeletion | null = null): Promise<void> =>
  setDataToLocalStorage(ASKED_DELETION, deletion).catch(services.SentryManager.logError);
