import { provide } from '../../runtime/services';
import { getMetricLastPeriodInDays } from './charts';
import { fetchMetricsData } from './screens';
import { updateMetric } from './updateMetric';

provide({ metrics: { updateMetric, fetchMetricsData, getMetricLastPeriodInDays } });

export { onArrival } from './arrivals';
export { getMetricChart, getMetricHistory, getMetricLastPeriodInDays, getMetricRecords } from './charts';
export { getTodayNutritionInfo, getTodayWorkoutsInfo } from './goals';
export { showSteps, valueOfToday } from './localValues';
export { momentOfItsOwn } from './reports';
export {
  fetchMetricsData,
  type GoalOfDay,
  getMetricsFor,
  goalsOfDay,
  keepGoals,
  type ScreenAnswer,
  shownMetric,
} from './screens';
export { getMetricGoal, readGoal } from './table';
export { updateMetric } from './updateMetric';
