import type { NavigationProp } from '@react-navigation/native';
import type { MetricId } from '../api/metricIds';
import type { GameResult, NotificationSystem, SubInfo, User, UserAction } from '../api/records';
import type { Period } from '../helpers/periods';
import type { Translate } from '../i18n/keys';
import type { DateInput } from '../platform/dates';
import type { EventName } from './events';
import type { Routes } from './routes';

/**
 * The long-lived objects that the store's actions and getters call. Each belongs to a room below this one,
 * which puts its own in with `provide` when it loads; until then a quiet stand-in answers.
 */
export interface Services {
  /** The text of a dotted key; with `gendered` the variant for the user's gender goes first. */
  translate: Translate;
  /** Only Huawei's push services are on this device. */
  hasHMS(): boolean;
  CloudMessagingManager: CloudMessaging;
  /** Records what the user does: every event of the app goes through `event`. */
  FacebookManager: {
    event(name: EventName, properties?: Record<string, unknown>): void;
    /** The link that brought the user to the app, if one is known. */
    getSetupRef(): string | undefined;
    logInWithPermissions(permissions: string[]): Promise<unknown>;
    getUserInfo(fields: string[]): Promise<FacebookProfile>;
    setAdvertiserTrackingEnabled(allowed: boolean): void;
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
    /** The app goes away. */
    componentWillUnmount(): void;
    /** True at once where the system has no such question. */
    requestTrackingPermission(): Promise<boolean>;
    getTrackingUID(): void;
    updateConversionValue(value: unknown): void;
    logEvent(name: EventName, properties?: Record<string, unknown>): void;
  };
  SentryManager: {
    init(): void;
    setUser(user: { id?: number }): void;
    /** Leaves a trace that the next report carries. */
    logInfo(message: string, data?: unknown, category?: string): void;
    logEvent(name: EventName, properties?: Record<string, unknown>): void;
    logMessage(text: string): void;
    logError(error: unknown): void;
  };
  /** Sends the messages that the service plans for its users. */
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
    /** Starts the counter, which then runs for as long as the app; a further call only counts at once. */
    recordMilestones(): Promise<void>;
    /** Counts once and reports, however little has changed. */
    forceRecordMilestones(): Promise<void>;
    /** Today's, unless another day is given. Rejects where the store gives none. */
    stepCountOfDay(day?: DateInput): Promise<number>;
    /** In kilometres. */
    distanceOfDay(day?: DateInput): Promise<number>;
    /** Calls back when steps were added, until the returned function is called. */
    observeSteps(listener: () => void): () => void;
  };
  /** Turns what the user does into points, levels, badges and streaks. */
  ActionHandler: {
    handleAction(action: UserAction): GameResult[];
    /** What one such action is worth at the user's level, or at the one below it. */
    getActionPoints(id: number, previousLevel?: boolean): number;
    getNewLevelPoints(): number;
  };
  /** Records and reads what is measured: steps, meals, workouts, water, the body. */
  metrics: {
    /**
     * Shows the values at once and reports them. Rejects when the service didn't take them, so whoever doesn't wait
     * attaches a handler. They are sent again by themselves, but for those of the body.
     */
    updateMetric(
      ids: MetricId | MetricId[],
      values: unknown,
      send?: boolean,
      extra?: MetricExtra,
    ): Promise<void>;
    /** Resolves once the overviews are stored; rejects if one failed. */
    fetchMetricsData(): Promise<void>;
    /** The values of a metric by the labels of its chart ("MMM D"); nothing when they can't be had. */
    getMetricLastPeriodInDays(id: MetricId, period?: Period): Promise<Record<string, number> | undefined>;
  };
  SoundManager: { playNotification(name: 'new_message'): void };
  media: {
    deleteAllCache(done: (deleted: boolean) => void): void;
    /** `path` is the file on the phone, or the address itself when there is none. */
    cachingFile(address: string): Promise<{ path?: string } | undefined>;
  };
  /** A message or a question over everything else, as the system's own alerts are. */
  alert(title: string, text?: string, buttons?: AlertButton[]): void;
}

export interface MetricExtra {
  /** The body weight before this one, since callers change the profile first. */
  old_weight?: number | string;
  /** ISO time of an earlier moment at which it was measured. */
  at?: string;
  /** With this cup of water the day has all that it needs. */
  lastWaterCup?: boolean;
}

export interface AlertButton {
  text: string;
  style?: 'cancel';
  onPress?: () => void;
}

export interface CloudMessaging {
  /** What opens the content of pushes and links. */
  setNavigation(navigation: NavigationProp<Routes>): void;
  getToken(): Promise<string>;
  /** Whether the user lets the app show notifications. Rejects when nobody can tell. */
  checkNotificationPermission(): Promise<boolean>;
  /** The push provider's own analytics. */
  logEvent(name: EventName, properties: Record<string, unknown>): void;
  getSetupRef(): string | undefined;
  /** The device's own id, known before anybody signs in. */
  getAnonymousId(): Promise<string>;
  getRemoteConfigs(): Promise<void>;
  /** Takes the link that started the app ("init") or reached it while it ran ("open"). */
  handleDynamicLink(link: string | null | undefined, from?: 'init' | 'open'): void;
  /** An invitation by the user, as a link to share; null where none can be made. */
  generateDynamicLink(suffix?: string): Promise<string | null>;
  /** Reminds those who haven't signed up yet. */
  reBuildNoSignupNotification(): void;
  reBuildNotificationSystem(settings?: NotificationSystem): void;
  reBuildLiveClassesNotifications(list: unknown[]): void;
  /** While the user is still known: the phone's next one must not get this one's pushes. */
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
    generateDynamicLink: async () => null,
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
    setAdvertiserTrackingEnabled: () => undefined,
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
    updateMetric: async () => undefined,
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
