import { localNotificationsManagerInstance as manager } from '../../../services/messaging/LocalNotificationsManager';

/** Calls `goOn` once notifications are allowed. If they are blocked, the system's settings are opened instead. */
export const askToRemind = (goOn: () => void): Promise<void> =>
  manager.checkAndRequestNotificationsPermission({ onGranted: goOn });
