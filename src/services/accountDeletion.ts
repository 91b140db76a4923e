import { API } from '../api/API';
import type { ScreenProps } from '../runtime/routes';
import { sameId } from '../runtime/sameId';
import { deleteProfile } from '../store/actions';
import { isRefusal, isTokenRefused } from '../store/actions/protocol';
import { State } from '../store/state';
import { rememberUser } from '../store/state/rememberUser';
import { type AskedDeletion, noteDeletion, readDeletion } from './askedDeletion';
import { leaveDeletedAccount } from './leaveDeletedAccount';

const isOfPresentUser = (deletion?: AskedDeletion): boolean => sameId(deletion?.user, State.getUser().id);

/** Whether the account no longer exists; undefined if the service doesn't say. */
const isGone = (): Promise<boolean | undefined> =>
  API.UserMe().then(
    () => false,
    (reason) => isTokenRefused(reason) || undefined,
  );

/**
 * Deletes the account, also if an earlier attempt got no answer. Resolves whether it is deleted; the user is signed out
 * then.
 */
export async function deleteAccount(): Promise<boolean> {
  const { id: user = '' } = State.getUser();
  const wasAsked = isOfPresentUser(await readDeletion());
  await noteDeletion({ user });
  let isDeleted = false;
  let isClear = false;
  let isSignInOver = false;
  await deleteProfile(
    (answer) => {
      isDeleted = answer?.status === true;
      isClear = typeof answer?.status === 'boolean';
    },
    (reason) => {
      isSignInOver = isTokenRefused(reason);
      // The earlier request has deleted the account, and only its answer was lost.
      isDeleted = wasAsked && isSignInOver;
      isClear = isRefusal(reason);
    },
  );
  if (isDeleted) await leaveDeletedAccount(user);
  else if (isClear) await noteDeletion();
  // Refused again, now that no deletion is open: `endedSignIn` leads to the sign-in screen.
  if (isSignInOver && !isDeleted) await isGone();
  return isDeleted;
}

/**
 * At the start: finishes a deletion that was interrupted. If its answer was lost, the service is asked whether the
 * account still exists.
 */
export async function finishDeletion(navigation: Pick<ScreenProps<'Home'>['navigation'], 'reset'>) {
  const deletion = await readDeletion();
  const wasPresent = isOfPresentUser(deletion);
  // For a user who has signed out since, `departures` finds out.
  if (!deletion || !(deletion.isGone || wasPresent)) return;
  const isSameUser = rememberUser();
  const isOver = deletion.isGone || (await isGone());
  if (isOver === undefined || !isSameUser()) return;
  if (!isOver) return noteDeletion();
  await leaveDeletedAccount(deletion.user);
  if (wasPresent) navigation.reset({ index: 0, routes: [{ name: 'ProfileDeletionConfirmation' }] });
}
