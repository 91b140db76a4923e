import { METRIC_IDS, type MetricId, SCREEN_IDS } from '../../api/metricIds';
import type { UserInfo } from '../../api/records';
import { roundToFraction } from '../../helpers/numbers';
import { inTurn } from '../../platform/inTurn';
import { services } from '../../runtime/services';
import { persistor } from '../../store';
import { updateUserInfo_async } from '../../store/actions';
import { UserMe } from '../../store/actions/userRefresh';
import {
  getDataFromLocalStorage,
  removeDataFromLocalStorage,
  setDataToLocalStorage,
  userKey,
} from '../../store/localStorage';
import { root } from '../../store/root';
import { State } from '../../store/state';
import { rememberUser } from '../../store/state/rememberUser';
import { getMetricsFor } from '../metrics';
import { createWaitingMeasure, hasArrived, PROFILE_MEASURES, type ProfileMeasure } from './waitingMeasure';
import { createWeightBefore } from './weightBefore';

/** A weight is compared with the one before, which has to be reported first. */
const ordered = inTurn();

/** Under way now. */
let reloads = 0;
const chartsDue = () => userKey('bodyChartsDue', State.getUser().id);

/** The measurements and their charts come from there; until they have, they are due, also after a restart. */
async function reloadMeasures(): Promise<void> {
  const due = chartsDue();
  reloads++;
  if (await getMetricsFor(SCREEN_IDS.PERFORMANCE_OVERVIEW)) {
    // The app may end before it has saved them.
    await persistor.flush();
    await removeDataFromLocalStorage(due);
  }
  reloads--;
}

/** Whether the app has ended before they came, or they couldn't be had. */
const areChartsMissing = async () =>
  !reloads && Boolean(await getDataFromLocalStorage(chartsDue()).catch(() => false));

const isOfProfile = (id: MetricId): id is ProfileMeasure =>
  (PROFILE_MEASURES as readonly string[]).includes(id);

const valueInProfile = (id: ProfileMeasure) =>
  id === METRIC_IDS.WEIGHT ? State.getUserWeight() : State.getUserFat();

/** Reports a measure of the body. Rejects when the service didn't take it. */
export async function reportMeasure(
  id: MetricId,
  value: number,
  weightBefore = createWeightBefore(),
): Promise<void> {
  const isSameUser = rememberUser();
  await ordered(async () => {
    if (!isSameUser()) return;
    void setDataToLocalStorage(chartsDue(), true).catch(() => undefined);
    if (!isOfProfile(id)) return services.metrics.updateMetric(id, value);
    const waiting = createWaitingMeasure(id, 'reported');
    const earlier = await waiting.read();
    if (id === METRIC_IDS.WEIGHT && earlier && (await hasArrived(id, earlier).catch(() => false)))
      await weightBefore.settle(earlier.value);
    await waiting.keep(value);
    await report(id, value, weightBefore);
    await waiting.forget();
  });
  if (isSameUser()) void reloadMeasures();
}

async function report(
  id: ProfileMeasure,
  value: number,
  weightBefore: ReturnType<typeof createWeightBefore>,
) {
  if (id !== METRIC_IDS.WEIGHT) return services.metrics.updateMetric(id, value);
  const old_weight = await weightBefore.keep();
  await services.metrics.updateMetric(id, value, true, { old_weight });
  await weightBefore.settle(value);
}

/** The newest save of each until it is reported: what becomes of it is not yet known. */
const underWay = new Map<ProfileMeasure, symbol>();

/**
 * A save without an answer may have been carried out, or not. The profile of the service tells: what it has is left to
 * be reported, and what it hasn't shows no longer.
 */
async function settleSave(id: ProfileMeasure): Promise<void> {
  const unsure = createWaitingMeasure(id, 'saved');
  const measure = await unsure.read();
  if (!measure || underWay.has(id) || !(await root.dispatch(UserMe())) || underWay.has(id)) return;
  if (valueInProfile(id) === measure.value) await createWaitingMeasure(id, 'reported').keep(measure.value);
  await unsure.forget();
}

async function reportWaiting(id: ProfileMeasure, isSameUser: () => boolean): Promise<boolean> {
  const waiting = createWaitingMeasure(id, 'reported');
  const measure = await waiting.read();
  if (!measure || !isSameUser()) return false;
  const weightBefore = createWeightBefore();
  if (!(await hasArrived(id, measure))) {
    if (!isSameUser()) return false;
    await report(id, measure.value, weightBefore);
  } else if (id === METRIC_IDS.WEIGHT) await weightBefore.settle(measure.value);
  await waiting.forget();
  return true;
}

/**
 * Reports the weight and the body fat that a bad line or a restart has held up, so that charts and points don't wait
 * for the next ones. Resolves whether there was one, and rejects when it failed again.
 */
export async function reportWaitingMeasures(): Promise<boolean> {
  const isSameUser = rememberUser();
  const isReported = await ordered(async () => {
    let isAny = false;
    for (const id of PROFILE_MEASURES) {
      // An earlier one goes before.
      if (isSameUser() && (await reportWaiting(id, isSameUser))) isAny = true;
      if (isSameUser()) await settleSave(id);
      if (isSameUser() && (await reportWaiting(id, isSameUser))) isAny = true;
    }
    return isAny;
  });
  if ((isReported || (await areChartsMissing())) && isSameUser()) void reloadMeasures();
  return isReported;
}

interface Saving {
  /** Goes into the profile with the value. */
  info?: UserInfo;
  /** As `updateUserInfo_async` takes them. */
  reload?: boolean;
  part?: string;
  from?: string;
  /** The service has the value, also for the charts. */
  onReported?: () => void;
  /** It has only the profile; see `reportWaitingMeasures`. */
  onUnreported?: () => void;
}

/** Notes that a measure is on its way into the profile. */
function beginSave(id: ProfileMeasure, value: number) {
  const unsure = createWaitingMeasure(id, 'saved');
  void unsure.keep(value);
  const turn = Symbol(id);
  underWay.set(id, turn);
  /** Tells whether there is no newer one. */
  const end = () => underWay.get(id) === turn && underWay.delete(id);
  return { id, value, end, forget: unsure.forget };
}

/**
 * Saves the user's new weight, body fat or both with one decimal, and then reports them, in the order given. Resolves
 * whether the profile was saved; if not, the user has been told.
 */
export async function logMeasures(
  values: Partial<Record<ProfileMeasure, number>>,
  { info, reload, part, from, onReported, onUnreported }: Saving = {},
): Promise<boolean> {
  // The profile changes at once, also when it can't be saved.
  const weightBefore = createWeightBefore();
  if (METRIC_IDS.WEIGHT in values) void weightBefore.keep();
  const saves = (Object.entries(values) as [ProfileMeasure, number][]).map(([id, value]) =>
    beginSave(id, roundToFraction(value, 1)),
  );
  const measures = saves.map(({ id, value }) => [id === METRIC_IDS.WEIGHT ? 'weight' : 'fat', value]);
  const isSaved = await root.dispatch(
    updateUserInfo_async({ ...info, ...Object.fromEntries(measures) }, reload, part, from),
  );
  if (!isSaved) {
    for (const save of saves) save.end();
    return false;
  }
  const reports = saves.map(({ id, value }) => reportMeasure(id, value, weightBefore));
  void Promise.allSettled(reports).then(async (outcomes) => {
    for (const save of saves) if (save.end()) await save.forget();
    if (outcomes.every(({ status }) => status === 'fulfilled')) {
      onReported?.();
      // The other one may have been refused before, and saved with this one.
      await reportWaitingMeasures().catch(() => undefined);
    } else {
      services.SentryManager.logInfo('A measure was not reported', undefined, 'metrics');
      onUnreported?.();
    }
  });
  return true;
}

/** The same for one of them. */
export const logBody = (id: ProfileMeasure, value: number, saving?: Saving): Promise<boolean> =>
  logMeasures({ [id]: value }, saving);
