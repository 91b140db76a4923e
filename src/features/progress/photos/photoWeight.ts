import { METRIC_IDS } from '../../../api/metricIds';
import { toEnDecimal } from '../../../i18n/digits';
import { METRIC_CONFIGS } from '../../../services/metrics/catalogue';

export const { min: LEAST, max: MOST } = METRIC_CONFIGS[METRIC_IDS.WEIGHT];

/** The weight that was typed for a photo or stored with it. Undefined if it isn't a possible weight. */
export function photoWeight(entry: string | number = ''): number | undefined {
  const weight = Number(toEnDecimal(String(entry)));
  return weight >= LEAST && weight <= MOST ? weight : undefined;
}
