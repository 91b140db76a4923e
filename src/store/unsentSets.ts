import type { SetLogs } from '../api/records';
import { keptForUser, type UserId } from './keptForUser';
import { root } from './root';
import { isMarked, mergeSets, pickSets, withUnsent } from './setLists';
import { getWorkoutsRecordsState } from './state/access';
import { rememberUser } from './state/rememberUser';
import { getUser } from './state/user';

/** The sets that the service may not have yet, whatever becomes of the logs. */
const kept = keptForUser<SetLogs>('unsentSets', (lists) => Object.values(lists).every(Array.isArray));

export const readUnsentSets = async (user: UserId): Promise<SetLogs> => (await kept.read(user)) ?? {};

export async function changeUnsentSets(user: UserId, changed: (unsent: SetLogs) => SetLogs): Promise<void> {
  await kept.change(user, (unsent = {}) => {
    const left = changed(unsent);
    return Object.keys(left).length ? left : undefined;
  });
}

/** The logs may be another user's by the time their marked sets could be sent. */
export const keepUnsentSets = (user: UserId, logs: SetLogs): Promise<void> =>
  changeUnsentSets(user, (unsent) => mergeSets(unsent, pickSets(logs, isMarked)));

/** The sets of a guest are those of the member that the guest has become. */
export const bringSetsAlong = (guest: UserId, member: UserId): Promise<void> =>
  kept.move(guest, member, (moved, unsent = {}) => mergeSets(unsent, moved));

export const storedLogs = (): SetLogs => getWorkoutsRecordsState().logs ?? {};

export const storeLogs = (data: SetLogs): void => {
  root.dispatch({ type: 'ADD_WORKOUT_RECORD', data });
};

/** Tells later whether an exercise's list still is the one stored now. */
function rememberLists(): (exercise: string) => boolean {
  const before = storedLogs();
  return (exercise) => storedLogs()[exercise] === before[exercise];
}

/** Marks in the logs what the service lacks: it is there to be corrected. */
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
