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

/**
 * A sign-out on this phone that the service doesn't know about yet. Until it does, it goes on sending that user's
 * pushes here.
 */
interface Departure {
  /** Milliseconds since 1970. Also names the entry in the protected store with the user's access token. */
  at: number;
  userId: string | number;
  deviceToken: string;
}

/** One list for the phone, stored under the user "". */
const departures = keptForUser<Departure[]>('departures', Array.isArray);

/** Serialized, so that a departure isn't read before its token is stored. */
const step = inTurn();

const keyOf = ({ at }: Departure) => `departure.${at}`;

const without = (kept: Departure[], { at }: Departure) => kept.filter((other) => other.at !== at);

const isBack = ({ userId }: Departure) => sameId(userId, State.getUser().id);

/** The account may have been deleted without an answer: then removes what is left of it here. */
async function forgetIfDeleted(user: Departure['userId']): Promise<void> {
  if (!sameId((await readDeletion())?.user, user)) return;
  const { leaveDeletedAccount } = await import('../leaveDeletedAccount');
  await leaveDeletedAccount(user);
}

/** Removes this phone from the user's account. Without a valid token there is nothing to do. */
async function tellServices(departure: Departure, token: string | null): Promise<void> {
  const { userId, deviceToken } = departure;
  if (!token || isBack(departure)) return;
  // Customer.io sends messages on its own, and may also have missed the sign-out.
  forgetDeviceCustomerIO(String(userId), deviceToken).catch(() => undefined);
  const account = API.callsWith(token);
  try {
    const { info } = await account.UserMe();
    // If the user has another phone by now, that one goes on getting pushes.
    const isOnOther = info?.device_token && info.device_token !== deviceToken;
    if (!isOnOther && !isBack(departure)) await account.UserUpdateInfo({ device_token: '' });
  } catch (reason) {
    if (!isTokenRefused(reason)) throw reason;
    await forgetIfDeleted(userId);
  }
}

async function forget(departure: Departure): Promise<void> {
  // The list comes last, because nothing else knows about the token.
  await protectedStore.remove(keyOf(departure));
  await departures.change('', (kept = []) => {
    const others = without(kept, departure);
    return others.length ? others : undefined;
  });
}

export const waitingDepartures: Waiting<Departure> = {
  read: () => step(async () => (await departures.read('')) ?? []),
  hasArrived: null,
  send: async (departure) => tellServices(departure, await protectedStore.get(keyOf(departure))),
  forget,
  putOff: (departure) => departures.change('', (kept = []) => [...without(kept, departure), departure]),
  bringAlong: null,
};

/** Has the service told that a user has signed out, now or when there is a connection. */
export async function depart(user: Omit<Departure, 'at'>, token: string): Promise<void> {
  const departure = { ...user, at: Date.now() };
  const isStored = await step(async () => {
    await departures.change('', (kept = []) => [...kept, departure]);
    await protectedStore.set(keyOf(departure), token);
    return (await departures.read(''))?.some(({ at }) => at === departure.at);
  }).catch(() => false);
  if (isStored) return sendWaiting();
  // On a full phone there is no second attempt.
  await tellServices(departure, token).finally(() => forget(departure));
}
