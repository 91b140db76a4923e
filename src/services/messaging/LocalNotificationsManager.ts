import { notifications } from '../../platform/notifications';
import type { LocalNotification, NotificationStatus } from '../../platform/notifications.types';
import { openAppSettings } from '../../platform/systemSettings';
import { scheduleOf, type Trigger } from './triggers';

export { triggers } from './triggers';

interface Answers {
  onGranted?: () => void;
  onDenied?: () => void;
  onBlocked?: () => void;
}

/** A phone that refuses or fails is no reason to disturb the user. */
async function guarded<Result>(call: () => Promise<Result>): Promise<Result | undefined> {
  try {
    return await call();
  } catch {
    return undefined;
  }
}

/** The way to the phone's local notifications and to the permission for them. */
export class LocalNotificationsManager {
  CreateChannel = (id = 'default', name = 'default', description = 'default') =>
    guarded(() => notifications.createChannel({ id, name, description }));

  GetChannel = (id = 'default') => guarded(() => notifications.hasChannel(id));

  /** Schedules nothing yet. */
  CreateNotification = (
    id: string,
    title: string,
    body: string,
    channelId: string,
    data: Record<string, unknown> = {},
  ): LocalNotification => ({ id, title, body, channelId, data });

  CreateTriggerNotification = (notification: LocalNotification, trigger: Trigger) =>
    guarded(() => notifications.schedule(notification, scheduleOf(trigger)));

  DisplayNotification = (notification: LocalNotification) => guarded(() => notifications.show(notification));

  CancelNotification = (id: string) => guarded(() => notifications.cancel(id));

  /** What waits and what shows, so that a caller can cancel only its own. */
  GetNotifications = async () => (await guarded(notifications.getAll)) ?? [];

  CancelAllNotifications = async (): Promise<void> => {
    const all = await this.GetNotifications();
    await Promise.all(all.map(({ id }) => this.CancelNotification(id)));
  };

  RequestPermission = () => guarded(notifications.requestPermission);

  /** Never asks the user. */
  checkNotificationsPermission = async ({ onGranted, onDenied }: Answers): Promise<void> => {
    const status = await guarded(notifications.getStatus);
    if (status === 'granted') onGranted?.();
    else if (status) onDenied?.();
  };

  /** Asks the user where that is possible, and otherwise shows the way to the settings. */
  checkAndRequestNotificationsPermission = async (
    { onGranted, onDenied, onBlocked }: Answers,
    openSettings = true,
  ): Promise<void> => {
    const status = await guarded(notifications.getStatus);
    if (status === 'granted') onGranted?.();
    else if (status === 'blocked') {
      if (openSettings) await guarded(openAppSettings);
      onBlocked?.();
    } else if (status === 'denied' || status === 'undetermined') {
      const answer: NotificationStatus | undefined = await this.RequestPermission();
      if (answer === 'granted') onGranted?.();
      if (answer === 'blocked') onDenied?.();
    }
  };
}

export const localNotificationsManagerInstance = new LocalNotificationsManager();
