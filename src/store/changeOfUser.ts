import type { Middleware } from 'redux';
import { removeOwnPictures } from '../platform/ownPictures';
import { sameId } from '../runtime/sameId';
import { services } from '../runtime/services';
import { getWorkoutsRecordsState } from './state/access';
import { getUser } from './state/user';
import { isTakeOver } from './takeOver';
import type { Action } from './types';
import { keepUnsentSets, showUnsentSets } from './unsentSets';

/** Each step runs on its own: if one service fails, the user is still signed out of the others. */
export function leaveServices(): void {
  const steps = [
    () => services.IntercomManager.signOut(),
    () => services.CustomerIOManager.signOut(),
    () => services.SentryManager.setUser({}),
    // Without settings, this cancels all reminders and schedules none.
    () => services.CloudMessagingManager.reBuildNotificationSystem(),
    () => void removeOwnPictures().catch(services.SentryManager.logError),
  ];
  for (const step of steps) {
    try {
      step();
    } catch (error) {
      services.SentryManager.logError(error);
    }
  }
}

/** Puts the unsent sets of a user who leaves into a safety copy, and restores it when they sign in again. */
export const followUser: Middleware = () => (next) => (given) => {
  const action = given as Action;
  if (action.type !== 'Logout' && action.type !== 'LoginSucc') return next(action);
  const present = getUser();
  const { logs = {}, prevID } = getWorkoutsRecordsState();
  const owner = present.id ?? prevID;
  if (owner !== undefined) void keepUnsentSets(owner, logs);
  const isTakenOver = isTakeOver(present, action);
  if (isTakenOver) leaveServices();
  // A guest who is replaced must stop getting messages here, too.
  const isReplaced =
    action.type === 'LoginSucc' && present.id !== undefined && !sameId(present.id, action.data.user.id);
  if (isReplaced || action.type === 'Logout') services.CloudMessagingManager.signOut();
  const result = next(action);
  if (action.type === 'LoginSucc') void showUnsentSets();
  return result;
};
