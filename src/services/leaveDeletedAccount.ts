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

type UserId = string | number;

/** Also belong to the user, though their keys don't name one. */
const UNNAMED = ['APPLE_ID', 'LAST_READ_DISTANCE', 'LAST_READ_DISTANCE_DATE', 'MODES_LABELS'];

const quietly = (step: Promise<unknown>) => step.catch(services.SentryManager.logError);

async function removeEntries(user: UserId): Promise<void> {
  root.dispatch({ type: 'FORGET_LEFT_WORKOUT', user });
  await Promise.all([forgetSetNumbers(user), ...(await keysOfUser(user)).map(removeDataFromLocalStorage)]);
}

/** Clears the state, which belongs to the last user of the app. */
async function emptyRecords(): Promise<void> {
  runtime.userGender = State.getUserGender();
  runtime.selectedLanguage = State.getSelectedLanguage();
  await Promise.all(UNNAMED.map(removeDataFromLocalStorage));
  leaveServices();
  for (const name of ENTRIES) root.touched.add(name);
  root.dispatch({ type: 'AccountDeleted' });
  services.media.deleteAllCache(() => undefined);
  await quietly(timely(root.flush()));
}

/**
 * Removes everything about a user whose account no longer exists from this device. Language and gender are kept for the
 * texts of the last screens.
 */
export async function leaveDeletedAccount(user: UserId): Promise<void> {
  // If the app ends before this is finished, the next start continues.
  await noteDeletion({ user, isGone: true });
  await quietly(removeEntries(user));
  const last = State.getUser().id ?? State.getAppState().prevID;
  if (last === undefined || sameId(last, user)) await emptyRecords();
  // Once more, for writes that were still running.
  await quietly(removeEntries(user));
  await noteDeletion();
}
