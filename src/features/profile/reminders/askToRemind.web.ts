import { notifications } from '../../../platform/notifications';
import { localNotificationsManagerInstance as manager } from '../../../services/messaging/LocalNotificationsManager';

/**
 * Calls `goOn` unless the user refuses right now. It doesn't matter whether this browser can show notifications, since
 * the reminders also come on the user's phone.
 */
export async function askToRemind(goOn: () => void): Promise<void> {
  if ((await notifications.getStatus()) === 'unavailable') return goOn();
  await manager.checkAndRequestNotificationsPermission({ onGranted: goOn, onBlocked: goOn }, false);
}
