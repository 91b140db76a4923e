import { services } from '../runtime/services';
import { ASKED_DELETION, getDataFromLocalStorage, setDataToLocalStorage } from '../store/localStorage';

type UserId = string | number;

/** The account whose deletion was asked for: without a clear answer yet, or known to be gone, but not yet from here. */
export interface AskedDeletion {
  user: UserId;
  isGone?: boolean;
}

/** The app may end at any moment: its next start goes on from here. */
export async function readDeletion(): Promise<AskedDeletion | undefined> {
  const kept = await getDataFromLocalStorage<AskedDeletion | UserId>(ASKED_DELETION).catch(() => null);
  // An earlier version kept the user alone.
  return typeof kept === 'object' ? (kept ?? undefined) : { user: kept };
}

/** Nothing ends it. A device that can't store only loses the memory of it. */
export const noteDeletion = (deletion: AskedDeletion | null = null): Promise<void> =>
  setDataToLocalStorage(ASKED_DELETION, deletion).catch(services.SentryManager.logError);
