import type { ProfileMeasure } from '../api/metricIds';
import { inTurn } from '../platform/inTurn';
import { keyValueStore } from '../platform/keyValueStore';
import { removeDataFromLocalStorage, setDataToLocalStorage, userKey } from './localStorage';

export type UserId = string | number;

/** Everything that can wait on the phone to be sent. `services/waiting/kinds.ts` says how each kind is sent. */
export type WaitingKind =
  | 'waitingReports'
  | 'savedMeasures'
  | 'waitingEfforts'
  | 'unsentSets'
  | 'doneDays'
  | 'unsureProfile'
  | 'mealRatings'
  | 'bankOutcome'
  | 'departures';

/** The names in the phone's storage. Each body measure has two. */
export type WaitingName =
  Exclude<WaitingKind, 'savedMeasures'> | `waiting.${ProfileMeasure}.${'saved' | 'reported'}`;

const changes = new Set<Promise<unknown>>();
/** Resolves when the writes that are running now have ended. */
export const endOfChanges = (): Promise<unknown> => Promise.all(changes);

/** Registers a write that doesn't go through `keptForUser`, so that `endOfChanges` waits for it, too. */
export async function noteChange<Result>(change: Promise<Result>): Promise<Result> {
  changes.add(change);
  return change.finally(() => changes.delete(change));
}

/** Storage for one kind of record, separate for each user. It survives restarts and sign-outs. */
export function keptForUser<Value extends object>(name: WaitingName, isReadable: (kept: object) => boolean) {
  /** Reads and writes run one after another, so that each sees the result of the one before. */
  const step = inTurn();

  /** Rejects when the storage doesn't answer: the value that may be there must not be overwritten. */
  async function read(user: UserId): Promise<Value | undefined> {
    const text = await keyValueStore.get(userKey(name, user));
    try {
      const kept = JSON.parse(text ?? 'null');
      return kept && isReadable(kept) ? kept : undefined;
    } catch {
      // A corrupt value must not keep later ones from being stored.
      return undefined;
    }
  }

  return {
    read: (user: UserId): Promise<Value | undefined> => step(() => read(user)).catch(() => undefined),
    /** The value without changes that a full phone has refused. Waits for running writes, so not for use within one. */
    async readStored(user: UserId): Promise<Value | undefined> {
      await keyValueStore.writing;
      return this.read(user);
    },
    /**
     * If `changed` returns undefined, the value is removed. Resolves with the new value even if it couldn't be stored.
     */
    async change(user: UserId, changed: (kept?: Value) => Value | undefined): Promise<Value | undefined> {
      let after: Value | undefined;
      const change = step(async () => {
        const before = await read(user).catch((error) => {
          after = changed();
          throw error;
        });
        after = changed(before);
        if (after) await setDataToLocalStorage(userKey(name, user), after);
        else if (before) await removeDataFromLocalStorage(userKey(name, user));
      }).catch(() => undefined);
      await noteChange(change);
      return after;
    },
    /**
     * Moves one user's value to another user, who may already have one. Rejects if the phone couldn't store it, and then
     * has moved nothing.
     */
    move: (from: UserId, to: UserId, join: (moved: Value, kept?: Value) => Value): Promise<void> =>
      step(async () => {
        const moved = await read(from);
        if (!moved) return;
        // In one write: if the app ended in between, both users would have it.
        await keyValueStore.multiSet([
          [userKey(name, to), JSON.stringify(join(moved, await read(to)))],
          [userKey(name, from), 'null'],
        ]);
        await removeDataFromLocalStorage(userKey(name, from));
      }),
  };
}
