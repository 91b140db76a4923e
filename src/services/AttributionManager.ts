import type { UserInfo } from '../api/records';
import { settings } from '../api/settings';
import { withoutTokens } from '../api/withoutTokens';
import { attInitWaitTimeSeconds } from '../helpers/startDelays';
import { device } from '../platform/device';
import { getStartLink } from '../platform/links';
import { getAdvertisingId, trackingPermission } from '../platform/tracking';
import type { EventName } from '../runtime/events';
import { provide, services } from '../runtime/services';
import { runtime } from '../runtime/values';
import { internalUserUpdateInfo } from '../store/actions/userReport';
import { root } from '../store/root';
import { State } from '../store/state';
import { rememberUser } from '../store/state/rememberUser';
import { kits } from './kits';
import { sharedEvent } from './sharing';

type Properties = Record<string, unknown>;
type EventTokens = Record<string, Partial<Record<'android' | 'ios', string>>>;

const record = (name: EventName, properties?: Properties) =>
  services.TrivonaAnalytics.event(name, properties);

function guarded(step: () => void): void {
  try {
    step();
  } catch (error) {
    services.SentryManager.logError(error);
  }
}

const SOURCE_FIELDS = [
  'trackerToken',
  'trackerName',
  'network',
  'campaign',
  'adgroup',
  'creative',
  'clickLabel',
  'adid',
  'fbInstallReferrer',
  'costType',
  'costAmount',
  'costCurrency',
];

async function recordStartLink(): Promise<void> {
  const link = await getStartLink();
  if (link) record('APP_InitialURL', { url: withoutTokens(link) });
}

function startKit(): void {
  const appToken = settings.attribution.appTokens[device.platform];
  if (!appToken) return;
  kits.attribution.start({
    appToken,
    delaySeconds: attInitWaitTimeSeconds,
    onDeferredLink: (link) => guarded(() => record('Adjust_Deeplink', { deeplink: withoutTokens(link) })),
    onAttribution: (source) =>
      guarded(() =>
        record('Adjust_Attribution', Object.fromEntries(SOURCE_FIELDS.map((name) => [name, source[name]]))),
      ),
    onConversionValue: (conversionValue) => record('Adjust_Conv_Update_Callback', { conversionValue }),
    onAdNetworkValue: (update) => record('Adjust_SKADN_Update_Callback', { ...update }),
  });
}

/** Applies the conversion values that the server sent before the kit was running. */
function applyWaitingValues(): void {
  for (const { name, value } of runtime.attributionEvents) {
    if (name !== 'update_skadn_conv_value') continue;
    guarded(() => {
      updateConversionValue(value);
      record('Adjust_SKADN_Update', { value, from: 'attribution_events' });
    });
  }
  runtime.attributionEvents = [];
}

function init(): void {
  if (runtime.attributionSdkInitiated) return;
  recordStartLink().catch(services.SentryManager.logError);
  record('Attribution_Init');
  guarded(() => {
    startKit();
    runtime.attributionSdkInitiated = true;
    setTimeout(applyWaitingValues, (attInitWaitTimeSeconds + 1) * 1000);
  });
}

async function requestTrackingPermission(): Promise<boolean> {
  if (device.platform !== 'ios') return true;
  try {
    const { granted } = await trackingPermission.request();
    guarded(() => kits.attribution.readTrackingStatus());
    return granted;
  } catch {
    return false;
  }
}

async function updateConversionValue(value: unknown): Promise<void> {
  try {
    await kits.attribution.updateConversionValue(value);
  } catch (error) {
    record('Adjust_SKADN_Update_error', { error: error instanceof Error ? error.message : error });
  }
}

/** The name that the attribution service has for an event; "" for events that it doesn't get, which are most. */
export function getEventToken(name: string): string {
  const tokens = JSON.tryParse<EventTokens>(settings.attribution.eventTokens);
  const key = Object.keys(tokens).find((event) => event.toLowerCase() === name.toLowerCase());
  return (key && tokens[key][device.platform]) || '';
}

const textOf = (value: unknown): string => {
  if (value == null) throw new Error('The kit takes no empty values');
  return String(value);
};

function logEvent(name: string, params: Properties = {}): void {
  try {
    const { hashed_email_address, hashed_phone_number } = State.getUser();
    const token = getEventToken(name);
    const shared = sharedEvent(name, params);
    if (!token || !shared) return;
    const parameters = Object.entries(shared).map(([key, value]) => [key, textOf(value)]);
    kits.attribution.track(token, Object.fromEntries(parameters), {
      ...(hashed_email_address && { hashed_email_address }),
      ...(hashed_phone_number && { hashed_phone_number }),
    });
  } catch {
    // The event is lost: analytics must never disturb the user.
  }
}

/** Saves an id of this device in the user's profile. */
function keep(ids: UserInfo): void {
  root.dispatch({ type: 'SetInfo', data: ids });
  void root.dispatch(internalUserUpdateInfo({ ...ids }, true));
}

async function getTrackingUID(): Promise<void> {
  const isSameUser = rememberUser();
  try {
    const advertisingId = getAdvertisingId();
    if (advertisingId !== undefined) keep({ trackingUID: advertisingId });
  } catch {
    services.SentryManager.logMessage(`error in getTrackingUID ${device.platform}`);
  }
  try {
    const adjustUID = await kits.attribution.getDeviceId();
    if (adjustUID !== undefined && isSameUser()) keep({ adjustUID, appsFlyerUID: '' });
  } catch {
    // Tried again at the next sign-in or profile load.
  }
}

/** Reports installs and events to the service that finds out which advertisement brought the user. */
export const AttributionManager = {
  init,
  requestTrackingPermission,
  updateConversionValue,
  logEvent,
  getEventToken,
  getTrackingUID,
  isTrackingEnabled(callback: (enabled: boolean) => void, failure: (enabled: false) => void): void {
    kits.attribution.isEnabled().then(callback, () => failure(false));
  },
  componentWillUnmount(): void {
    try {
      kits.attribution.end();
    } catch {
      // The app is closing anyway.
    }
  },
};

provide({ AttributionManager });
