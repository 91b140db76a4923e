import { forgetSetNumbers } from '../api/setNumbers';
import { timely } from '../platform/timely';
import { services } from '../runtime/services';
import { runtime } from '../runtime/values';
import { leaveServices } from '../store/changeOfUser';
import { keysOfUser, removeDataFromLocalStorage } from '../store/localStorage';
import { root } from '../store/root';
import { ENTRIES } from '../store/savedEntries';
import { State } from '../store/state';
import { forgetStarterWeek } from './signOutLocally';

type UserId = string | number;

/** The user's, too, though their names don't say so. */
const UNNAMED = ['APPLE_ID', 'LAST_READ_DISTANCE', 'LAST_READ_DISTANCE_DATE', 'MODES_LABELS'];

async function removeEntries(user: UserId): Promise<void> {
  const keys = [...(await keysOfUser(user)), ...UNNAMED];
  await Promise.all([forgetSetNumbers(user), ...keys.map(removeDataFromLocalStorage)]);
}

/**
 * Takes a user off this device whose account no longer exists: nothing of them may stay. What is still to be said is said
 * in the same language, and to the same woman or man.
 */
export async function leaveDeletedAccount(): Promise<void> {
  const { id = '' } = State.getUser();
  const quietly = (step: Promise<unknown>) => step.catch(services.SentryManager.logError);
  runtime.userGender = State.getUserGender();
  runtime.selectedLanguage = State.getSelectedLanguage();
  await quietly(forgetStarterWeek());
  // First, too: if the app ends before the rest, its next start finds the user and goes on.
  await quietly(removeEntries(id));
  leaveServices();
  for (const name of ENTRIES) root.touched.add(name);
  root.dispatch({ type: 'AccountDeleted' });
  services.media.deleteAllCache(() => undefined);
  await quietly(timely(root.flush()));
  // What was still being written for the user.
  await quietly(removeEntries(id));
}
