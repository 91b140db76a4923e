import { services } from '../../runtime/services';
import type { UserId, WaitingKind } from '../../store/keptForUser';
import { isAnyKept, KINDS } from './kinds';

/** What waits of a guest becomes the member's. Resolves whether the phone could store all of it; never rejects. */
export async function handOver(guest: UserId, member: UserId): Promise<boolean> {
  const kinds = (Object.keys(KINDS) as WaitingKind[]).filter((kind) => !KINDS[kind].isOfPhone);
  const results = await Promise.allSettled(
    kinds.map(async (kind) => {
      if (await isAnyKept(kind, guest)) await (await KINDS[kind].load()).bringAlong?.(guest, member);
    }),
  );
  const failures = results.filter((result) => result.status === 'rejected');
  for (const { reason } of failures) services.SentryManager.logError(reason);
  return !failures.length;
}
