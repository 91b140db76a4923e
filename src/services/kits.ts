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
import { phoneAccounts } from './phoneAccounts';

type Properties = Record<string, unknown>;

export interface AttributionKit {
  start(options: {
    appToken: string;
    /** How long the kit waits before its first report. */
    delaySeconds: number;
    onDeferredLink(link: string): void;
    onAttribution(source: Properties): void;
    onConversionValue(value?: unknown): void;
    onAdNetworkValue(update: Properties): void;
  }): void;
  /** `parameters` go to the partners and to the callbacks, `partnerOnly` only to the partners. */
  track(token: string, parameters: Record<string, string>, partnerOnly: Record<string, string>): void;
  updateConversionValue(value: unknown): Promise<void>;
  /** Undefined if the kit isn't running. */
  getDeviceId(): Promise<string | undefined>;
  isEnabled(): Promise<boolean>;
  /** Called when the user has answered the tracking question. */
  readTrackingStatus(): void;
  end(): void;
}

/** Facebook hears of nobody until `logIn` is called. */
export interface FacebookKit {
  /** Signs out first, so that Facebook asks for the account. */
  logIn(permissions: string[]): Promise<{ isCancelled?: boolean }>;
  logOut(): Promise<void>;
  getAccessToken(): Promise<string | undefined>;
  /** A path of Facebook's API, such as "/me?fields=id". */
  request(path: string): Promise<unknown>;
}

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
 * Other companies' SDKs, each reduced to what the app needs. A build that has one passes it to `connect` before the
 * services load. Otherwise the placeholder here turns that service off.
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
    // Users who want support still get the contact form.
    open: () => runtime.navigationRef?.navigate('ContactSupport'),
    setDeviceToken: () => undefined,
    setInAppMessageVisibility: () => undefined,
    logEvent: () => undefined,
  },
  loyalty: createQuietLoyalty(),
  phoneServices: { hasGoogle: () => true, hasHuawei: () => false },
  firebase: quietFirebase,
  huaweiPush: quietHuaweiPush,
  ...phoneAccounts,
};

export const connect = (own: Partial<Kits>): void => {
  Object.assign(kits, own);
};
