import type { NotificationSystem } from '../../api/records';
import { inTurn } from '../../platform/inTurn';
import { State } from '../state';
import { rememberUser } from '../state/rememberUser';
import type { Deferred } from '../types';
import { updateUserInfo_async } from './userInfo';

/** The record is always sent whole: a save must not carry along what another one is still refused. */
const ordered = inTurn();

/** A part without a value is taken out. */
function replaceParts(parts: NotificationSystem): NotificationSystem {
  const all = Object.entries({ ...State.getNotificationSystem(), ...parts });
  return Object.fromEntries(all.filter(([, value]) => value !== undefined));
}

/** Replaces some of the reminder settings and keeps all others. Resolves whether they are saved. */
export const saveReminders =
  (parts: NotificationSystem, save = updateUserInfo_async): Deferred<Promise<boolean>> =>
  (dispatch) => {
    const isSameUser = rememberUser();
    return ordered(async () => isSameUser() && dispatch(save({ notification_system: replaceParts(parts) })));
  };
