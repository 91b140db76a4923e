import { root } from '../store/root';
import { getWorkoutsRecordsState } from '../store/state/access';
import { rememberUser } from '../store/state/rememberUser';
import { getAC } from '../store/state/signIn';
import { getUser } from '../store/state/user';
import { metricsEndPoints } from './MetricsEndPoints';
import type { SetLogs, SetRecord } from './records';
import { filterRecords, isMarked, revertFilterRecords, withUnsent } from './setLogs';
import { keepCopy, takeCopies } from './unansweredSets';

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

const pick = (logs: SetLogs, isWanted: (exercise: string) => boolean): SetLogs =>
  Object.fromEntries(Object.entries(logs).filter(([exercise]) => isWanted(exercise)));

/** Taken by an upload that has no answer yet. */
const underWay = new Set<SetRecord>();

const isUnsent = (set: SetRecord): boolean => isMarked(set) || underWay.has(set);

/**
 * Uploads the sets that are marked `new`. What fails is marked again for a later upload; the caller never hears
 * of it. An answer leaves alone what was saved while it was on its way.
 */
export async function saveUserLoggingSets(logs: SetLogs = {}, token = getAC()): Promise<void> {
  const taken = filterRecords(logs);
  const isWholeLog = Object.keys(logs).length > 1;
  if (!Object.keys(taken).length) {
    if (isWholeLog) lastUpdateWorkoutRecord();
    return;
  }
  const sets = Object.values(taken).flat();
  for (const set of sets) underWay.add(set);
  const isSameUser = rememberUser();
  // The popup stores a list right after it has started the upload: that isn't a later save.
  await undefined;
  const isUnchanged = rememberLists();
  const removeCopy = await keepCopy(getUser().id ?? '', taken);
  try {
    await metricsEndPoints.saveUserSets(taken, token);
    if (isSameUser()) {
      saveWorkoutRecord(pick(taken, isUnchanged));
      if (isWholeLog) lastUpdateWorkoutRecord();
    }
  } catch {
    // The copy of a user who has left stays for the next start.
    if (!isSameUser()) return;
    const reverted = Object.entries(revertFilterRecords(taken)).map(([exercise, unsent]) => [
      exercise,
      isUnchanged(exercise) ? unsent : withUnsent(storedLogs()[exercise], unsent),
    ]);
    saveWorkoutRecord(Object.fromEntries(reverted));
  } finally {
    for (const set of sets) underWay.delete(set);
  }
  await removeCopy();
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
    const isReplaceable = (exercise: string) =>
      isUnchanged(exercise) && !storedLogs()[exercise]?.some(isUnsent);
    saveWorkoutRecord(pick(data.user_sets ?? {}, isReplaceable));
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
  else if (Object.keys(logs).length) saveUserLoggingSets(logs);
}

/** At the start: what the last run sent without hearing an answer is due again. */
export async function markUnansweredSets(): Promise<void> {
  const { id } = getUser();
  if (id === undefined) return;
  for (const sets of await takeCopies(id)) {
    const due = Object.entries(sets).map(([exercise, unsent]) => [
      exercise,
      withUnsent(storedLogs()[exercise], unsent),
    ]);
    saveWorkoutRecord(Object.fromEntries(due));
  }
}
