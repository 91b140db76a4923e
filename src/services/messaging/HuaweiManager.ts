import { withoutTokens } from '../../api/withoutTokens';
import { date } from '../../platform/dates';
import { notifications } from '../../platform/notifications';
import type { LocalNotification } from '../../platform/notifications.types';
import { services } from '../../runtime/services';
import { keepSource, openLink } from '../dynamicLinks';
import { kits } from '../kits';
import { MessagingManager, type PushData } from './MessagingManager';
import type { Reminder } from './reminders';
import { uniqueNumOfId } from './uniqueNumOfId';

type Extras = Record<string, unknown>;

const parsed = (value: unknown): PushData =>
  typeof value === 'string' ? JSON.parse(value) : (value as PushData);

/** Depending on the message, the data is in one of several places. */
function dataOf(extras: Extras): PushData {
  const notification = (extras.notification ?? {}) as Extras;
  const data = extras.data || notification.data || notification.userInfo;
  if (data) return parsed(data);
  return extras.link ? { action: extras.action as string, link: extras.link as string } : {};
}

/** For phones that have only Huawei's push service. It offers no configuration or analytics. */
export class HuaweiManager extends MessagingManager {
  constructor() {
    super();
    kits.huaweiPush.turnOn().catch(services.SentryManager.logError);
    kits.huaweiPush.onOpened(this.handleOpened);
    // Reminders are the phone's own notifications, so the push service doesn't report them.
    notifications.onPress({ onLocal: ({ data }) => this.handleOpened({ data }), onPush: () => undefined });
    kits.huaweiPush.onMessage(this.handleMessage);
  }

  private handleOpened = (extras: Extras): void => {
    try {
      const data = dataOf(extras);
      void this.dispatch({ data });
      if (data.type === 'local' && data.event) this.event(data.event);
    } catch {
      // Not JSON: ignored.
    }
  };

  private handleMessage = (message: Extras): void => {
    try {
      void this.dispatch({ data: parsed(message.data) });
    } catch {
      // Not JSON: ignored.
    }
  };

  handleDynamicLink = (link: string | null | undefined, from: 'init' | 'open' = 'init'): void => {
    if (!link) return;
    const event = from === 'init' ? 'dl_setup_ref' : 'dl_link_ref';
    services.TrivonaAnalytics.event(event, { ref: withoutTokens(link) });
    Promise.all([keepSource(link, from), openLink(link, ['path'])]).catch(services.SentryManager.logError);
  };

  getRemoteConfigs = async () => undefined;
  identify = async () => undefined;
  logEvent = () => undefined;
  protected requestToken = () => kits.huaweiPush.getToken();

  /** Huawei phones need numeric ids, so the prefix of the id, which tells its family, goes into the data. */
  buildNotification(
    id: string,
    title: string,
    text: string,
    channelId: string,
    data: Extras,
    tag = '',
  ): LocalNotification {
    const own = { ...data, type: 'local', tag };
    return super.buildNotification(String(uniqueNumOfId(id)), title, text, channelId, own);
  }

  cancelNotification(id: string): Promise<void> {
    return super.cancelNotification(String(uniqueNumOfId(id)));
  }

  getScheduledLocalNotifications = () => this.localNotificationManger.GetNotifications();

  protected familyOf({ data }: Pick<LocalNotification, 'data'>): string {
    return String(data.tag ?? '');
  }

  /** A missed workout is reminded of once more, a day later. */
  protected timeOf({ event, time }: Reminder): number | undefined {
    if (!time || event !== 'openworkoutreminder' || time >= Date.now()) return time;
    return date(time).add(1, 'day').valueOf();
  }
}
