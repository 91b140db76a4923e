import { runtime } from '../runtime/values';
import {
  type AppleKit,
  type GoogleKit,
  quietApple,
  quietFacebook,
  quietGoogle,
  quietTwitter,
  type TwitterKit,
} from './accountKits';
import { createQuietLoyalty, type LoyaltyKit } from './loyalty/LoyaltyKit';
import { type FirebaseKit, type HuaweiPushKit, quietFirebase, quietHuaweiPush } from './messaging/pushKits';

type Properties = Record<string, unknown>;

/** Tells which advertisement an install came from. */
export interface AttributionKit {
  start(options: {
    appToken: string;
    /** Before the kit's first report. */
    delaySeconds: number;
    onDeferredLink(link: string): void;
    onAttribution(source: Properties): void;
    onConversionValue(value?: unknown): void;
    onAdNetworkValue(update: Properties): void;
  }): void;
  /** Each parameter goes to the partners and to the callbacks, `partnerOnly` to the partners alone. */
  track(token: string, parameters: Record<string, string>, partnerOnly: Record<string, string>): void;
  updateConversionValue(value: unknown): Promise<void>;
  /** Nothing when the kit doesn't run. */
  getDeviceId(): Promise<string | undefined>;
  isEnabled(): Promise<boolean>;
  /** The user has just answered the question about tracking. */
  readTrackingStatus(): void;
  end(): void;
}

export interface FacebookKit {
  start(): void;
  setAdvertiserTracking(allowed: boolean): void;
  logIn(permissions: string[]): Promise<{ isCancelled?: boolean }>;
  logOut(): void;
  getAccessToken(): Promise<unknown>;
  /** Asks for a path such as "/me?fields=id". */
  request(path: string): Promise<unknown>;
}

/** The conversations of members with their coaches. */
export interface MessengerKit {
  getUnreadCount(): Promise<number | undefined>;
  onUnreadCount(listener: (count: number) => void): void;
  logIn(person: Properties): void;
  update(person: Properties): void;
  logOut(): void;
  open(): void;
  setDeviceToken(token: string): void;
  setInAppMessageVisibility(value: 'VISIBLE' | 'GONE'): void;
  logEvent(name: string, properties: Properties): void;
}

/** Which families of push services an Android phone has. */
export interface PhoneServices {
  hasGoogle(): boolean;
  hasHuawei(): boolean;
}

export interface Kits {
  attribution: AttributionKit;
  facebook: FacebookKit;
  google: GoogleKit;
  apple: AppleKit;
  twitter: TwitterKit;
  messenger: MessengerKit;
  loyalty: LoyaltyKit;
  phoneServices: PhoneServices;
  firebase: FirebaseKit;
  huaweiPush: HuaweiPushKit;
}

/**
 * The kits of other makers, each behind what the app needs of it. A build that has one puts it in with
 * `connect` before the services load; without it that service is off.
 */
export const kits: Kits = {
  attribution: {
    start: () => undefined,
    track: () => undefined,
    updateConversionValue: async () => undefined,
    getDeviceId: async () => undefined,
    isEnabled: async () => false,
    readTrackingStatus: () => undefined,
    end: () => undefined,
  },
  facebook: quietFacebook,
  google: quietGoogle,
  apple: quietApple,
  twitter: quietTwitter,
  messenger: {
    getUnreadCount: async () => undefined,
    onUnreadCount: () => undefined,
    logIn: () => undefined,
    update: () => undefined,
    logOut: () => undefined,
    // Whoever asks for support still has to reach somebody.
    open: () => runtime.navigationRef?.navigate('ContactSupport'),
    setDeviceToken: () => undefined,
    setInAppMessageVisibility: () => undefined,
    logEvent: () => undefined,
  },
  loyalty: createQuietLoyalty(),
  phoneServices: { hasGoogle: () => true, hasHuawei: () => false },
  firebase: quietFirebase,
  huaweiPush: quietHuaweiPush,
};

export const connect = (own: Partial<Kits>): void => {
  Object.assign(kits, own);
};
