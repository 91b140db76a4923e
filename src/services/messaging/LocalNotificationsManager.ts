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

/** If the phone refuses or fails, the user isn't told. */
async function guarded<Result>(call: () => Promise<Result>): Promise<Result | undefined> {
  try {
    return await call();
  } catch {
    return undefined;
  }
}

export class LocalNotificationsManager {
  CreateChannel = (id = 'default', name = 'default', description = 'default') =>
    guarded(() => notifications.createChannel({ id, name, description }));

  GetChannel = (id = 'default') => guarded(() => notifications.hasChannel(id));

  /** Only builds the record; nothing is scheduled. */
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

  /** Asks the user if the system allows that, and otherwise opens the settings. */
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
