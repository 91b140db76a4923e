import { METRIC_IDS, type MetricId } from '../../api/metricIds';

/** The last value of these stays the current one; all others begin anew each day. */
export const OF_A_LIFETIME: readonly MetricId[] = [
  METRIC_IDS.WEIGHT,
  METRIC_IDS.FAT,
  METRIC_IDS.ARM,
  METRIC_IDS.WAIST,
  METRIC_IDS.THIGH,
];
