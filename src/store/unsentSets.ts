import type { SetLogs } from '../api/records';
import { keptForUser, type UserId } from './keptForUser';
import { root } from './root';
import { isMarked, mergeSets, pickSets, withUnsent } from './setLists';
import { getWorkoutsRecordsState } from './state/access';
import { rememberUser } from './state/rememberUser';
import { getUser } from './state/user';

/**
 * Sets that the service may lack. Stored apart from the logs, which may be emptied or replaced before they are sent.
 */
const kept = keptForUser<SetLogs>('unsentSets', (lists) => Object.values(lists).every(Array.isArray));

export const readUnsentSets = async (user: UserId): Promise<SetLogs> => (await kept.read(user)) ?? {};

export async function changeUnsentSets(user: UserId, changed: (unsent: SetLogs) => SetLogs): Promise<void> {
  await kept.change(user, (unsent = {}) => {
    const left = changed(unsent);
    return Object.keys(left).length ? left : undefined;
  });
}

/** Stores the marked sets of the logs, which may be another user's by the time that these sets can be sent. */
export async function keepUnsentSets(user: UserId, logs: SetLogs): Promise<void> {
  const marked = pickSets(logs, isMarked);
  if (Object.keys(marked).length) await changeUnsentSets(user, (unsent) => mergeSets(unsent, marked));
}

/** For a guest who has become a member. */
export const bringSetsAlong = (guest: UserId, member: UserId): Promise<void> =>
  kept.move(guest, member, (moved, unsent = {}) => mergeSets(unsent, moved));

export const storedLogs = (): SetLogs => getWorkoutsRecordsState().logs ?? {};

export const storeLogs = (data: SetLogs): void => {
  root.dispatch({ type: 'ADD_WORKOUT_RECORD', data });
};

/** Returns a function that tells whether an exercise's list is still the same. */
export function rememberLists(): (exercise: string) => boolean {
  const before = storedLogs();
  return (exercise) => storedLogs()[exercise] === before[exercise];
}

/**
 * Marks the unsent sets in the logs, and adds those that are missing there, so that the form offers them for
 * correction.
 */
export async function showUnsentSets(): Promise<void> {
  const { id } = getUser();
  if (id === undefined) return;
  const isSameUser = rememberUser();
  const isUnchanged = rememberLists();
  const unsent = Object.entries(await readUnsentSets(id)).filter(([exercise]) => isUnchanged(exercise));
  if (!unsent.length || !isSameUser()) return;
  storeLogs(
    Object.fromEntries(
      unsent.map(([exercise, sets]) => [exercise, withUnsent(storedLogs()[exercise], sets)]),
    ),
  );
}
