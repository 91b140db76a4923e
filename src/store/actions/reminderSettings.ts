import type { NotificationSystem } from '../../api/records';
import { inTurn } from '../../platform/inTurn';
import { State } from '../state';
import { rememberUser } from '../state/rememberUser';
import type { Deferred } from '../types';
import { updateUserInfo_async, updateUserInfoLocal } from './userInfo';
import { UserMe } from './userRefresh';

/** The record is always sent whole: a save must not carry along what another one is still refused. */
const ordered = inTurn();

/** A part without a value is taken out. */
function replaceParts(parts: NotificationSystem): NotificationSystem {
  const all = Object.entries({ ...State.getNotificationSystem(), ...parts });
  return Object.fromEntries(all.filter(([, value]) => value !== undefined));
}

/**
 * Replaces some of the reminder settings and keeps all others. Resolves whether they are saved; after a failure the
 * settings from before count again. The usual `save` tells the user why it failed.
 */
export const saveReminders =
  (parts: NotificationSystem, save = updateUserInfo_async): Deferred<Promise<boolean>> =>
  (dispatch) => {
    const isSameUser = rememberUser();
    return ordered(async () => {
      if (!isSameUser()) return false;
      const before = State.getNotificationSystem() ?? {};
      const isSaved = await dispatch(save({ notification_system: replaceParts(parts) }));
      if (isSaved || !isSameUser()) return isSaved;
      const old = Object.fromEntries(Object.keys(parts).map((part) => [part, before[part]]));
      dispatch(updateUserInfoLocal({ user: { info: { notification_system: replaceParts(old) } } }));
      // Only the answer may have been lost: then the service remembers the new ones.
      void dispatch(UserMe());
      return false;
    });
  };
