import { metricsEndPoints } from '../api/MetricsEndPoints';
import type { SetLogs, SetRecord } from '../api/records';
import { isKeptInVain, isOfMoment, isRefusedForGood } from '../api/refusals';
import { inTurn } from '../platform/inTurn';
import { services } from '../runtime/services';
import { root } from '../store/root';
import {
  has,
  holds,
  isMarked,
  latestOf,
  mergeSets,
  numberAfter,
  pickSets,
  withoutMark,
} from '../store/setLists';
import { noteSetNumbers } from '../store/setNumbers';
import { beginningOf, loggedOn } from '../store/setSignature';
import { getWorkoutsRecordsState } from '../store/state/access';
import { rememberUser } from '../store/state/rememberUser';
import { getAC } from '../store/state/signIn';
import { getUser } from '../store/state/user';
import {
  bringSetsAlong,
  changeUnsentSets,
  keepUnsentSets,
  readUnsentSets,
  rememberLists,
  showUnsentSets,
  storedLogs,
  storeLogs,
} from '../store/unsentSets';
import { sendWaiting } from './waiting';
import type { Waiting } from './waiting/kinds';

const isEmpty = (logs: SetLogs): boolean => !Object.keys(logs).length;

/** The service may already have had an earlier value of the set. */
const hasValueOf = (list: SetRecord[] = [], set: SetRecord): boolean =>
  list.some(
    (one) =>
      one.signature === set.signature &&
      Number(one.set_count ?? 0) === Number(set.set_count ?? 0) &&
      Number(one.set_weight ?? 0) === Number(set.set_weight ?? 0),
  );

/** Asks for the service's own list, because an empty answer to an upload may come from a proxy. */
const haveArrived = (sets: SetLogs, token: string): Promise<boolean> =>
  metricsEndPoints.getUserSets(getUser().id, Object.keys(sets).map(Number), token).then(
    ({ data }) => isEmpty(pickSets(sets, (set, exercise) => !hasValueOf(data?.user_sets?.[exercise], set))),
    () => false,
  );

/**
 * Signatures of sets that the service has answered with an error. Each is sent alone, after all others, so that they
 * don't hold them up.
 */
const failed = new Set<string>();

function putLast({ signature }: SetRecord): void {
  failed.delete(signature);
  failed.add(signature);
}

/**
 * Signatures of sets that were logged in this run of the app and never sent. Their numbers may still change: another
 * device may have used the same ones.
 */
const neverSent = new Set<string>();
const isNew = ({ signature }: SetRecord): boolean => neverSent.has(signature);

/**
 * Resolves true once none of the sets has to be sent any more. If the service refuses several for good, each is sent
 * alone. A single refused set is given up.
 */
async function send(sets: SetLogs, token = getAC()): Promise<boolean> {
  const each = Object.entries(sets).flatMap(([exercise, list]) => list.map((set) => ({ exercise, set })));
  for (const { set } of each) neverSent.delete(set.signature);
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

/**
 * Removes the marks of these sets in the logs. The form offers marked sets for correction, which must not include sets
 * that are being sent or have arrived.
 */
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
 * The running loads. Sets that are logged meanwhile are sent after them, since only their answers tell whether another
 * device has used the same numbers.
 */
const loads = new Set<Promise<void>>();

/** Exercises whose last load has failed. */
const missed = new Set<number>();

/** Has the numbers of new sets follow those of other devices. A load that has failed is repeated once. */
async function settleNumbers(): Promise<void> {
  await Promise.all(loads);
  const due = [...missed].filter((exercise) => storedLogs()[exercise]?.some(isNew));
  if (due.length) await getUserLoggingSets(due);
}

export const waitingSets: Waiting<SetLogs> = {
  async read(user) {
    await settleNumbers();
    const unsent = await readUnsentSets(user);
    const others = pickSets(unsent, ({ signature }) => !failed.has(signature));
    const alone = [...failed].map((one) => pickSets(unsent, ({ signature }) => signature === one));
    return [others, ...alone].filter((sets) => !isEmpty(sets));
  },
  // Sending a set twice changes nothing.
  hasArrived: null,
  send: (sets) => send(sets),
  async forget(sets, user) {
    for (const { signature } of Object.values(sets).flat()) failed.delete(signature);
    takeMarks(sets);
    // Otherwise the app could end before the logs are saved, and start again with marks on sets that have arrived.
    await root.flush();
    // A set that was corrected meanwhile has to be sent again.
    await changeUnsentSets(user, (unsent) =>
      pickSets(unsent, (set, exercise) => !holds(sets[exercise], set)),
    );
  },
  putOff: showUnsentSets,
  bringAlong: bringSetsAlong,
};

/**
 * Sends marked sets that aren't among the stored unsent ones, because the phone couldn't store them. If an older value
 * of a set is stored, that goes first. Lists that are saved during the read are left out: their own calls send them.
 */
async function sendUnstored(): Promise<void> {
  if (!getAC() || isEmpty(pickSets(storedLogs(), isMarked))) return;
  await settleNumbers();
  const isSameUser = rememberUser();
  const isUnchanged = rememberLists();
  const unsent = await readUnsentSets(getUser().id ?? '');
  if (!isSameUser()) return;
  const isUnstored = (set: SetRecord, exercise: string) =>
    isMarked(set) && isUnchanged(exercise) && !has(unsent[exercise], set);
  const left = mergeSets({}, pickSets(storedLogs(), isUnstored));
  if (!isEmpty(left))
    await send(left).then(
      (isTaken) => isTaken && takeMarks(left),
      () => undefined,
    );
}

/** One after another, so that a correction can't be overtaken by the older value. */
const step = inTurn();

/**
 * Sends the stored unsent sets. They lose their marks, so they can't be corrected meanwhile; after a failure they are
 * marked again.
 */
async function sendKept(): Promise<void> {
  takeMarks(await readUnsentSets(getUser().id ?? ''));
  await sendWaiting('unsentSets');
  await step(sendUnstored);
}

/** Stores the list that the user has saved for an exercise, and sends what is new in it. */
export async function logSets(exercise: string | number, sets: SetRecord[]): Promise<void> {
  const stored = storedLogs()[exercise] ?? [];
  const replaced = stored.filter((set) => !has(sets, set));
  for (const set of sets) if (isMarked(set) && !has(stored, set)) neverSent.add(set.signature);
  // Sets logged before midnight are missing in the new list, too, but the user hasn't removed them.
  const days = new Set(sets.map(beginningOf));
  const takenOut = replaced.filter((set) => days.has(beginningOf(set)));
  for (const { signature } of takenOut) neverSent.delete(signature);
  noteSetNumbers(sets, takenOut.filter(isMarked));
  storeLogs({ [exercise]: sets });
  const due = pickSets({ [exercise]: [...replaced, ...sets] }, isMarked);
  await changeUnsentSets(getUser().id ?? '', (unsent) =>
    pickSets(mergeSets(unsent, due), (set) => !has(takenOut, set)),
  );
  await sendKept();
}

/** Sends all sets that the service may lack. After a failure they stay stored until the next call. */
export async function sendUnsentSets(): Promise<void> {
  await keepUnsentSets(getUser().id ?? '', storedLogs());
  await sendKept();
}

/**
 * Sends all unsent sets. Notes the time if none are left and the logs have several exercises: `updateWorkoutLogsState`
 * may empty the logs then.
 */
export async function saveUserLoggingSets(): Promise<void> {
  await sendUnsentSets();
  const logs = storedLogs();
  const isSent = isEmpty(await readUnsentSets(getUser().id ?? '')) && isEmpty(pickSets(logs, isMarked));
  if (isSent && Object.keys(logs).length > 1) root.dispatch({ type: 'UPDATE_SERVER_LAST_UPDATED_DATE' });
}

/** Empties the logs if all sets have arrived and none were added since. Then sends what is still unsent. */
export function updateWorkoutLogsState(): Promise<void> {
  const { lastUpdated, serverLastUpdated } = getWorkoutsRecordsState();
  const isDone =
    serverLastUpdated !== undefined &&
    // Equal times count, too: an upload may change the logs and note its success within the same millisecond.
    Date.parse(lastUpdated ?? '') <= Date.parse(serverLastUpdated) &&
    isEmpty(pickSets(storedLogs(), isMarked));
  if (isDone) root.dispatch({ type: 'RESET_LOGS' });
  return saveUserLoggingSets();
}

/**
 * For sets that were never sent. If another device has used one of their numbers, they would replace its sets: they are
 * renamed, and returned with their new numbers.
 */
function countOn(exercise: string, sets: SetRecord[], others: SetRecord[]): SetRecord[] {
  if (!sets.some((set) => has(others, set))) return sets;
  const renamed = numberAfter(others, sets);
  noteSetNumbers(renamed, []);
  for (const { signature } of sets) neverSent.delete(signature);
  for (const { signature } of renamed) neverSent.add(signature);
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
    const isOwn = (set: SetRecord) =>
      isMarked(set) || has(before[exercise], set) || has(unsent[exercise], set);
    const sent = stored.filter((set) => isOwn(set) && !isNew(set));
    const own = [...sent, ...countOn(exercise, stored.filter(isNew), [...loaded, ...sent])];
    const all = [...loaded.filter((set) => !has(own, set)), ...own];
    const latest = latestOf(all);
    lists[exercise] = all.filter((set) => latest.includes(set) || own.includes(set));
  }
  storeLogs(lists);
}

/**
 * Loads the service's sets of the exercises' last workout day into the logs: after some years, all sets would be
 * megabytes. Sets that the service lacks stay there, at the end.
 */
export async function getUserLoggingSets(exercises: number[]): Promise<void> {
  const note = (isMissed: boolean) => () => {
    for (const exercise of exercises) missed[isMissed ? 'add' : 'delete'](exercise);
  };
  // The screens also work without earlier sets.
  const loading = load(exercises).then(note(false), note(true));
  loads.add(loading);
  await loading;
  loads.delete(loading);
}
