import { metricsEndPoints } from '../api/MetricsEndPoints';
import type { SetLogs, SetRecord } from '../api/records';
import { isKeptInVain, isOfMoment, isRefusedForGood } from '../api/refusals';
import { services } from '../runtime/services';
import { root } from '../store/root';
import {
  beginningOf,
  has,
  holds,
  isMarked,
  loggedOn,
  mergeSets,
  numberAfter,
  pickSets,
  withoutMark,
} from '../store/setLists';
import { noteSetNumbers } from '../store/setNumbers';
import { getWorkoutsRecordsState } from '../store/state/access';
import { rememberUser } from '../store/state/rememberUser';
import { getAC } from '../store/state/signIn';
import { getUser } from '../store/state/user';
import {
  bringSetsAlong,
  changeUnsentSets,
  keepUnsentSets,
  readUnsentSets,
  showUnsentSets,
  storedLogs,
  storeLogs,
} from '../store/unsentSets';
import { sendWaiting } from './waiting';
import type { Waiting } from './waiting/kinds';

const isEmpty = (logs: SetLogs): boolean => !Object.keys(logs).length;

/** Something on the way may have given an empty answer in place of the service: its own list tells. */
const haveArrived = (sets: SetLogs, token: string): Promise<boolean> =>
  metricsEndPoints.getUserSets(getUser().id, Object.keys(sets).map(Number), token).then(
    ({ data }) => isEmpty(pickSets(sets, (set, exercise) => !has(data?.user_sets?.[exercise], set))),
    () => false,
  );

/**
 * The signatures of sets that the service has answered with an error. Each goes alone, after all others: one that it can't
 * take must not hold them up.
 */
const failed = new Set<string>();

function putLast({ signature }: SetRecord): void {
  failed.delete(signature);
  failed.add(signature);
}

/** Of what the service refuses for good, each set is tried alone. One that it won't ever have is given up. */
async function send(sets: SetLogs, token = getAC()): Promise<boolean> {
  const each = Object.entries(sets).flatMap(([exercise, list]) => list.map((set) => ({ exercise, set })));
  try {
    const { data } = await metricsEndPoints.saveUserSets(sets, token);
    return Boolean(data) || (await haveArrived(sets, token));
  } catch (reason) {
    const isInVain = each.every(({ set }) => isKeptInVain(reason, loggedOn(set)));
    if (!isInVain && !isRefusedForGood(reason)) {
      if (!isOfMoment(reason)) for (const { set } of each) putLast(set);
      throw reason;
    }
    if (each.length === 1)
      services.SentryManager.logInfo('A set was given up', each[0].set.signature, 'sets');
    else for (const { exercise, set } of each) if (!(await send({ [exercise]: [set] }, token))) return false;
    return true;
  }
}

/** The form offers marked sets for correction: not those that are on their way, or have arrived. */
function takeMarks(sets: SetLogs): void {
  const changed: SetLogs = {};
  for (const [exercise, list] of Object.entries(sets)) {
    const stored = storedLogs()[exercise] ?? [];
    const isTaken = (set: SetRecord) => isMarked(set) && holds(list, set);
    if (stored.some(isTaken))
      changed[exercise] = stored.map((set) => (isTaken(set) ? withoutMark(set) : set));
  }
  if (!isEmpty(changed)) storeLogs(changed);
}

/**
 * The loads that are running. Sets that are logged meanwhile are sent after them: only then is it known whether another
 * device has used their numbers.
 */
const loads = new Set<Promise<void>>();

export const waitingSets: Waiting<SetLogs> = {
  async read(user) {
    await Promise.all(loads);
    const unsent = await readUnsentSets(user);
    const others = pickSets(unsent, ({ signature }) => !failed.has(signature));
    const alone = [...failed].map((one) => pickSets(unsent, ({ signature }) => signature === one));
    return [others, ...alone].filter((sets) => !isEmpty(sets));
  },
  // A second request changes nothing.
  hasArrived: null,
  send: (sets) => send(sets),
  async forget(sets, user) {
    for (const { signature } of Object.values(sets).flat()) failed.delete(signature);
    takeMarks(sets);
    // The app may end between the two, and start without a line.
    await root.flush();
    // One that was corrected meanwhile stays.
    await changeUnsentSets(user, (unsent) =>
      pickSets(unsent, (set, exercise) => !holds(sets[exercise], set)),
    );
  },
  putOff: showUnsentSets,
  bringAlong: bringSetsAlong,
};

/** What is marked is there to be corrected: from here on only after a failure. */
async function sendKept(): Promise<void> {
  takeMarks(await readUnsentSets(getUser().id ?? ''));
  // What the phone has no room for goes at once.
  const left = pickSets(storedLogs(), isMarked);
  if (!isEmpty(left))
    await send(left).then(
      (isTaken) => isTaken && takeMarks(left),
      () => undefined,
    );
  await sendWaiting('unsentSets');
}

/** Stores the list that the user has saved for an exercise, and sends what is new in it. */
export async function logSets(exercise: string | number, sets: SetRecord[]): Promise<void> {
  const replaced = (storedLogs()[exercise] ?? []).filter((set) => !has(sets, set));
  // What was logged before midnight isn't in the new list either, but nobody took it out.
  const days = new Set(sets.map(beginningOf));
  const takenOut = replaced.filter((set) => days.has(beginningOf(set)));
  noteSetNumbers(sets, takenOut.filter(isMarked));
  storeLogs({ [exercise]: sets });
  const due = pickSets({ [exercise]: [...replaced, ...sets] }, isMarked);
  await changeUnsentSets(getUser().id ?? '', (unsent) =>
    pickSets(mergeSets(unsent, due), (set) => !has(takenOut, set)),
  );
  await sendKept();
}

/** Sends what the service lacks. What fails is due again on the next occasion. */
export async function sendUnsentSets(): Promise<void> {
  await keepUnsentSets(getUser().id ?? '', storedLogs());
  await sendKept();
}

/** Sends what is left of all logs, and notes when everything has arrived: the next home may empty them then. */
export async function saveUserLoggingSets(): Promise<void> {
  await sendUnsentSets();
  const logs = storedLogs();
  const isSent = isEmpty(await readUnsentSets(getUser().id ?? '')) && isEmpty(pickSets(logs, isMarked));
  if (isSent && Object.keys(logs).length > 1) root.dispatch({ type: 'UPDATE_SERVER_LAST_UPDATED_DATE' });
}

/** Empties the logs if nothing was added since all of them had arrived, and sends the rest. */
export function updateWorkoutLogsState(): Promise<void> {
  const { lastUpdated, serverLastUpdated } = getWorkoutsRecordsState();
  const isDone =
    serverLastUpdated !== undefined &&
    // An upload stores its result and notes itself within the same millisecond.
    Date.parse(lastUpdated ?? '') <= Date.parse(serverLastUpdated) &&
    isEmpty(pickSets(storedLogs(), isMarked));
  if (isDone) root.dispatch({ type: 'RESET_LOGS' });
  return saveUserLoggingSets();
}

/**
 * Renames sets that were never sent if another device has used one of their numbers: they would replace its sets. Returns
 * the sets as they are now.
 */
function countOn(exercise: string, sets: SetRecord[], others: SetRecord[]): SetRecord[] {
  if (!sets.some((set) => has(others, set))) return sets;
  const renamed = numberAfter(others, sets);
  noteSetNumbers(renamed, []);
  void changeUnsentSets(getUser().id ?? '', (unsent) => {
    const left = pickSets(unsent, (set, place) => place !== exercise || !has(sets, set));
    return mergeSets(left, { [exercise]: renamed });
  });
  return renamed;
}

async function load(exercises: number[]): Promise<void> {
  const { id = '' } = getUser();
  const isSameUser = rememberUser();
  const before = mergeSets(await readUnsentSets(id), pickSets(storedLogs(), isMarked));
  const { data } = await metricsEndPoints.getUserSets(id, exercises);
  const unsent = await readUnsentSets(id);
  if (!isSameUser()) return;
  const lists: SetLogs = {};
  for (const [exercise, loaded] of Object.entries(data.user_sets ?? {})) {
    const stored = storedLogs()[exercise] ?? [];
    const isEarlier = (set: SetRecord) => has(before[exercise], set);
    const isLater = (set: SetRecord) => !isEarlier(set) && (isMarked(set) || has(unsent[exercise], set));
    const own = [...stored.filter(isEarlier), ...countOn(exercise, stored.filter(isLater), loaded)];
    lists[exercise] = [...loaded.filter((set) => !has(own, set)), ...own];
  }
  storeLogs(lists);
}

/** Fetches the service's sets of the exercises. Those that it lacks stay in the lists, behind them. Never fails. */
export async function getUserLoggingSets(exercises: number[]): Promise<void> {
  // The screens do without.
  const loading = load(exercises).catch(() => undefined);
  loads.add(loading);
  await loading;
  loads.delete(loading);
}
