import * as Expo from 'expo-notifications';
import type { NotificationStatus, Notifications, PushMessage, Schedule } from './notifications.types';

const { SchedulableTriggerInputTypes: Types } = Expo;

// While the app is in front, a push is its own business, but a reminder still has to show.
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
  // Phones know no later start for these: the first one comes when the first interval is over.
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
      // The one that started the app may be reported to the listener as well.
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
    // The system keeps it over a reload of the app's code.
    Expo.clearLastNotificationResponse();
  },
  onPush: (listener) => {
    Expo.addNotificationReceivedListener(({ request }) => {
      if (isPush(request)) listener(messageOf(request));
    });
  },
};
