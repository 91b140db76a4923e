import { localNotificationsManagerInstance as manager } from '../../../services/messaging/LocalNotificationsManager';

/** Goes on once the phone may remind; a blocked permission leads to the system's settings. */
export const askToRemind = (goOn: () => void): Promise<void> =>
  manager.checkAndRequestNotificationsPermission({ onGranted: goOn });
