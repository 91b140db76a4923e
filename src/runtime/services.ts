import type { NotificationSystem, SubInfo, User } from '../api/records';

/**
 * The long-lived objects that the store's actions and getters call. Each belongs to a room below this one,
 * which puts its own in with `provide` when it loads; until then a quiet stand-in answers.
 */
export interface Services {
  /** The text of a dotted key; with `gendered` the variant for the user's gender goes first. */
  translate(key: string, gendered?: boolean): string;
  /** Only Huawei's push services are on this device. */
  hasHMS(): boolean;
  CloudMessagingManager: CloudMessaging;
  FacebookManager: {
    event(name: string, properties?: Record<string, unknown>): void;
    logInWithPermissions(permissions: string[]): Promise<unknown>;
    getUserInfo(fields: string[]): Promise<FacebookProfile>;
  };
  /** The service's own analytics. */
  TrivonaAnalytics: { event(name: string, properties?: Record<string, unknown>): void };
  IntercomManager: {
    identify(user: User, force?: boolean): void;
    setInAppMessageVisibility(value?: 'VISIBLE' | 'GONE'): void;
  };
  AttributionManager: {
    getTrackingUID(): void;
    updateConversionValue(value: unknown): void;
  };
  SentryManager: {
    setUser(user: { id?: number }): void;
    logError(error: unknown): void;
  };
  CustomerIOManager: { setdevicetoken(token: string): void };
  ActionHandler: {
    handleAction(action: { id: number; quantity: number }): unknown[];
    getActionPoints(id: number, previousLevel?: boolean): number;
    getNewLevelPoints(): number;
  };
  metrics: {
    updateMetric(id: string, value: unknown, send?: boolean, extra?: Record<string, unknown>): void;
    fetchMetricsData(force?: boolean): Promise<unknown>;
  };
  media: { deleteAllCache(done: (deleted: boolean) => void): void };
  /** A message or a question over everything else, as the system's own alerts are. */
  alert(title: string, text?: string, buttons?: AlertButton[]): void;
}

export interface AlertButton {
  text: string;
  style?: 'cancel';
  onPress?: () => void;
}

export interface CloudMessaging {
  getToken(): Promise<string>;
  reBuildNotificationSystem(settings?: NotificationSystem): void;
  reBuildLiveClassesNotifications(list: unknown[]): void;
  addAsyncCallback(orderId: string, callback: (orderId: string, status: string) => void): void;
  removeAsyncCallback(orderId: string): void;
  analyticsIdentify(membership?: SubInfo, program?: unknown): void;
}

export interface FacebookProfile {
  id: string;
  name?: string;
  email?: string;
  picture?: { data?: { url?: string } };
}

export const quietServices = (): Services => ({
  translate: (key) => key,
  hasHMS: () => false,
  CloudMessagingManager: {
    getToken: async () => '',
    reBuildNotificationSystem: () => undefined,
    reBuildLiveClassesNotifications: () => undefined,
    addAsyncCallback: () => undefined,
    removeAsyncCallback: () => undefined,
    analyticsIdentify: () => undefined,
  },
  FacebookManager: {
    event: () => undefined,
    logInWithPermissions: async () => Promise.reject('Cancelled'),
    getUserInfo: async () => Promise.reject('Cancelled'),
  },
  TrivonaAnalytics: { event: () => undefined },
  IntercomManager: { identify: () => undefined, setInAppMessageVisibility: () => undefined },
  AttributionManager: { getTrackingUID: () => undefined, updateConversionValue: () => undefined },
  SentryManager: { setUser: () => undefined, logError: () => undefined },
  CustomerIOManager: { setdevicetoken: () => undefined },
  ActionHandler: { handleAction: () => [], getActionPoints: () => 0, getNewLevelPoints: () => 0 },
  metrics: { updateMetric: () => undefined, fetchMetricsData: async () => undefined },
  media: { deleteAllCache: (done) => done(true) },
  alert: () => undefined,
});

export const services: Services = quietServices();

export const provide = (own: Partial<Services>): void => {
  Object.assign(services, own);
};
