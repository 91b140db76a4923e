import { shallowEqual, useSelector } from 'react-redux';
import { SCREEN_IDS } from '../../../api/metricIds';
import type { MetricValue } from '../../../api/records';
import { getMetricsFor } from '../../../services/metrics';
import { State } from '../../../store/state';
import type { RootState } from '../../../store/types';
import { useCalendarDay } from '../../../widgets/useCalendarDay';
import { useGoalsOfToday } from '../../../widgets/useGoalsOfToday';
import { createRefreshLimit } from '../tab/createRefreshLimit';
import { useRefetch } from '../tab/RefetchContext';

const limited = createRefreshLimit(SCREEN_IDS.PROGRESS_OVERVIEW);

/** Today's values and goals as the store has them. */
export function overviewOf({ metricsState }: Pick<RootState, 'metricsState'>) {
  const goalOf = (field: string) => Number((metricsState[field] as MetricValue | undefined)?.value) || 0;
  const eaten = State.getValueOfToday('caloriesIntake');
  const caloriesIntakeGoal = goalOf('caloriesIntakeGoal');
  return {
    // Not beyond what the day needs; a need of nothing limits nothing.
    caloriesIntake: caloriesIntakeGoal ? Math.min(eaten, caloriesIntakeGoal) : eaten,
    caloriesIntakeGoal,
    stepsValue: State.getValueOfToday('stepsValue'),
    stepsGoal: goalOf('stepsGoal'),
    stepsDistance: State.getValueOfToday('stepsDistance'),
    distanceGoal: goalOf('distanceGoal'),
    consumedWater: State.getValueOfToday('consumedWater'),
    waterGoal: goalOf('waterGoal'),
  };
}

/** Today's progress. The answers of the service come through the store too. */
export function useOverview() {
  useCalendarDay();
  useGoalsOfToday();
  useRefetch(() => void limited(() => getMetricsFor(SCREEN_IDS.PROGRESS_OVERVIEW, 'daily')));
  // Made anew, so that a new day is read too while the store stays as it is.
  return useSelector((state: RootState) => overviewOf(state), shallowEqual);
}
