import { type BodyMeasure, isProfileMeasure, METRIC_IDS } from '../../api/metricIds';
import { dayOf } from '../../platform/dates';
import { inTurn } from '../../platform/inTurn';
import { services } from '../../runtime/services';
import { rememberUser } from '../../store/state/rememberUser';
import { momentOfItsOwn } from '../metrics';
import { showMeasure } from './showMeasure';
import { createWeightBefore } from './weightBefore';

/** One at a time: the points for a weight depend on the one before. */
const ordered = inTurn();

/**
 * Reports a body measure taken at `at`. Rejects if the service didn't take it. Weight and body fat, which the profile
 * has too, are shown all the same and sent again later.
 */
export async function reportMeasure(
  id: BodyMeasure,
  value: number,
  at = momentOfItsOwn(),
  weightBefore = createWeightBefore(),
): Promise<void> {
  const isSameUser = rememberUser();
  await ordered(async () => {
    if (!isSameUser()) throw new Error('Its user has left');
    if (!isProfileMeasure(id)) {
      await services.metrics.updateMetric(id, value);
      if (isSameUser()) showMeasure(id, value);
      return;
    }
    if (dayOf(at) === dayOf()) showMeasure(id, value);
    const old_weight = id === METRIC_IDS.WEIGHT ? await weightBefore.keep() : undefined;
    const report = services.metrics.updateMetric(id, value, true, { at, old_weight });
    // Also after a failure: the points for this weight are part of the report that is sent again.
    await report.finally(() => id === METRIC_IDS.WEIGHT && weightBefore.settle(value));
  });
}
