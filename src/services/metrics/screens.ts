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
import { readGoal } from './goals';
import { DAILY_FIELDS, takeToday, unsentToday } from './localValues';
import { loadReported } from './reports';
import { addWaiting, chartWithWaiting, SHOWN } from './withWaiting';

/** The answer of a goal-tracking screen: values, charts and goals by name. */
export type ScreenAnswer = Record<string, unknown>;

const goalOf = (id: MetricId, unit = ''): MetricValue => ({ value: readGoal(id).value, unit });

const liters = () => translate('metricUnit.liter');
const calories = () => translate('metricUnit.calories');

const weightGoal = () => ({ value: State.getUserInfo().weight_goal, unit: '' });
const fatGoal = () => ({ value: State.getUserInfo().fat_goal || 0, unit: '' });

/** What the day aims at. */
const goalsOfDay = () => ({
  caloriesIntakeGoal: goalOf(METRIC_IDS.CALORIES_NUT, calories()),
  stepsGoal: readGoal(METRIC_IDS.STEP_COUNT),
  distanceGoal: readGoal(METRIC_IDS.STEP_DISTANCE),
  waterGoal: goalOf(METRIC_IDS.WATER_LITERS, liters()),
  workoutsPerDayGoal: goalOf(METRIC_IDS.WORKOUT_COUNT),
});

/** Shows a goal that the user has changed on the home and in the overview too. */
export const keepGoals = (): void => updateMetricsValues(goalsOfDay());

/** What the phone adds to each answer. */
const GOALS: Partial<Record<ScreenId, () => ScreenAnswer>> = {
  [SCREEN_IDS.PROGRESS_OVERVIEW]: goalsOfDay,
  [SCREEN_IDS.WORKOUTS]: () => ({ workoutsPerDayGoal: goalOf(METRIC_IDS.WORKOUT_COUNT) }),
  [SCREEN_IDS.WATER]: () => ({ waterPerDayGoal: goalOf(METRIC_IDS.WATER_LITERS, liters()) }),
  [SCREEN_IDS.NUT]: () => ({ caloriesPerDay: goalOf(METRIC_IDS.CALORIES_NUT, calories()) }),
  [SCREEN_IDS.STEPS]: () => ({ goal: goalOf(METRIC_IDS.STEP_COUNT) }),
  [SCREEN_IDS.DISTANCE]: () => ({ goal: goalOf(METRIC_IDS.STEP_DISTANCE, 'km') }),
  [SCREEN_IDS.PERFORMANCE_OVERVIEW]: () => ({ weightGoal: weightGoal(), fatGoal: fatGoal() }),
  [SCREEN_IDS.WEIGHT]: () => ({ goal: weightGoal() }),
  [SCREEN_IDS.FAT]: () => ({ goal: fatGoal() }),
};

/** The series that begin with the user's first value. */
const BODY_CHARTS: Partial<Record<ScreenId, Record<string, MetricId>>> = {
  [SCREEN_IDS.PERFORMANCE_OVERVIEW]: { weightChartData: METRIC_IDS.WEIGHT, fatChartData: METRIC_IDS.FAT },
  [SCREEN_IDS.WEIGHT]: { chartData: METRIC_IDS.WEIGHT },
  [SCREEN_IDS.FAT]: { chartData: METRIC_IDS.FAT },
};

/** Today's values in the answer of a page that shows one metric. */
function dayIn(id: ScreenId, answer: ScreenAnswer): Record<string, MetricValue> {
  const metric = SHOWN[id];
  const named = { ...answer, ...(metric && { [DAILY_FIELDS[metric] ?? '']: answer.value }) } as ScreenAnswer;
  const fields = Object.values(DAILY_FIELDS).filter((field) => named[field]);
  return Object.fromEntries(fields.map((field) => [field, named[field] as MetricValue]));
}

/** Which load of each screen is kept, by the order in which they began. */
const kept = new Map<ScreenId, number>();
let begun = 0;

/** Loads a screen's answer and keeps the two overviews. Rejects when it can't be had. */
export async function loadScreen(
  id: ScreenId,
  period: Period = 'monthly',
): Promise<ScreenAnswer | undefined> {
  const addGoals = GOALS[id];
  if (!addGoals) return undefined;
  const isSameUser = rememberUser();
  begun += 1;
  const turn = begun;
  const range = dateRangeOf(period);
  const day = dayOf(range.to);
  const load = () => getMetricScreenData(id, range.from, range.to, period);
  const { answer: values, waiting } = await loadReported(load);
  addWaiting(values, id, range, [...waiting, ...unsentToday()]);
  const goals = addGoals();
  for (const [field, metric] of Object.entries(BODY_CHARTS[id] ?? {})) {
    const chart = values[field] as ChartData | undefined;
    if (chart) values[field] = addStart(metric, chartWithWaiting(chart, metric, range, waiting));
  }
  if (!isSameUser()) return undefined;
  // What was asked for before midnight would pass for today's, and be kept as the larger value.
  if (dayOf() !== day) return loadScreen(id, period);
  // One that began earlier may lack what was reported since.
  if (turn < (kept.get(id) ?? 0)) return { ...values, ...goals };
  kept.set(id, turn);
  if (id === SCREEN_IDS.PROGRESS_OVERVIEW) {
    // Only what is counted during the day may not go down: a goal may, and so may a weight or a waist.
    updateMetricsValues(values, true);
    updateMetricsValues({ ...goals, countedOn: dayOf() });
  } else if (period === 'daily') takeToday(dayIn(id, values));
  if (id === SCREEN_IDS.PERFORMANCE_OVERVIEW) updateMetricsValues({ ...values, ...goals });
  return { ...values, ...goals };
}

export const getMetricsFor = (id: ScreenId, period?: Period) => orNothing(() => loadScreen(id, period));

/** Refreshes the stored overviews. */
export async function fetchMetricsData(): Promise<void> {
  const isSameUser = rememberUser();
  await loadScreen(SCREEN_IDS.PROGRESS_OVERVIEW, 'daily');
  if (isSameUser() && State.isPremiumUser()) await loadScreen(SCREEN_IDS.PERFORMANCE_OVERVIEW, 'monthly');
}
