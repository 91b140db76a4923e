import { Cache } from '../api/Cache';
import { withoutTokens } from '../api/withoutTokens';
import { type EventName, sentName } from '../runtime/events';
import { type FacebookProfile, provide, services } from '../runtime/services';
import { State } from '../store/state';
import { kits } from './kits';
import { sharedEvent } from './sharing';

type Properties = Record<string, unknown>;

/** Analytics services must not get links that sign in as the user. */
const blankTokens = (params: Properties): Properties =>
  Object.fromEntries(
    Object.entries(params).map(([name, value]) => [
      name,
      typeof value === 'string' ? withoutTokens(value) : value,
    ]),
  );

export function cleanEvent(name: string, params: Properties): [EventName, Properties] | undefined {
  const event = sentName(name);
  if (event === undefined) return undefined;
  const properties = { ...blankTokens(params), trivona_app_version: Cache.version() };
  if (event !== 'finishworkout') return [event, properties];
  return [event, { ...properties, duration: State.getStopWatchTime().mins }];
}

/**
 * Records an event with every service that needs it, in this order. One that fails ends the round. Other companies only
 * get what `sharing.ts` lists.
 */
function event(name: EventName, params: Properties = {}): void {
  try {
    const cleaned = cleanEvent(name, params);
    if (!cleaned) return;
    const [event, properties] = cleaned;
    services.TrivonaAnalytics.event(event, { ...properties });
    services.CloudMessagingManager.logEvent(event, { ...properties, user_id: State.getUser().id ?? 0 });
    const shared = sharedEvent(event, properties);
    if (shared) services.SentryManager.logEvent(event, { ...shared });
    services.IntercomManager.logEvent(event, { ...properties });
    if (shared) services.screenAnalytics.event(event, { ...shared });
    services.GameballManager.logEvent(event, { ...properties });
  } catch {
    // An analytics error must never stop what the user is doing.
  }
}

async function logInWithPermissions(permissions: string[]): Promise<unknown> {
  const result = await kits.facebook.logIn(permissions);
  return result.isCancelled ? Promise.reject('Cancelled') : result;
}

/** The app's events, and what it uses of Facebook. */
export const FacebookManager = {
  event,
  /** Does nothing: `event` already reports to all services. */
  logEvent: (_name: string, _params?: Properties): void => undefined,
  logInWithPermissions,
  logOut: () => kits.facebook.logOut(),
  getUserInfo: (fields: string[]) =>
    kits.facebook.request(`/me?fields=${fields.join(',')}`) as Promise<FacebookProfile>,
  getCurrentAccessToken: () => kits.facebook.getAccessToken(),
  getSetupRef: () => services.CloudMessagingManager.getSetupRef(),
};

provide({ FacebookManager });
