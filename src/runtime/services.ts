import type { NavigationProp } from '@react-navigation/native';
import type { MetricId } from '../api/metricIds';
import type { GameResult, NotificationSystem, SubInfo, User, UserAction } from '../api/records';
import type { Period } from '../helpers/periods';
import type { Translate } from '../i18n/keys';
import type { DateInput } from '../platform/dates';
import type { EventName } from './events';
import type { Routes } from './routes';

/**
 * Long-lived objects that the store and others call without importing them. The module of each one registers it with
 * `provide` when it loads. Until then its place is taken by one that does nothing, from `quietServices`.
 */
export interface Services {
  /** The text of a key; with `gendered` the form for the user's gender, if there is one. */
  translate: Translate;
  /** Whether this device only has Huawei's push services. */
  hasHMS(): boolean;
  CloudMessagingManager: CloudMessaging;
  /** Records all events of the app, for every analytics service. */
  FacebookManager: {
    event(name: EventName, properties?: Record<string, unknown>): void;
    /** The link through which the user came to the app, if it is known. */
    getSetupRef(): string | undefined;
    logInWithPermissions(permissions: string[]): Promise<unknown>;
    getUserInfo(fields: string[]): Promise<FacebookProfile>;
    /** Facebook's kit stores the account and its tokens until this is called. */
    logOut(): Promise<void>;
    getCurrentAccessToken(): Promise<string | undefined>;
  };
  /** The service's own analytics. */
  TrivonaAnalytics: {
    event(name: EventName, properties?: Record<string, unknown>): void;
    /** Reports who the user is; `callback` gets what was sent. */
    identify(
      userId: string,
      traits: Record<string, unknown>,
      callback?: (payload: { context?: { traits?: Record<string, unknown> } }) => void,
    ): void;
    setdevicetoken(token: string): void;
  };
  /** The support messenger of members. */
  IntercomManager: {
    identify(user?: User, force?: boolean): void;
    displayMessenger(): void;
    setdevicetoken(token: string): void;
    setInAppMessageVisibility(value?: 'VISIBLE' | 'GONE'): void;
    logEvent(name: EventName, properties?: Record<string, unknown>): void;
    /** The phone's next user must not read these conversations. */
    signOut(): void;
  };
  AttributionManager: {
    init(): unknown;
    /** Called when the app is closed. */
    componentWillUnmount(): void;
    /** Resolves with true on systems that don't ask for it. */
    requestTrackingPermission(): Promise<boolean>;
    getTrackingUID(): void;
    updateConversionValue(value: unknown): void;
    logEvent(name: EventName, properties?: Record<string, unknown>): void;
  };
  SentryManager: {
    init(): void;
    setUser(user: { id?: number }): void;
    /** Adds a note that is sent with the next report. */
    logInfo(message: string, data?: unknown, category?: string): void;
    logEvent(name: EventName, properties?: Record<string, unknown>): void;
    logMessage(text: string): void;
    logError(error: unknown): void;
  };
  /** Sends the marketing messages. */
  CustomerIOManager: {
    init(): void;
    identifyUser(): Promise<boolean>;
    setdevicetoken(token: string): void;
    setScreen(route: string, properties?: Record<string, unknown>): void;
    signOut(): void;
  };
  /** The loyalty widget. */
  GameballManager: {
    init(): Promise<void>;
    registerPlayer(): void;
    logEvent(name: EventName, properties: Record<string, unknown>): void;
  };
  /** The service that records how screens are used. */
  screenAnalytics: {
    start(): void;
    tagScreenName(route: string): void;
    event(name: EventName, properties: Record<string, unknown>): void;
    setUserProperties(traits: Record<string, unknown>): void;
  };
  /** The phone's health store and the step counter that reads it. The first three never reject. */
  health: {
    connectHealthStore(): Promise<void>;
    /** Starts counting the steps, which goes on as long as the app runs. Further calls count them once, right away. */
    recordMilestones(): Promise<void>;
    /** Counts the steps once and reports them, however little has changed. */
    forceRecordMilestones(): Promise<void>;
    /** The steps of today, or of another day. Rejects if they can't be read. */
    stepCountOfDay(day?: DateInput): Promise<number>;
    /** In kilometres. */
    distanceOfDay(day?: DateInput): Promise<number>;
    /** Calls back when steps were added, until the returned function is called. */
    observeSteps(listener: () => void): () => void;
  };
  /** Turns what the user does into points, levels, badges and streaks. */
  ActionHandler: {
    handleAction(action: UserAction): GameResult[];
    /** The points for one such action at the user's level, or with `previousLevel` at the one below. */
    getActionPoints(id: number, previousLevel?: boolean): number;
    getNewLevelPoints(): number;
  };
  /** Records and reads what is measured: steps, meals, workouts, water, the body. */
  metrics: {
    /**
     * Shows the values at once and reports them. Resolves false if they wait to be sent, for example without a
     * connection. Measures of arm, waist and thigh don't wait: if the service doesn't take one, this rejects.
     */
    updateMetric(
      ids: MetricId | MetricId[],
      values: unknown,
      send?: boolean,
      extra?: MetricExtra,
    ): Promise<boolean>;
    /** Resolves once the overviews are stored; rejects if one failed. */
    fetchMetricsData(): Promise<void>;
    /** The values of a metric by the labels of its chart ("MMM D"); undefined if they can't be loaded. */
    getMetricLastPeriodInDays(id: MetricId, period?: Period): Promise<Record<string, number> | undefined>;
  };
  SoundManager: { playNotification(name: 'new_message'): void };
  media: {
    deleteAllCache(done: (deleted: boolean) => void): void;
    /** `path` is the file on the phone, or the address itself when there is none. */
    cachingFile(address: string): Promise<{ path?: string } | undefined>;
  };
  /** Shows a message or a question on top of everything else, like the system's own alerts. */
  alert(title: string, text?: string, buttons?: AlertButton[]): void;
}

export interface MetricExtra {
  /** The previous body weight: callers have already changed the one in the profile. */
  old_weight?: number | string;
  /** ISO time of the measurement, if it isn't from now. */
  at?: string;
  /** Whether this cup of water reaches the day's goal. */
  lastWaterCup?: boolean;
}

export interface AlertButton {
  text: string;
  style?: 'cancel';
  onPress?: () => void;
}

export interface CloudMessaging {
  /** Sets the navigation that opens the content of pushes and links. */
  setNavigation(navigation: NavigationProp<Routes>): void;
  getToken(): Promise<string>;
  /** Whether the user lets the app show notifications. Rejects if that can't be found out. */
  checkNotificationPermission(): Promise<boolean>;
  /** The push provider's own analytics. */
  logEvent(name: EventName, properties: Record<string, unknown>): void;
  getSetupRef(): string | undefined;
  /** An id of this device, which exists before anybody signs in. */
  getAnonymousId(): Promise<string>;
  getRemoteConfigs(): Promise<void>;
  /** Handles the link that started the app ("init"), or one that was opened while it ran ("open"). */
  handleDynamicLink(link: string | null | undefined, from?: 'init' | 'open'): void;
  /** The link with which the user invites others. Rejects if the user has no public key. */
  generateDynamicLink(suffix?: string): Promise<string>;
  /** Schedules the reminder for those who haven't signed up yet. */
  reBuildNoSignupNotification(): void;
  reBuildNotificationSystem(settings?: NotificationSystem): void;
  reBuildLiveClassesNotifications(list: unknown[]): void;
  /** Called while the user is still known: the next user of this phone must not get these pushes. */
  signOut(): void;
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
    setNavigation: () => undefined,
    getToken: async () => '',
    checkNotificationPermission: async () => Promise.reject(new Error('No push service')),
    logEvent: () => undefined,
    getSetupRef: () => undefined,
    getAnonymousId: async () => '',
    getRemoteConfigs: async () => undefined,
    handleDynamicLink: () => undefined,
    generateDynamicLink: async () => '',
    reBuildNoSignupNotification: () => undefined,
    reBuildNotificationSystem: () => undefined,
    reBuildLiveClassesNotifications: () => undefined,
    signOut: () => undefined,
    addAsyncCallback: () => undefined,
    removeAsyncCallback: () => undefined,
    analyticsIdentify: () => undefined,
  },
  FacebookManager: {
    event: () => undefined,
    getSetupRef: () => undefined,
    logInWithPermissions: async () => Promise.reject('Cancelled'),
    getUserInfo: async () => Promise.reject('Cancelled'),
    logOut: async () => undefined,
    getCurrentAccessToken: async () => undefined,
  },
  TrivonaAnalytics: { event: () => undefined, identify: () => undefined, setdevicetoken: () => undefined },
  IntercomManager: {
    identify: () => undefined,
    displayMessenger: () => undefined,
    setdevicetoken: () => undefined,
    setInAppMessageVisibility: () => undefined,
    logEvent: () => undefined,
    signOut: () => undefined,
  },
  AttributionManager: {
    init: () => undefined,
    componentWillUnmount: () => undefined,
    requestTrackingPermission: async () => true,
    getTrackingUID: () => undefined,
    updateConversionValue: () => undefined,
    logEvent: () => undefined,
  },
  SentryManager: {
    init: () => undefined,
    setUser: () => undefined,
    logInfo: () => undefined,
    logEvent: () => undefined,
    logMessage: () => undefined,
    logError: () => undefined,
  },
  CustomerIOManager: {
    init: () => undefined,
    identifyUser: async () => false,
    setdevicetoken: () => undefined,
    setScreen: () => undefined,
    signOut: () => undefined,
  },
  GameballManager: {
    init: async () => undefined,
    registerPlayer: () => undefined,
    logEvent: () => undefined,
  },
  screenAnalytics: {
    start: () => undefined,
    tagScreenName: () => undefined,
    event: () => undefined,
    setUserProperties: () => undefined,
  },
  health: {
    connectHealthStore: async () => undefined,
    recordMilestones: async () => undefined,
    forceRecordMilestones: async () => undefined,
    stepCountOfDay: async () => Promise.reject(new Error('No health store')),
    distanceOfDay: async () => Promise.reject(new Error('No health store')),
    observeSteps: () => () => undefined,
  },
  ActionHandler: { handleAction: () => [], getActionPoints: () => 0, getNewLevelPoints: () => 0 },
  metrics: {
    updateMetric: async () => true,
    fetchMetricsData: async () => undefined,
    getMetricLastPeriodInDays: async () => undefined,
  },
  SoundManager: { playNotification: () => undefined },
  media: { deleteAllCache: (done) => done(true), cachingFile: async (path) => ({ path }) },
  alert: () => undefined,
});

export const services: Services = quietServices();

export const provide = (own: Partial<Services>): void => {
  Object.assign(services, own);
};
