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
 * Reports a body measure taken at `at`. Resolves whether the service has it. If not, weight and body fat are sent again
 * later; for the others, which aren't, this rejects.
 */
export async function reportMeasure(
  id: BodyMeasure,
  value: number,
  at = momentOfItsOwn(),
  weightBefore = createWeightBefore(),
): Promise<boolean> {
  const isSameUser = rememberUser();
  return ordered(async () => {
    if (!isSameUser()) return false;
    if (!isProfileMeasure(id)) {
      const isTaken = await services.metrics.updateMetric(id, value);
      if (isSameUser()) showMeasure(id, value);
      return isTaken;
    }
    if (dayOf(at) === dayOf()) showMeasure(id, value);
    const old_weight = id === METRIC_IDS.WEIGHT ? await weightBefore.keep() : undefined;
    const isTaken = await services.metrics.updateMetric(id, value, true, { at, old_weight });
    // Also if it waits: the points for this weight are part of the report.
    if (id === METRIC_IDS.WEIGHT) await weightBefore.settle(value);
    return isTaken;
  });
}
