import { API } from '../api/API';
import { Cache } from '../api/Cache';
import { settings } from '../api/settings';
import { device } from '../platform/device';
import type { EventName } from '../runtime/events';
import { provide, services } from '../runtime/services';
import { runtime } from '../runtime/values';
import { getDataFromLocalStorage } from '../store/localStorage';
import { State } from '../store/state';
import * as Device from './deviceInfo';
import { sharedEvent } from './sharing';
import { getUserInfo, screen, type Traits } from './UserTraits';

type Properties = Record<string, unknown>;

/** The part of a report that callers of `identify` read. There is no context if the report couldn't be built. */
interface Payload {
  context?: { traits?: Traits };
}

/** The events that TikTok gets, with its names for them. */
const BUSINESS_EVENTS = new Map<EventName, string>([
  ['Application Installed', 'InstallApp'],
  ['Application Opened', 'LaunchAPP'],
  ['signup', 'Registration'],
  ['login', 'Login'],
]);

const withValues = (record: Properties): Properties =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined));

const now = () => new Date().toISOString();

let answer: Promise<unknown> | undefined;
/** Shared by all events of one press: on a slow phone, a read for each would delay what the press records. */
function isTrackingEnabled(): Promise<unknown> {
  answer ??= getDataFromLocalStorage('isTrackingEnabled').finally(() => {
    answer = undefined;
  });
  return answer;
}

async function contextOf(traits: Traits) {
  const { trackingUID } = State.getUser().info ?? {};
  // Without a locale this throws, and the report goes out as an error report.
  const [locale] = Device.getLocales() as { languageTag: string }[];
  return {
    app: {
      build: Device.getBuildNumber(),
      name: Device.getApplicationName(),
      namespace: Device.getBundleId(),
      version: Device.getVersion(),
    },
    device: {
      adTrackingEnabled: (await isTrackingEnabled()) ?? false,
      advertisingId: trackingUID || '',
      id: State.getAnonymousId(),
      manufacturer: await Device.getManufacturer(),
      model: Device.getModel(),
      name: await Device.getDeviceName(),
      type: device.platform,
    },
    ip: State.getStartUpData().ip || (await Device.getIpAddress()),
    library: { name: 'trivona', version: Cache.version() },
    locale: locale.languageTag,
    network: {
      bluetooth: Device.isBluetoothEnabled(),
      carrier: await Device.getCarrier(),
      cellular: await Device.isConnectedVia('cellular'),
      wifi: await Device.isConnectedVia('wifi'),
    },
    os: { name: device.platform, version: Device.getSystemVersion() },
    screen,
    timezone: await Device.getTimeZone(),
    traits: withValues(traits),
    userAgent: await Device.getUserAgent(),
  };
}

async function constructAnalyticsObject(
  event: string,
  props: Properties | undefined,
  type: 'track' | 'identify',
): Promise<Payload> {
  const isIdentity = type === 'identify';
  const { id } = State.getUser();
  const timestamp = now();
  try {
    const anonymousId = State.getAnonymousId();
    const traits = await getUserInfo();
    return withValues({
      anonymousId,
      context: await contextOf(isIdentity ? { ...traits, ...props } : traits),
      event: isIdentity ? '' : event,
      integrations: {},
      originalTimestamp: timestamp,
      properties: isIdentity ? {} : props,
      sentAt: now(),
      timestamp,
      type,
      userId: id,
      session_id: runtime.trivona_session_id,
    });
  } catch (error) {
    return withValues({ event: isIdentity ? '' : event, user: id, appversion: Cache.version(), error });
  }
}

const ignored = () => undefined;

async function event(name: EventName, props?: Properties): Promise<void> {
  if (!name) return;
  services.AttributionManager.logEvent(name, props);
  const own = props && { ...props };
  API.trackEvent(await constructAnalyticsObject(name, own, 'track')).catch(ignored);
  const businessEvent = BUSINESS_EVENTS.get(name);
  if (!businessEvent || !settings.tikTok.accessToken) return;
  await import('./TikTokManager')
    .then(({ TikTokManager }) => TikTokManager.logEvent(businessEvent, sharedEvent(name, own)))
    .catch(ignored);
}

async function identify(
  _userId: string,
  traits: Traits,
  callback?: (payload: Payload) => void,
): Promise<void> {
  const payload = await constructAnalyticsObject('', { ...traits }, 'identify');
  API.identifyUser(payload).catch(ignored);
  callback?.(payload);
}

/** The coaching service's own analytics. */
export const TrivonaAnalytics = {
  event,
  identify,
  constructAnalyticsObject,
  setdevicetoken: (_token: string): void => undefined,
};

provide({ TrivonaAnalytics });
