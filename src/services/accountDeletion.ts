import { API } from '../api/API';
import type { ScreenProps } from '../runtime/routes';
import { services } from '../runtime/services';
import { deleteProfile } from '../store/actions';
import { isRefusal, isTokenRefused } from '../store/actions/protocol';
import { getDataFromLocalStorage, setDataToLocalStorage } from '../store/localStorage';
import { State } from '../store/state';
import { rememberUser } from '../store/state/rememberUser';
import { leaveDeletedAccount } from './leaveDeletedAccount';

/** Whose deletion was asked for without a clear answer yet. The app may end before that comes. */
const KEY = '@ASKED_DELETION';

const isAsked = async (): Promise<boolean> => {
  const { id } = State.getUser();
  return id !== undefined && (await getDataFromLocalStorage(KEY).catch(() => null)) === id;
};

/** A device that can't store only loses the memory of it. */
const noteAsked = (id: string | number | null = null): Promise<void> =>
  setDataToLocalStorage(KEY, id).catch(services.SentryManager.logError);

/** Deletes the account, at one try or several. Resolves whether it is gone, and its user with it. */
export async function deleteAccount(): Promise<boolean> {
  const wasAsked = await isAsked();
  await noteAsked(State.getUser().id);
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
  if (isDeleted) await leaveDeletedAccount();
  if (isClear) await noteAsked();
  return isDeleted;
}

/** At the start: an account whose deletion was answered to nobody may be gone, and its user has to go with it. */
export async function finishDeletion(navigation: Pick<ScreenProps<'Home'>['navigation'], 'reset'>) {
  if (!(await isAsked())) return;
  const isSameUser = rememberUser();
  try {
    await API.UserMe();
  } catch (reason) {
    if (!isTokenRefused(reason)) return;
    if (isSameUser()) {
      await leaveDeletedAccount();
      navigation.reset({ index: 0, routes: [{ name: 'ProfileDeletionConfirmation' }] });
    }
  }
  await noteAsked();
}
