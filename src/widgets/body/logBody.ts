import { METRIC_IDS, type MetricId, SCREEN_IDS } from '../../api/metricIds';
import type { UserInfo } from '../../api/records';
import { roundToFraction } from '../../helpers/numbers';
import { inTurn } from '../../platform/inTurn';
import { services } from '../../runtime/services';
import { getMetricsFor } from '../../services/metrics';
import { updateUserInfo_async } from '../../store/actions';
import { root } from '../../store/root';
import { rememberUser } from '../../store/state/rememberUser';
import { createWeightBefore } from './weightBefore';

/** A weight is compared with the one before, which has to be reported first. */
const ordered = inTurn();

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
    await services.metrics.updateMetric(id, value, true, { old_weight: await weightBefore.keep() });
    await weightBefore.forget();
  });
  // The measurements and their charts come from there.
  if (isSameUser()) void getMetricsFor(SCREEN_IDS.PERFORMANCE_OVERVIEW);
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
}

/**
 * Saves the user's new weight or body fat with one decimal, and then reports it. Resolves whether the profile was
 * saved; if not, the user has been told.
 */
export async function logBody(
  id: typeof METRIC_IDS.WEIGHT | typeof METRIC_IDS.FAT,
  value: number,
  { info, reload, part, from, onReported }: Saving = {},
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
    reportMeasure(id, rounded, weightBefore).then(onReported, () =>
      services.SentryManager.logInfo('A measure was not reported', undefined, 'metrics'),
    );
  return isSaved;
}
