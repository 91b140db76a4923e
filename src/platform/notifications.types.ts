export interface LocalNotification {
  id: string;
  title: string;
  body: string;
  /** Comes back when the notification is pressed. */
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
  /** After that every day at the same clock time, or every so many seconds. */
  every?: 'day' | number;
}

export interface PushMessage {
  data?: Record<string, unknown>;
  /** Some phones put the data here. */
  _data?: Record<string, unknown>;
}

/** `undetermined` and `denied` can still be asked for; `blocked` is up to the system's settings. */
export type NotificationStatus = 'granted' | 'undetermined' | 'denied' | 'blocked' | 'unavailable';

export interface Notifications {
  /** The id of the channel; nothing where there are no channels. */
  createChannel(channel: NotificationChannel): Promise<string | undefined>;
  hasChannel(id: string): Promise<boolean>;
  /** Replaces the one that has the same id. */
  schedule(notification: LocalNotification, schedule: Schedule): Promise<void>;
  show(notification: LocalNotification): Promise<void>;
  /** Takes it back, whether it still waits or already shows. */
  cancel(id: string): Promise<void>;
  /** Those that wait, and those that show. */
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
