export interface LocalNotification {
  id: string;
  title: string;
  body: string;
  /** Passed on when the notification is pressed. */
  data: Record<string, unknown>;
  channelId?: string;
}

/** Android's group of notifications, whose sound and importance the user can change. */
export interface NotificationChannel {
  id: string;
  name: string;
  description: string;
}

export interface Schedule {
  /** In milliseconds since 1970. */
  at: number;
  /** Repeats the notification every day at the same time, or every so many seconds. */
  every?: 'day' | number;
}

export interface PushMessage {
  data?: Record<string, unknown>;
  /** Some phones put the data here. */
  _data?: Record<string, unknown>;
}

/** With `undetermined` and `denied` the app can still ask; `blocked` can only be changed in the system's settings. */
export type NotificationStatus = 'granted' | 'undetermined' | 'denied' | 'blocked' | 'unavailable';

export interface Notifications {
  /** Resolves with the channel's id; undefined on platforms without channels. */
  createChannel(channel: NotificationChannel): Promise<string | undefined>;
  hasChannel(id: string): Promise<boolean>;
  /** Replaces a notification with the same id. */
  schedule(notification: LocalNotification, schedule: Schedule): Promise<void>;
  show(notification: LocalNotification): Promise<void>;
  /** Cancels a scheduled notification, or removes one that is shown. */
  cancel(id: string): Promise<void>;
  /** All scheduled notifications and those that are shown. */
  getAll(): Promise<Pick<LocalNotification, 'id' | 'data'>[]>;
  getStatus(): Promise<NotificationStatus>;
  requestPermission(): Promise<NotificationStatus>;
  getPushToken(): Promise<string>;
  /** Calls back for each pressed notification, also for the one that started the app. */
  onPress(listeners: {
    onLocal(notification: LocalNotification): void;
    onPush(message: PushMessage): void;
  }): void;
  /** Calls back for each push that arrives while the app is in front. */
  onPush(listener: (message: PushMessage) => void): void;
}
