import type { ProfileMeasure } from '../api/metricIds';
import { inTurn } from '../platform/inTurn';
import { keyValueStore } from '../platform/keyValueStore';
import { removeDataFromLocalStorage, setDataToLocalStorage, userKey } from './localStorage';

export type UserId = string | number;

/** All that may wait on the phone for the service. `services/waiting/kinds.ts` tells how each of them gets there. */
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

/** Under these names the phone keeps it: each measure has two of its own. */
export type WaitingName =
  Exclude<WaitingKind, 'savedMeasures'> | `waiting.${ProfileMeasure}.${'saved' | 'reported'}`;

const changes = new Set<Promise<unknown>>();
/** Ends with all that is being kept now. */
export const endOfChanges = (): Promise<unknown> => Promise.all(changes);

/** What keeps something in another way says so here. */
export async function noteChange<Result>(change: Promise<Result>): Promise<Result> {
  changes.add(change);
  return change.finally(() => changes.delete(change));
}

/** What the phone keeps for each of its users under one name, whatever becomes of the app or of their sign-in. */
export function keptForUser<Value extends object>(name: WaitingName, isReadable: (kept: object) => boolean) {
  /** One step after the other: each reads what the one before has written. */
  const step = inTurn();

  /** Rejects when the phone gives no answer: nothing may be written over what it may hold. */
  async function read(user: UserId): Promise<Value | undefined> {
    const text = await keyValueStore.get(userKey(name, user));
    try {
      const kept = JSON.parse(text ?? 'null');
      return kept && isReadable(kept) ? kept : undefined;
    } catch {
      // A spoilt text must not keep later values from being kept.
      return undefined;
    }
  }

  return {
    read: (user: UserId): Promise<Value | undefined> => step(() => read(user)).catch(() => undefined),
    /** Nothing in place of a value removes it. Resolves with what was to be kept; a phone that fails goes on. */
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
    /** What is kept for the one goes over to the other, who may have something, too. */
    move: (from: UserId, to: UserId, join: (moved: Value, kept?: Value) => Value): Promise<void> =>
      step(async () => {
        const moved = await read(from);
        if (!moved) return;
        await setDataToLocalStorage(userKey(name, to), join(moved, await read(to)));
        await removeDataFromLocalStorage(userKey(name, from));
      }).catch(() => undefined),
  };
}
