import { METRIC_IDS, type MetricId, SCREEN_IDS } from '../../api/metricIds';
import type { UserInfo } from '../../api/records';
import { roundToFraction } from '../../helpers/numbers';
import { inTurn } from '../../platform/inTurn';
import { services } from '../../runtime/services';
import { getMetricsFor } from '../../services/metrics';
import { updateUserInfo_async } from '../../store/actions';
import { root } from '../../store/root';
import { rememberUser } from '../../store/state/rememberUser';
import { createWaitingWeight, hasArrived } from './waitingWeight';
import { createWeightBefore } from './weightBefore';

/** A weight is compared with the one before, which has to be reported first. */
const ordered = inTurn();

/** The measurements and their charts come from there. */
const reloadMeasures = () => void getMetricsFor(SCREEN_IDS.PERFORMANCE_OVERVIEW);

/** Reports a measure of the body. Rejects when the service didn't take it. */
export async function reportMeasure(
  id: MetricId,
  value: number,
  weightBefore = createWeightBefore(),
): Promise<void> {
  const isSameUser = rememberUser();
  await ordered(async () => {
    if (!isSameUser()) return;
    if (id !== METRIC_IDS.WEIGHT) return services.metrics.updateMetric(id, value);
    const waiting = createWaitingWeight();
    const earlier = await waiting.read();
    if (earlier && (await hasArrived(earlier).catch(() => false))) await weightBefore.settle(earlier.value);
    await waiting.keep(value);
    await reportWeight(value, weightBefore);
    await waiting.forget();
  });
  if (isSameUser()) reloadMeasures();
}

async function reportWeight(value: number, weightBefore: ReturnType<typeof createWeightBefore>) {
  const old_weight = await weightBefore.keep();
  await services.metrics.updateMetric(METRIC_IDS.WEIGHT, value, true, { old_weight });
  await weightBefore.settle(value);
}

/**
 * Reports the weight whose report failed, so that its points don't wait for the next one. Resolves whether there was
 * one, and rejects when it failed again.
 */
export async function reportWaitingWeight(): Promise<boolean> {
  const isSameUser = rememberUser();
  const isReported = await ordered(async () => {
    if (!isSameUser()) return false;
    const waiting = createWaitingWeight();
    const weight = await waiting.read();
    if (!weight) return false;
    const weightBefore = createWeightBefore();
    if (await hasArrived(weight)) await weightBefore.settle(weight.value);
    else if (isSameUser()) await reportWeight(weight.value, weightBefore);
    await waiting.forget();
    return true;
  });
  if (isReported && isSameUser()) reloadMeasures();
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
  /** It has only the profile; see `reportWaitingWeight`. */
  onUnreported?: () => void;
}

/**
 * Saves the user's new weight or body fat with one decimal, and then reports it. Resolves whether the profile was
 * saved; if not, the user has been told.
 */
export async function logBody(
  id: typeof METRIC_IDS.WEIGHT | typeof METRIC_IDS.FAT,
  value: number,
  { info, reload, part, from, onReported, onUnreported }: Saving = {},
): Promise<boolean> {
  const rounded = roundToFraction(value, 1);
  // The profile changes at once, also when it can't be saved.
  const weightBefore = createWeightBefore();
  if (id === METRIC_IDS.WEIGHT) void weightBefore.keep();
  const field = id === METRIC_IDS.WEIGHT ? 'weight' : 'fat';
  const isSaved = await root.dispatch(
    updateUserInfo_async({ ...info, [field]: rounded }, reload, part, from),
  );
  if (isSaved)
    reportMeasure(id, rounded, weightBefore).then(onReported, () => {
      services.SentryManager.logInfo('A measure was not reported', undefined, 'metrics');
      onUnreported?.();
    });
  return isSaved;
}
