import {
  forgetDeviceCustomerIO,
  identifyCustomerIO,
  setDeviceTokenCustomerIO,
  trackCustomerIO,
} from '../api/outsideCalls';
import { provide } from '../runtime/services';
import { State } from '../store/state';
import { sharedEvent } from './sharing';

type Properties = Record<string, unknown>;

/** Whom the service knows this phone by, since the last identification. */
let person: string | undefined;

async function identifyUser(): Promise<boolean> {
  const { id, username, info } = State.getUser();
  if (!id) return false;
  const userId = String(id);
  const languageOverride = State.isArabicLang() ? 'ar' : 'en';
  person = undefined;
  try {
    await identifyCustomerIO(userId, { email: username, userId, name: info?.name ?? '', languageOverride });
  } catch {
    return false;
  }
  // Somebody may have signed out meanwhile.
  if (State.getUser().id !== id) return false;
  person = userId;
  return true;
}

const track = (type: 'event' | 'screen', name: string, data: Properties = {}): void => {
  trackCustomerIO(person, { type, name, data, anonymous_id: State.getAnonymousId() }).catch(() => undefined);
};

async function setdevicetoken(token: string): Promise<void> {
  if (!(await identifyUser()) || !person) return;
  await setDeviceTokenCustomerIO(person, token).catch(() => undefined);
}

/** While the user is still known: the phone's next one must not get this one's messages. */
function signOut(): void {
  const { id } = State.getUser();
  const token = State.getDeviceToken();
  person = undefined;
  if (id && token) forgetDeviceCustomerIO(String(id), token).catch(() => undefined);
}

/** The service that sends the messages which the marketing plans. */
export const CustomerIOManager = {
  /** The calls need no start: each carries the build's credential, or isn't sent without one. */
  init: (): void => undefined,
  identifyUser,
  logEvent(name: string, properties?: Properties): void {
    const shared = sharedEvent(name, properties);
    if (shared) track('event', name, shared);
  },
  setScreen: (name: string, properties?: Properties): void => track('screen', name, properties),
  setdevicetoken,
  signOut,
};

provide({ CustomerIOManager });
