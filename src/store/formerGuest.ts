import type { UserId } from './keptForUser';
import {
  getDataFromLocalStorage,
  removeDataFromLocalStorage,
  setDataToLocalStorage,
  userKey,
} from './localStorage';

/** The guest who has become this member, as long as the guest's records are not handed over completely. */
const keyOf = (member?: UserId) => userKey('formerGuest', member);

export const readFormerGuest = (member?: UserId): Promise<UserId | null> =>
  getDataFromLocalStorage<UserId>(keyOf(member));

export const noteFormerGuest = (member: UserId, guest: UserId) => setDataToLocalStorage(keyOf(member), guest);

export const forgetFormerGuest = (member: UserId) => removeDataFromLocalStorage(keyOf(member));
