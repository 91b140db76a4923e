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

/** The user whom Customer.io has on this phone, once identified. */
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
  // The user may have signed out meanwhile.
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

/** Called while the user is still known: the next user of this phone must not get these messages. */
function signOut(): void {
  const { id } = State.getUser();
  const token = State.getDeviceToken();
  person = undefined;
  if (id && token) forgetDeviceCustomerIO(String(id), token).catch(() => undefined);
}

/** Tells Customer.io, which sends the marketing messages, who the user is and what happens in the app. */
export const CustomerIOManager = {
  /** Nothing to start: each call carries the credential of the build, or isn't sent without one. */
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
