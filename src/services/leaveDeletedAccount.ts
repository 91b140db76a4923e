import { timely } from '../platform/timely';
import { sameId } from '../runtime/sameId';
import { services } from '../runtime/services';
import { runtime } from '../runtime/values';
import { leaveServices } from '../store/changeOfUser';
import { keysOfUser, removeDataFromLocalStorage } from '../store/localStorage';
import { root } from '../store/root';
import { ENTRIES } from '../store/savedEntries';
import { forgetSetNumbers } from '../store/setNumbers';
import { State } from '../store/state';
import { noteDeletion } from './askedDeletion';
import { forgetStarterWeek } from './signOutLocally';

type UserId = string | number;

/** The user's, too, though their names don't say so. */
const UNNAMED = ['APPLE_ID', 'LAST_READ_DISTANCE', 'LAST_READ_DISTANCE_DATE', 'MODES_LABELS'];

const quietly = (step: Promise<unknown>) => step.catch(services.SentryManager.logError);

async function removeEntries(user: UserId): Promise<void> {
  await Promise.all([forgetSetNumbers(user), ...(await keysOfUser(user)).map(removeDataFromLocalStorage)]);
}

/** The records of the app, which are those of whoever has used it last. */
async function emptyRecords(): Promise<void> {
  runtime.userGender = State.getUserGender();
  runtime.selectedLanguage = State.getSelectedLanguage();
  await quietly(forgetStarterWeek());
  await Promise.all(UNNAMED.map(removeDataFromLocalStorage));
  leaveServices();
  for (const name of ENTRIES) root.touched.add(name);
  root.dispatch({ type: 'AccountDeleted' });
  services.media.deleteAllCache(() => undefined);
  await quietly(timely(root.flush()));
}

/**
 * Takes a user off this device whose account no longer exists: nothing of them may stay. What is still to be said is said
 * in the same language, and to the same woman or man.
 */
export async function leaveDeletedAccount(user: UserId): Promise<void> {
  // The app may end before the rest: its next start goes on.
  await noteDeletion({ user, isGone: true });
  await quietly(removeEntries(user));
  const last = State.getUser().id ?? State.getAppState().prevID;
  if (last === undefined || sameId(last, user)) await emptyRecords();
  // What was still being written for the user.
  await quietly(removeEntries(user));
  await noteDeletion();
}
