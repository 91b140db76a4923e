import { sameId } from '../runtime/sameId';
import { services } from '../runtime/services';
import { root } from '../store/root';
import { getWorkoutsRecordsState } from '../store/state/access';
import { rememberUser } from '../store/state/rememberUser';
import { getAC } from '../store/state/signIn';
import { getUser } from '../store/state/user';
import { metricsEndPoints } from './MetricsEndPoints';
import type { SetLogs, SetRecord } from './records';
import { isKeptInVain, isRefusedForGood } from './refusals';
import {
  amongEarlier,
  beginningOf,
  filterRecords,
  has,
  isMarked,
  mergeSets,
  notIn,
  pickSets,
  revertFilterRecords,
  withNewer,
  withUnsent,
} from './setLogs';
import { noteSetNumbers } from './setNumbers';
import { changeCopy, keepInCopy, readCopy, removeFromCopy } from './unsentSets';

type UserId = string | number;

export const saveWorkoutRecord = (data: SetLogs): void => {
  root.dispatch({ type: 'ADD_WORKOUT_RECORD', data });
};

export const lastUpdateWorkoutRecord = (): void => {
  root.dispatch({ type: 'UPDATE_SERVER_LAST_UPDATED_DATE' });
};

export const resetLogsState = (): void => {
  root.dispatch({ type: 'RESET_LOGS' });
};

const storedLogs = (): SetLogs => getWorkoutsRecordsState().logs ?? {};

/** Tells later whether an exercise's list still is the one stored now. */
function rememberLists(): (exercise: string) => boolean {
  const before = storedLogs();
  return (exercise) => storedLogs()[exercise] === before[exercise];
}

const isEmpty = (logs: SetLogs): boolean => !Object.keys(logs).length;

/** Taken by an upload that has no answer yet. */
const underWay = new Set<SetRecord>();

const isUnderWay = ({ signature }: SetRecord): boolean =>
  [...underWay].some((set) => set.signature === signature);

const isUnsent = (set: SetRecord): boolean => isMarked(set) || isUnderWay(set);

/**
 * Uploads the sets that are marked `new`, and then those that wait outside the logs. What fails is due again at a
 * later upload; the caller never hears of it. An answer leaves alone what was saved while it was on its way.
 */
export async function saveUserLoggingSets(logs: SetLogs = {}, token = getAC()): Promise<void> {
  const userId = getUser().id ?? '';
  const taken = filterRecords(logs);
  const isSameUser = rememberUser();
  if (!isEmpty(taken) && !(await upload(taken, userId, token))) return;
  if (!isSameUser()) return;
  if (Object.keys(logs).length > 1) lastUpdateWorkoutRecord();
  await uploadWaitingSets(userId, token);
}

/** Something on the way may have given an empty answer in place of the service: its own list tells. */
const haveArrived = (sets: SetLogs, userId: UserId, token: string): Promise<boolean> =>
  metricsEndPoints.getUserSets(userId, Object.keys(sets).map(Number), token).then(
    ({ data }) => isEmpty(notIn(data?.user_sets ?? {}, sets)),
    () => false,
  );

/**
 * Resolves once the service has answered for all of them. Of what it refuses for good, each set is tried alone; one that
 * it won't ever have goes with the next load of its exercise.
 */
async function send(sets: SetLogs, userId: UserId, token: string): Promise<void> {
  const each = Object.entries(sets).flatMap(([exercise, list]) => list.map((set) => ({ exercise, set })));
  try {
    const { data } = await metricsEndPoints.saveUserSets(sets, token);
    if (!data && !(await haveArrived(sets, userId, token)))
      throw new Error('The service has not got the sets');
  } catch (reason) {
    const isInVain = each.every(({ set }) => set.createdAt && isKeptInVain(reason, set.createdAt));
    if (!isInVain && !isRefusedForGood(reason)) throw reason;
    if (each.length > 1)
      for (const { exercise, set } of each) await send({ [exercise]: [set] }, userId, token);
    else services.SentryManager.logInfo('A set was given up', each[0].set.signature, 'sets');
  }
}

/** Tells whether the service has answered for the sets now. */
async function upload(taken: SetLogs, userId: UserId, token: string): Promise<boolean> {
  const sets = Object.values(taken).flat();
  for (const set of sets) underWay.add(set);
  const isSameUser = rememberUser();
  // The popup stores a list right after it has started the upload: that isn't a later save.
  await undefined;
  const isUnchanged = rememberLists();
  await keepInCopy(userId, taken);
  try {
    await send(taken, userId, token);
    if (isSameUser()) {
      const current = Object.entries(taken).filter(([exercise]) => isUnchanged(exercise));
      saveWorkoutRecord(
        Object.fromEntries(
          current.map(([exercise, sent]) => [exercise, amongEarlier(storedLogs()[exercise], sent)]),
        ),
      );
    }
  } catch {
    // For a user who has left, the safety copy has them.
    if (isSameUser()) {
      const reverted = Object.entries(revertFilterRecords(taken)).map(([exercise, unsent]) => [
        exercise,
        isUnchanged(exercise)
          ? amongEarlier(storedLogs()[exercise], unsent)
          : withUnsent(storedLogs()[exercise], unsent),
      ]);
      saveWorkoutRecord(Object.fromEntries(reverted));
    }
    return false;
  } finally {
    for (const set of sets) underWay.delete(set);
  }
  // The app may end between the two, and start without a line.
  await root.flush();
  await removeFromCopy(userId, taken);
  return true;
}

let isUploadingWaiting = false;

/** A request of their own: what the service may refuse of them must not hold back new sets. */
async function uploadWaitingSets(userId: UserId, token: string): Promise<void> {
  if (isUploadingWaiting) return;
  isUploadingWaiting = true;
  try {
    const waiting = pickSets(notIn(storedLogs(), await readCopy(userId)), (set) => !isUnderWay(set));
    if (isEmpty(waiting)) return;
    await send(waiting, userId, token);
    await removeFromCopy(userId, waiting);
  } catch {
    // The next upload tries again.
  } finally {
    isUploadingWaiting = false;
  }
}

/**
 * Stores the list that the user has saved for an exercise. It replaces the stored one, of which unsent sets of
 * another program day wait outside the logs, over restarts too, and go with the next upload.
 */
export function replaceLoggedSets(exercise: string | number, sets: SetRecord[]): void {
  const { id } = getUser();
  const replaced = (storedLogs()[exercise] ?? []).filter(isUnsent);
  // What was logged before midnight isn't in the new list either, but nobody took it out.
  const days = new Set(sets.map(beginningOf));
  const takenOut = replaced.filter((set) => days.has(beginningOf(set)) && !has(sets, set));
  if (id !== undefined) {
    void changeCopy(id, (copy) => notIn({ [exercise]: takenOut }, mergeSets(copy, { [exercise]: replaced })));
  }
  noteSetNumbers(sets, takenOut);
  saveWorkoutRecord({ [exercise]: sets });
}

/** Fetches earlier sets of the exercises; lists with unsent sets stay as they are. Never fails. */
export async function getUserLoggingSets(
  elementIds: number[] = [],
  userId = getUser().id,
  token = getAC(),
): Promise<void> {
  const isSameUser = rememberUser();
  const isUnchanged = rememberLists();
  try {
    const { data } = await metricsEndPoints.getUserSets(userId, elementIds, token);
    if (!isSameUser()) return;
    const fetched = Object.entries(data.user_sets ?? {}).filter(
      ([exercise]) => isUnchanged(exercise) && !storedLogs()[exercise]?.some(isUnsent),
    );
    saveWorkoutRecord(Object.fromEntries(fetched));
  } catch {
    // The screens do without.
  }
}

/** Empties the logs once all of them have been uploaded and nothing was added since; else uploads the rest. */
export function updateWorkoutLogsState(): void {
  const { lastUpdated, serverLastUpdated } = getWorkoutsRecordsState();
  const logs = storedLogs();
  const isUploaded =
    serverLastUpdated !== undefined &&
    // An upload stores its result and notes itself within the same millisecond.
    Date.parse(lastUpdated ?? '') <= Date.parse(serverLastUpdated) &&
    !Object.values(logs).flat().some(isUnsent);
  if (isUploaded) resetLogsState();
  // Sets may wait outside the logs, too.
  void saveUserLoggingSets(storedLogs());
}

/** Before a page shows what the service makes of all sets: an upload may have failed since. Never rejects. */
export const sendUnsentSets = (): Promise<void> => saveUserLoggingSets(pickSets(storedLogs(), isMarked));

/** For a user who leaves: the logs may be another one's by the time they could be sent. */
export const keepUnsentSets = (userId: UserId, logs: SetLogs): Promise<void> =>
  keepInCopy(userId, pickSets(logs, isUnsent));

/**
 * At the start and after a sign-in: what the service may not have yet is due again. A guest who has become a
 * member brings the sets along.
 */
export async function restoreUnsentSets(guestId?: UserId): Promise<void> {
  const { id } = getUser();
  if (id === undefined) return;
  const isSameUser = rememberUser();
  if (guestId !== undefined && !sameId(guestId, id)) {
    const ofGuest = await readCopy(guestId);
    await keepInCopy(id, ofGuest);
    await removeFromCopy(guestId, ofGuest);
  }
  const unsent = await readCopy(id);
  if (isEmpty(unsent) || !isSameUser()) return;
  const due = Object.entries(unsent).map(([exercise, sets]) => [
    exercise,
    withNewer(storedLogs()[exercise], sets),
  ]);
  saveWorkoutRecord(Object.fromEntries(due));
}
