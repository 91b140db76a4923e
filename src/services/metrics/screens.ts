import { METRIC_IDS, type MetricId, SCREEN_IDS, type ScreenId } from '../../api/metricIds';
import { getMetricScreenData } from '../../api/metricsClient';
import type { ChartData, MetricValue } from '../../api/records';
import { dateRangeOf, type Period } from '../../helpers/periods';
import { translate } from '../../i18n';
import { dayOf } from '../../platform/dates';
import { updateMetricsValues } from '../../store/actions/metrics';
import { State } from '../../store/state';
import { rememberUser } from '../../store/state/rememberUser';
import { addStart, orNothing } from './charts';
import { getMetricGoal } from './goals';

/** The answer of a goal-tracking screen: values, charts and goals by name. */
export type ScreenAnswer = Record<string, unknown>;

const goalOf = async (id: MetricId, unit = ''): Promise<MetricValue> => ({
  value: (await getMetricGoal(id)).value,
  unit,
});

const liters = () => translate('metricUnit.liter');
const calories = () => translate('metricUnit.calories');

const weightGoal = () => ({ value: State.getUserInfo().weight_goal, unit: '' });
const fatGoal = () => ({ value: State.getUserInfo().fat_goal || 0, unit: '' });

/** What the phone adds to each answer. */
const GOALS: Partial<Record<ScreenId, () => Promise<ScreenAnswer>>> = {
  [SCREEN_IDS.PROGRESS_OVERVIEW]: async () => ({
    caloriesIntakeGoal: await goalOf(METRIC_IDS.CALORIES_NUT, calories()),
    stepsGoal: await getMetricGoal(METRIC_IDS.STEP_COUNT),
    distanceGoal: await getMetricGoal(METRIC_IDS.STEP_DISTANCE),
    waterGoal: await goalOf(METRIC_IDS.WATER_LITERS, liters()),
    workoutsPerDayGoal: await goalOf(METRIC_IDS.WORKOUT_COUNT),
  }),
  [SCREEN_IDS.WORKOUTS]: async () => ({ workoutsPerDayGoal: await goalOf(METRIC_IDS.WORKOUT_COUNT) }),
  [SCREEN_IDS.WATER]: async () => ({ waterPerDayGoal: await goalOf(METRIC_IDS.WATER_LITERS, liters()) }),
  [SCREEN_IDS.NUT]: async () => ({ caloriesPerDay: await goalOf(METRIC_IDS.CALORIES_NUT, calories()) }),
  [SCREEN_IDS.STEPS]: async () => ({ goal: await goalOf(METRIC_IDS.STEP_COUNT) }),
  [SCREEN_IDS.DISTANCE]: async () => ({ goal: await goalOf(METRIC_IDS.STEP_DISTANCE, 'km') }),
  [SCREEN_IDS.PERFORMANCE_OVERVIEW]: async () => ({ weightGoal: weightGoal(), fatGoal: fatGoal() }),
  [SCREEN_IDS.WEIGHT]: async () => ({ goal: weightGoal() }),
  [SCREEN_IDS.FAT]: async () => ({ goal: fatGoal() }),
};

/** The series that begin with the user's first value. */
const BODY_CHARTS: Partial<Record<ScreenId, Record<string, MetricId>>> = {
  [SCREEN_IDS.PERFORMANCE_OVERVIEW]: { weightChartData: METRIC_IDS.WEIGHT, fatChartData: METRIC_IDS.FAT },
  [SCREEN_IDS.WEIGHT]: { chartData: METRIC_IDS.WEIGHT },
  [SCREEN_IDS.FAT]: { chartData: METRIC_IDS.FAT },
};

/** Loads a screen's answer and keeps the two overviews. Rejects when it can't be had. */
export async function loadScreen(
  id: ScreenId,
  period: Period = 'monthly',
): Promise<ScreenAnswer | undefined> {
  const addGoals = GOALS[id];
  if (!addGoals) return undefined;
  const isSameUser = rememberUser();
  const { from, to } = dateRangeOf(period);
  const day = dayOf(to);
  const values = await getMetricScreenData(id, from, to, period);
  const goals = await addGoals();
  for (const [field, metric] of Object.entries(BODY_CHARTS[id] ?? {}))
    values[field] = addStart(metric, values[field] as ChartData);
  if (!isSameUser()) return undefined;
  // What was asked for before midnight would pass for today's, and be kept as the larger value.
  if (dayOf() !== day) return loadScreen(id, period);
  if (id === SCREEN_IDS.PROGRESS_OVERVIEW) {
    // Only what is counted during the day may not go down: a goal may, and so may a weight or a waist.
    updateMetricsValues(values, true);
    updateMetricsValues({ ...goals, countedOn: dayOf() });
  }
  if (id === SCREEN_IDS.PERFORMANCE_OVERVIEW) updateMetricsValues({ ...values, ...goals });
  return { ...values, ...goals };
}

export const getMetricsFor = (id: ScreenId, period?: Period) => orNothing(() => loadScreen(id, period));

/** Refreshes the stored overviews: when forced, or while one is missing. */
export async function fetchMetricsData(force = false): Promise<void> {
  const { waterGoal, weightGoal } = State.getMetricsState();
  if (!force && waterGoal && (weightGoal || !State.isPremiumUser())) return;
  const isSameUser = rememberUser();
  await loadScreen(SCREEN_IDS.PROGRESS_OVERVIEW, 'daily');
  if (isSameUser() && State.isPremiumUser()) await loadScreen(SCREEN_IDS.PERFORMANCE_OVERVIEW, 'monthly');
}
