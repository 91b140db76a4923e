import { inTurn } from '../platform/inTurn';
import { keyValueStore } from '../platform/keyValueStore';
import type { SetLogs, SetRecord } from './records';
import { mergeSets, withoutSets } from './setLogs';

/**
 * A safety copy for each user of this phone: the sets that the service may not have yet, whatever becomes of the
 * store. A set leaves it only once the service has answered for it, or its user has replaced it.
 */
type UserId = string | number;

const keyOf = (userId: UserId) => `unsentSets@${userId}`;

/** One step after the other: each reads what the one before has written. */
const step = inTurn();

const isSet = (value: unknown): value is SetRecord =>
  typeof value === 'object' && value !== null && 'signature' in value;

/** What can't be read counts as empty: it must not keep later sets from being kept. */
function parse(text: string | null): SetLogs {
  try {
    const lists = Object.entries(JSON.parse(text ?? '{}') ?? {});
    return Object.fromEntries(
      lists.filter(([, sets]) => Array.isArray(sets) && sets.every(isSet)),
    ) as SetLogs;
  } catch {
    return {};
  }
}

/** Resolves once the copy is written. A phone without room for one is no reason to disturb anybody. */
export function changeCopy(userId: UserId, change: (copy: SetLogs) => SetLogs): Promise<void> {
  const key = keyOf(userId);
  return step(async () => {
    const text = await keyValueStore.get(key);
    const copy = change(parse(text));
    if (Object.keys(copy).length) await keyValueStore.set(key, JSON.stringify(copy));
    else if (text !== null) await keyValueStore.remove(key);
  }).catch(() => undefined);
}

export const keepInCopy = (userId: UserId, sets: SetLogs) =>
  changeCopy(userId, (copy) => mergeSets(copy, sets));

/** A set that was changed since stays. */
export const removeFromCopy = (userId: UserId, answered: SetLogs) =>
  changeCopy(userId, (copy) => withoutSets(copy, answered));

export const readCopy = (userId: UserId): Promise<SetLogs> =>
  step(async () => parse(await keyValueStore.get(keyOf(userId)))).catch(() => ({}));
