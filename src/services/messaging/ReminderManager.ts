import type { NotificationSystem } from '../../api/records';
import { signUpReminder } from '../../i18n/reminderTexts';
import { beforeRestart } from '../../platform/beforeRestart';
import { type DateInput, date } from '../../platform/dates';
import { inTurn } from '../../platform/inTurn';
import type { LocalNotification } from '../../platform/notifications.types';
import { services } from '../../runtime/services';
import { readWaitingReminder } from '../../store/doneDays';
import { LocalNotificationsManager, triggers } from './LocalNotificationsManager';
import { firstTime, getNotificationTime, type Reminder, remindersOf } from './reminders';

const CHANNEL = 'local-notification-system';

/** Reminders are cancelled by the beginning of their id. The sign-up reminder is cancelled with the user's own. */
const FAMILY = 'L-N-';
const LIVE_CLASSES = 'LC-L-N-';
export const NO_SIGNUP = 'L-N-NOSIGNUP';

type Data = Record<string, unknown>;

export abstract class ReminderManager {
  localNotificationManger = new LocalNotificationsManager();
  getNotificationTime = getNotificationTime;

  /** Rebuilds run one at a time: otherwise one would cancel or repeat what another has just scheduled. */
  private readonly change = inTurn();

  constructor() {
    void this.createNotificationChannel(
      CHANNEL,
      'Local System Channel',
      'Used for getting local notifications',
    );
    // Waits for a running rebuild: one that is cut off has cancelled reminders without replacing them.
    beforeRestart.add(() => this.change(async () => undefined));
  }

  getLocalNotificationChannelId = (): string => CHANNEL;

  createNotificationChannel = (id: string, name: string, description: string) =>
    this.localNotificationManger.CreateChannel(id, name, description);

  buildNotification(
    id: string,
    title: string,
    text: string,
    channelId: string,
    data: Data,
    _tag?: string,
  ): LocalNotification {
    return this.localNotificationManger.CreateNotification(id, title, text, channelId, data);
  }

  async scheduleNotification(
    id: string,
    title: string,
    text: string,
    channelId: string,
    time: DateInput,
    data: Data = {},
    repeat: 'day' | null = null,
    tag?: string,
  ): Promise<void> {
    const first = time ? firstTime(date(time).valueOf(), repeat) : undefined;
    if (first === undefined) return;
    await this.localNotificationManger.CreateTriggerNotification(
      this.buildNotification(id, title, text, channelId, data, tag),
      triggers.at(first, repeat ?? undefined),
    );
  }

  cancelNotification(id: string): Promise<void> {
    return this.localNotificationManger.CancelNotification(id);
  }

  /** The text whose beginning tells the family of a notification. */
  protected familyOf({ id }: Pick<LocalNotification, 'id' | 'data'>): string {
    return id;
  }

  async cancelAllNotifications(prefix: string): Promise<void> {
    const all = await this.localNotificationManger.GetNotifications();
    const family = all.filter((notification) => this.familyOf(notification).startsWith(prefix));
    await Promise.all(family.map(({ id }) => this.localNotificationManger.CancelNotification(id)));
  }

  protected timeOf({ time }: Reminder): number | undefined {
    return time;
  }

  protected rebuild(steps: () => Promise<void>): Promise<void> {
    return this.change(steps).catch(services.SentryManager.logError);
  }

  /**
   * Replaces all reminders of the user. Without settings it only cancels them. A reminder that waits for a connection
   * counts before the one in the settings, which is about a workout that is done.
   */
  reBuildNotificationSystem = (settings?: NotificationSystem | null): Promise<void> =>
    this.rebuild(async () => {
      const next_workout = settings && (await readWaitingReminder());
      await this.cancelAllNotifications(FAMILY);
      if (!settings) return;
      let number = 1;
      for (const reminder of remindersOf({ ...settings, ...(next_workout && { next_workout }) })) {
        const { text, event, repeat } = reminder;
        const id = `${FAMILY}${number++}`;
        const time = this.timeOf(reminder);
        await this.scheduleNotification(id, text.title, text.text, CHANNEL, time, { event }, repeat, FAMILY);
      }
    });

  /** Comes every day, an hour after the present time of day, until the user signs up. */
  reBuildNoSignupNotification = (): Promise<void> =>
    this.rebuild(async () => {
      await this.cancelNotification(NO_SIGNUP);
      const time = getNotificationTime(date().add(1, 'hour').format('HH:mm'), 'time');
      const { title, text } = signUpReminder();
      await this.scheduleNotification(NO_SIGNUP, title, text, CHANNEL, time, {}, 'day', NO_SIGNUP);
    });

  /** Classes have no reminders any more. This cancels those of earlier versions. */
  reBuildLiveClassesNotifications = (_classes?: unknown[]): Promise<void> =>
    this.rebuild(() => this.cancelAllNotifications(LIVE_CLASSES));
}
