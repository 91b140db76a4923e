import { API } from '../../api/API';
import { forgetDeviceCustomerIO } from '../../api/outsideCalls';
import { inTurn } from '../../platform/inTurn';
import { protectedStore } from '../../platform/protectedStore';
import { sameId } from '../../runtime/sameId';
import { isTokenRefused } from '../../store/actions/protocol';
import { keptForUser } from '../../store/keptForUser';
import { State } from '../../store/state';
import { readDeletion } from '../askedDeletion';
import { sendWaiting } from '../waiting';
import type { Waiting } from '../waiting/kinds';

/** Somebody has left this phone, to which the service still sends that one's pushes. */
interface Departure {
  /** In milliseconds since 1970: names the entry of the protected store that holds the access token. */
  at: number;
  userId: string | number;
  deviceToken: string;
}

/** The phone's own, whoever uses it next. */
const departures = keptForUser<Departure[]>('departures', Array.isArray);

/** Nobody reads a departure before its token is stored. */
const step = inTurn();

const keyOf = ({ at }: Departure) => `departure.${at}`;

const without = (kept: Departure[], { at }: Departure) => kept.filter((other) => other.at !== at);

const isBack = ({ userId }: Departure) => sameId(userId, State.getUser().id);

/** Whoever left before their deletion was answered to anybody finds nothing again. */
async function forgetIfDeleted(user: Departure['userId']): Promise<void> {
  if (!sameId((await readDeletion())?.user, user)) return;
  const { leaveDeletedAccount } = await import('../leaveDeletedAccount');
  await leaveDeletedAccount(user);
}

/** Without a token, or with one that counts no longer, there is nothing left to be said. */
async function tellServices(departure: Departure): Promise<void> {
  const { userId, deviceToken } = departure;
  const token = await protectedStore.get(keyOf(departure));
  if (!token || isBack(departure)) return;
  // The planned messages come from elsewhere, where the sign-out may have been missed as well.
  forgetDeviceCustomerIO(String(userId), deviceToken).catch(() => undefined);
  const account = API.callsWith(token);
  try {
    const { info } = await account.UserMe();
    // By now the user may have another phone, which goes on getting them.
    const isOnOther = info?.device_token && info.device_token !== deviceToken;
    if (!isOnOther && !isBack(departure)) await account.UserUpdateInfo({ device_token: '' });
  } catch (reason) {
    if (!isTokenRefused(reason)) throw reason;
    await forgetIfDeleted(userId);
  }
}

export const waitingDepartures: Waiting<Departure> = {
  read: () => step(async () => (await departures.read('')) ?? []),
  hasArrived: null,
  send: tellServices,
  forget: async (departure) => {
    // The list comes last: it alone knows of the token.
    await protectedStore.remove(keyOf(departure));
    await departures.change('', (kept = []) => {
      const others = without(kept, departure);
      return others.length ? others : undefined;
    });
  },
  putOff: (departure) => departures.change('', (kept = []) => [...without(kept, departure), departure]),
  bringAlong: null,
};

/** Tells the service, now or as soon as it can hear it. */
export async function depart(user: Omit<Departure, 'at'>, token: string): Promise<void> {
  const departure = { ...user, at: Date.now() };
  await step(async () => {
    await departures.change('', (kept = []) => [...kept, departure]);
    await protectedStore.set(keyOf(departure), token);
  });
  await sendWaiting();
}
