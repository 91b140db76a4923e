import { services } from '../../runtime/services';
import type { UserId, WaitingKind } from '../../store/keptForUser';
import {
  getDataFromLocalStorage,
  removeDataFromLocalStorage,
  setDataToLocalStorage,
  userKey,
} from '../../store/localStorage';
import { root } from '../../store/root';
import { isAnyKept, KINDS } from './kinds';

/** Stores the guest's id until everything has been handed over, since the app may end before. */
const keyOf = (member: UserId) => userKey('formerGuest', member);

async function handOver(guest: UserId, member: UserId): Promise<void> {
  const kinds = (Object.keys(KINDS) as WaitingKind[]).filter((kind) => !KINDS[kind].isOfPhone);
  const results = await Promise.allSettled(
    kinds.map(async (kind) => {
      if (await isAnyKept(kind, guest)) await (await KINDS[kind].load()).bringAlong?.(guest, member);
    }),
  );
  const failures = results.filter((result) => result.status === 'rejected');
  for (const { reason } of failures) services.SentryManager.logError(reason);
  // What the phone couldn't store is handed over at the next start.
  if (!failures.length) await removeDataFromLocalStorage(keyOf(member));
}

/**
 * Call this for each user who signs in, and at the start. What waits of the guest whom the member was before becomes the
 * member's. Resolves whether there was a guest; never rejects.
 */
export async function joinGuest(member: UserId, guest?: UserId): Promise<boolean> {
  if (guest !== undefined) {
    await setDataToLocalStorage(keyOf(member), guest).catch(services.SentryManager.logError);
    // Before the sign-in is saved, the next start would still be the guest's.
    await root.flush();
  }
  const former = guest ?? (await getDataFromLocalStorage<UserId>(keyOf(member)).catch(() => null));
  if (former === null) return false;
  await handOver(former, member);
  return true;
}
