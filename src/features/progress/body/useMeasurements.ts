import { shallowEqual, useSelector } from 'react-redux';
import { SCREEN_IDS } from '../../../api/metricIds';
import type { ChartData, MetricValue } from '../../../api/records';
import { getMetricsFor } from '../../../services/metrics';
import { State } from '../../../store/state';
import type { RootState } from '../../../store/types';
import { createRefreshLimit } from '../tab/createRefreshLimit';
import { useRefetch } from '../tab/RefetchContext';

const limited = createRefreshLimit(SCREEN_IDS.PERFORMANCE_OVERVIEW);

/** The body measurements in the store. After a failed request, the earlier values stay. */
function measurementsOf({ metricsState }: RootState) {
  const { weight_goal, fat_goal } = State.getUserInfo();
  const stored = <Kind>(field: string) => metricsState[field] as Kind | undefined;
  return {
    weight: State.getUserWeight(),
    weightGoal: weight_goal,
    weightChart: stored<ChartData>('weightChartData'),
    fat: State.getUserFat(),
    fatGoal: fat_goal,
    fatChart: stored<ChartData>('fatChartData'),
    arm: stored<MetricValue>('arm'),
    waist: stored<MetricValue>('waist'),
    thigh: stored<MetricValue>('thigh'),
  };
}

/** The user's measurements. What the service answers is put into the store, and read from there. */
export function useMeasurements() {
  useRefetch(() => void limited(() => getMetricsFor(SCREEN_IDS.PERFORMANCE_OVERVIEW, 'monthly')));
  return useSelector(measurementsOf, shallowEqual);
}
