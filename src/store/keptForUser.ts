import { inTurn } from '../platform/inTurn';
import {
  getDataFromLocalStorage,
  removeDataFromLocalStorage,
  setDataToLocalStorage,
  userKey,
} from './localStorage';

export type UserId = string | number;

/** What the phone keeps for each of its users under one name, whatever becomes of the app or of their sign-in. */
export function keptForUser<Value extends object>(name: string, isReadable: (kept: object) => boolean) {
  /** One step after the other: each reads what the one before has written. */
  const step = inTurn();

  async function read(user: UserId): Promise<Value | undefined> {
    // What can't be read must not keep later values from being kept.
    const kept = await getDataFromLocalStorage<Value>(userKey(name, user)).catch(() => null);
    return kept && isReadable(kept) ? kept : undefined;
  }

  return {
    read: (user: UserId): Promise<Value | undefined> => step(() => read(user)),
    /** Nothing in place of a value removes it. Resolves with what was to be kept; a phone without room goes on. */
    async change(user: UserId, changed: (kept?: Value) => Value | undefined): Promise<Value | undefined> {
      let after: Value | undefined;
      await step(async () => {
        const before = await read(user);
        after = changed(before);
        if (after) await setDataToLocalStorage(userKey(name, user), after);
        else if (before) await removeDataFromLocalStorage(userKey(name, user));
      }).catch(() => undefined);
      return after;
    },
  };
}
