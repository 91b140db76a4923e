import { provide } from '../../runtime/services';
import { getMetricLastPeriodInDays } from './charts';
import { fetchMetricsData } from './screens';
import { updateMetric } from './updateMetric';

provide({ metrics: { updateMetric, fetchMetricsData, getMetricLastPeriodInDays } });

export { onArrival } from './arrivals';
export { getMetricChart, getMetricHistory, getMetricLastPeriodInDays, getMetricRecords } from './charts';
export { getMetricGoal, getTodayNutritionInfo, getTodayWorkoutsInfo, readGoal } from './goals';
export { showSteps } from './localValues';
export { momentOfItsOwn } from './reports';
export { fetchMetricsData, getMetricsFor, keepGoals, type ScreenAnswer } from './screens';
export { updateMetric } from './updateMetric';
