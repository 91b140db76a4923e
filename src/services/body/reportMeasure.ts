import { type BodyMeasure, isProfileMeasure, METRIC_IDS } from '../../api/metricIds';
import { dayOf } from '../../platform/dates';
import { inTurn } from '../../platform/inTurn';
import { services } from '../../runtime/services';
import { rememberUser } from '../../store/state/rememberUser';
import { momentOfItsOwn } from '../metrics';
import { showMeasure } from './showMeasure';
import { createWeightBefore } from './weightBefore';

/** A weight is compared with the one before. */
const ordered = inTurn();

/**
 * Reports a measure of the body. Rejects when the service didn't take it. One that the profile has too shows all the
 * same, and goes again until the service has it: with `at`, the moment at which it was measured.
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
    // The points of a weight wait with it.
    await report.finally(() => id === METRIC_IDS.WEIGHT && weightBefore.settle(value));
  });
}
