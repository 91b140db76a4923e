import * as Expo from 'expo-notifications';
import type { NotificationStatus, Notifications, PushMessage, Schedule } from './notifications.types';

const { SchedulableTriggerInputTypes: Types } = Expo;

// In the foreground the app handles pushes itself, but reminders have to be shown.
Expo.setNotificationHandler({
  handleNotification: async ({ request }) => {
    const isLocal = !isPush(request);
    return {
      shouldShowBanner: isLocal,
      shouldShowList: isLocal,
      shouldPlaySound: isLocal,
      shouldSetBadge: false,
    };
  },
});

const isPush = ({ trigger }: Expo.NotificationRequest): boolean =>
  trigger !== null && 'type' in trigger && trigger.type === 'push';

function messageOf({ trigger, content }: Expo.NotificationRequest): PushMessage {
  const { remoteMessage, payload } = trigger as Expo.PushNotificationTrigger;
  return { data: remoteMessage?.data ?? payload ?? content.data ?? undefined };
}

function triggerOf({ at, every }: Schedule, channelId?: string): Expo.SchedulableNotificationTriggerInput {
  if (every === 'day') {
    const time = new Date(at);
    return { type: Types.DAILY, hour: time.getHours(), minute: time.getMinutes(), channelId };
  }
  // Phones can't start these at a given time: the first one comes after one interval.
  if (every) return { type: Types.TIME_INTERVAL, seconds: every, repeats: true, channelId };
  return { type: Types.DATE, date: at, channelId };
}

function statusOf({ granted, canAskAgain, status }: Expo.NotificationPermissionsStatus): NotificationStatus {
  if (granted) return 'granted';
  if (!canAskAgain) return 'blocked';
  return status === 'undetermined' ? 'undetermined' : 'denied';
}

const contentOf = ({
  title,
  body,
  data,
}: {
  title: string;
  body: string;
  data: Record<string, unknown>;
}) => ({
  title,
  body,
  data,
  sound: 'default' as const,
});

export const notifications: Notifications = {
  createChannel: async ({ id, name, description }) => {
    const channel = await Expo.setNotificationChannelAsync(id, {
      name,
      description,
      importance: Expo.AndroidImportance.HIGH,
      lockscreenVisibility: Expo.AndroidNotificationVisibility.PRIVATE,
      enableVibrate: true,
      sound: 'default',
    });
    return channel?.id;
  },
  hasChannel: async (id) => (await Expo.getNotificationChannelAsync(id)) !== null,

  schedule: async (notification, schedule) => {
    await Expo.scheduleNotificationAsync({
      identifier: notification.id,
      content: contentOf(notification),
      trigger: triggerOf(schedule, notification.channelId),
    });
  },
  show: async (notification) => {
    const { id, channelId } = notification;
    await Expo.scheduleNotificationAsync({
      identifier: id,
      content: contentOf(notification),
      trigger: channelId ? { channelId } : null,
    });
  },
  cancel: async (id) => {
    await Promise.all([Expo.cancelScheduledNotificationAsync(id), Expo.dismissNotificationAsync(id)]);
  },
  getAll: async () => {
    const [waiting, shown] = await Promise.all([
      Expo.getAllScheduledNotificationsAsync(),
      Expo.getPresentedNotificationsAsync(),
    ]);
    const requests = [...waiting, ...shown.map(({ request }) => request)];
    return requests.map(({ identifier, content }) => ({ id: identifier, data: content.data ?? {} }));
  },

  getStatus: async () => statusOf(await Expo.getPermissionsAsync()),
  requestPermission: async () =>
    statusOf(
      await Expo.requestPermissionsAsync({
        ios: { allowSound: true, allowAlert: true, allowBadge: true, allowDisplayInCarPlay: true },
      }),
    ),
  getPushToken: async () => (await Expo.getDevicePushTokenAsync()).data,

  onPress: ({ onLocal, onPush }) => {
    let last: string | undefined;
    const take = ({ notification }: Expo.NotificationResponse) => {
      const { request, date } = notification;
      const { identifier, content } = request;
      // The press that started the app may be reported to the listener, too.
      const press = `${identifier} ${date}`;
      if (press === last) return;
      last = press;
      if (isPush(request)) onPush(messageOf(request));
      else
        onLocal({
          id: identifier,
          title: content.title ?? '',
          body: content.body ?? '',
          data: content.data ?? {},
        });
    };
    Expo.addNotificationResponseReceivedListener(take);
    const first = Expo.getLastNotificationResponse();
    if (!first) return;
    take(first);
    // The system would report the press again after a reload of the app's code.
    Expo.clearLastNotificationResponse();
  },
  onPush: (listener) => {
    Expo.addNotificationReceivedListener(({ request }) => {
      if (isPush(request)) listener(messageOf(request));
    });
  },
};
