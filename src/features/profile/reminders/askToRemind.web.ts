import { notifications } from '../../../platform/notifications';
import { localNotificationsManagerInstance as manager } from '../../../services/messaging/LocalNotificationsManager';

/** Goes on unless the user says no right now: the times count on the user's phone, whatever this browser can do. */
export async function askToRemind(goOn: () => void): Promise<void> {
  if ((await notifications.getStatus()) === 'unavailable') return goOn();
  await manager.checkAndRequestNotificationsPermission({ onGranted: goOn, onBlocked: goOn }, false);
}
