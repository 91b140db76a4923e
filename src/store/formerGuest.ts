import type { User } from '../api/records';
import { sameId } from '../runtime/sameId';
import type { UserId } from './keptForUser';
import {
  getDataFromLocalStorage,
  removeDataFromLocalStorage,
  setDataToLocalStorage,
  userKey,
} from './localStorage';
import type { Session } from './session';
import { isGuest } from './takeOver';

/** The guest who has become this member, as long as the guest's records are not handed over completely. */
const keyOf = (member?: UserId) => userKey('formerGuest', member);

export const readFormerGuest = (member?: UserId): Promise<UserId | null> =>
  getDataFromLocalStorage<UserId>(keyOf(member));

export const noteFormerGuest = (member: UserId, guest: UserId) => setDataToLocalStorage(keyOf(member), guest);

export const forgetFormerGuest = (member: UserId) => removeDataFromLocalStorage(keyOf(member));

/** Whether the app ended when a guest's sign-in had saved the session, but not the rest: that still names the guest. */
export async function isSignInHalfSaved(session?: Session | null, saved?: User): Promise<boolean> {
  if (!session || !isGuest(saved) || sameId(session.userId, saved?.id)) return false;
  return sameId(await readFormerGuest(session.userId).catch(() => null), saved?.id);
}
