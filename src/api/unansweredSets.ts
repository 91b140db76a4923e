import { randomId } from '../platform/ids';
import { keyValueStore } from '../platform/keyValueStore';
import type { SetLogs } from './records';

/**
 * Copies of the sets that are on their way to the service, per user. The store no longer marks those sets, so
 * without a copy they would be lost if the app ended before the answer.
 */
type Copies = Record<string, SetLogs>;
type UserId = string | number;

let turn = Promise.resolve();

/** One change after the other: each reads what the one before has written. */
function change(userId: UserId, edit: (copies: Copies) => Copies): Promise<void> {
  const key = `unansweredSets@${userId}`;
  const write = async () => {
    const text = await keyValueStore.get(key);
    const copies = edit(text ? JSON.parse(text) : {});
    if (Object.keys(copies).length) await keyValueStore.set(key, JSON.stringify(copies));
    else if (text) await keyValueStore.remove(key);
  };
  // Without room for a copy the upload goes on all the same.
  turn = turn.then(write).catch(() => undefined);
  return turn;
}

/** Resolves, once the copy is written, with the function that removes it. */
export async function keepCopy(userId: UserId, sets: SetLogs): Promise<() => Promise<void>> {
  const id = randomId();
  await change(userId, (copies) => ({ ...copies, [id]: sets }));
  return () => change(userId, ({ [id]: _answered, ...others }) => others);
}

/** Hands out and removes all copies of a user. */
export async function takeCopies(userId: UserId): Promise<SetLogs[]> {
  let taken: SetLogs[] = [];
  await change(userId, (copies) => {
    taken = Object.values(copies);
    return {};
  });
  return taken;
}
