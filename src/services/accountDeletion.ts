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

/** Deletes the account, at one try or several. Resolves whether it is gone, and its user with it. */
export async function deleteAccount(): Promise<boolean> {
  const { id: user = '' } = State.getUser();
  const wasAsked = isOfPresentUser(await readDeletion());
  await noteDeletion({ user });
  let isDeleted = false;
  let isClear = false;
  await deleteProfile(
    (answer) => {
      isDeleted = answer?.status === true;
      isClear = typeof answer?.status === 'boolean';
    },
    (reason) => {
      // Then the request before did its work, and only its answer was lost.
      isDeleted = wasAsked && isTokenRefused(reason);
      isClear = isRefusal(reason);
    },
  );
  if (isDeleted) await leaveDeletedAccount(user);
  else if (isClear) await noteDeletion();
  return isDeleted;
}

/** Whether the service no longer knows the account; undefined if it doesn't tell. */
const isGone = (): Promise<boolean | undefined> =>
  API.UserMe().then(
    () => false,
    (reason) => isTokenRefused(reason) || undefined,
  );

/**
 * At the start: an account whose deletion was answered to nobody may be gone, and its user has to go with it. So has all
 * that is left of one that is known to be gone.
 */
export async function finishDeletion(navigation: Pick<ScreenProps<'Home'>['navigation'], 'reset'>) {
  const deletion = await readDeletion();
  const wasPresent = isOfPresentUser(deletion);
  // Of a user who has left since, the end of the pushes tells.
  if (!deletion || !(deletion.isGone || wasPresent)) return;
  const isSameUser = rememberUser();
  const isOver = deletion.isGone || (await isGone());
  if (isOver === undefined || !isSameUser()) return;
  if (!isOver) return noteDeletion();
  await leaveDeletedAccount(deletion.user);
  if (wasPresent) navigation.reset({ index: 0, routes: [{ name: 'ProfileDeletionConfirmation' }] });
}
