import { METRIC_IDS, type MetricId, PROFILE_MEASURES, SCREEN_IDS, type ScreenId } from '../../api/metricIds';
import { getMetricScreenData } from '../../api/metricsClient';
import type { ChartData, MetricValue } from '../../api/records';
import { dateRangeOf, type Period } from '../../helpers/periods';
import { translate } from '../../i18n';
import { dayOf } from '../../platform/dates';
import { updateMetricsValues } from '../../store/actions/metrics';
import { State } from '../../store/state';
import { rememberUser } from '../../store/state/rememberUser';
import { addStart, orNothing } from './charts';
import { takeToday, unsentToday } from './localValues';
import { loadReported } from './reports';
import { FIELDS_OF_DAY, fieldOfDay, METRICS, readGoal } from './table';
import { addWaiting, chartWithWaiting } from './withWaiting';

export type ScreenAnswer = Record<string, unknown>;

const bare = (value: unknown) => ({ value, unit: '' });
const weightGoal = () => bare(State.getUserInfo().weight_goal);
const fatGoal = () => bare(State.getUserInfo().fat_goal || 0);

/** On the screens, the goals for exercises and calories have other units than in `METRICS`. */
const exercisesGoal = () => bare(readGoal(METRIC_IDS.WORKOUT_COUNT).value);
const caloriesGoal = () => ({ ...readGoal(METRIC_IDS.CALORIES_NUT), unit: translate('metricUnit.calories') });

export const goalsOfDay = () => ({
  caloriesIntakeGoal: caloriesGoal(),
  stepsGoal: readGoal(METRIC_IDS.STEP_COUNT),
  distanceGoal: readGoal(METRIC_IDS.STEP_DISTANCE),
  waterGoal: readGoal(METRIC_IDS.WATER_LITERS),
  workoutsPerDayGoal: exercisesGoal(),
});

export type GoalOfDay = keyof ReturnType<typeof goalsOfDay>;

/** Shows a changed goal on the home and in the overview. */
export const keepGoals = (): void => updateMetricsValues(goalsOfDay());

interface MetricScreen {
  /** The metric that its value and chart show; null for overviews of several. */
  shows: MetricId | null;
  goals: () => ScreenAnswer;
}

/** Null for screens that load nothing. */
const SCREENS: Record<ScreenId, MetricScreen | null> = {
  [SCREEN_IDS.PROGRESS_OVERVIEW]: { shows: null, goals: goalsOfDay },
  [SCREEN_IDS.WORKOUTS]: {
    shows: METRIC_IDS.WORKOUT_COUNT,
    goals: () => ({ workoutsPerDayGoal: exercisesGoal() }),
  },
  [SCREEN_IDS.WATER]: {
    shows: METRIC_IDS.WATER_LITERS,
    goals: () => ({ waterPerDayGoal: readGoal(METRIC_IDS.WATER_LITERS) }),
  },
  [SCREEN_IDS.NUT]: { shows: METRIC_IDS.CALORIES_NUT, goals: () => ({ caloriesPerDay: caloriesGoal() }) },
  [SCREEN_IDS.STEPS]: {
    shows: METRIC_IDS.STEP_COUNT,
    goals: () => ({ goal: bare(readGoal(METRIC_IDS.STEP_COUNT).value) }),
  },
  [SCREEN_IDS.DISTANCE]: {
    shows: METRIC_IDS.STEP_DISTANCE,
    goals: () => ({ goal: readGoal(METRIC_IDS.STEP_DISTANCE) }),
  },
  [SCREEN_IDS.PERFORMANCE_OVERVIEW]: {
    shows: null,
    goals: () => ({ weightGoal: weightGoal(), fatGoal: fatGoal() }),
  },
  [SCREEN_IDS.WEIGHT]: { shows: METRIC_IDS.WEIGHT, goals: () => ({ goal: weightGoal() }) },
  [SCREEN_IDS.FAT]: { shows: METRIC_IDS.FAT, goals: () => ({ goal: fatGoal() }) },
  [SCREEN_IDS.METRIC_HISTORY]: null,
};

export const shownMetric = (id: ScreenId): MetricId | null => SCREENS[id]?.shows ?? null;

function dayIn(answer: ScreenAnswer, shows: MetricId | null): Record<string, MetricValue> {
  const own = shows && fieldOfDay(shows);
  const named = own ? { ...answer, [own]: answer.value } : answer;
  const fields = FIELDS_OF_DAY.filter((field) => named[field]);
  return Object.fromEntries(fields.map((field) => [field, named[field] as MetricValue]));
}

/** For each screen, the number of the load whose answer is stored. Loads are numbered as they start. */
const kept = new Map<ScreenId, number>();
let begun = 0;

/** Loads a screen's answer. The two overviews are also stored in the state. Rejects when it can't be loaded. */
export async function loadScreen(
  id: ScreenId,
  period: Period = 'monthly',
): Promise<ScreenAnswer | undefined> {
  const screen = SCREENS[id];
  if (!screen) return undefined;
  const isSameUser = rememberUser();
  begun += 1;
  const turn = begun;
  const range = dateRangeOf(period);
  const day = dayOf(range.to);
  const load = () => getMetricScreenData(id, range.from, range.to, period);
  const { answer: values, waiting } = await loadReported(load);
  addWaiting(values, screen.shows, range, [...waiting, ...unsentToday()]);
  const goals = screen.goals();
  for (const measure of PROFILE_MEASURES) {
    const field = screen.shows === measure ? 'chartData' : METRICS[measure].field;
    const chart = field && values[field];
    if (chart)
      values[field] = addStart(measure, chartWithWaiting(chart as ChartData, measure, range, waiting), range);
  }
  if (!isSameUser()) return undefined;
  // Started before midnight: yesterday's values must not be stored as today's.
  if (dayOf() !== day) return loadScreen(id, period);
  // A load that started later has been stored already. This one may lack newer reports.
  if (turn < (kept.get(id) ?? 0)) return { ...values, ...goals };
  kept.set(id, turn);
  if (id === SCREEN_IDS.PROGRESS_OVERVIEW) {
    // `true` keeps the larger value, for what is counted during the day. Goals, weights and sizes may go down, so they
    // are stored without it.
    updateMetricsValues(values, true);
    updateMetricsValues({ ...goals, countedOn: dayOf() });
  } else if (period === 'daily') takeToday(dayIn(values, screen.shows));
  if (id === SCREEN_IDS.PERFORMANCE_OVERVIEW) updateMetricsValues({ ...values, ...goals });
  return { ...values, ...goals };
}

export const getMetricsFor = (id: ScreenId, period?: Period) => orNothing(() => loadScreen(id, period));

export async function fetchMetricsData(): Promise<void> {
  const isSameUser = rememberUser();
  await loadScreen(SCREEN_IDS.PROGRESS_OVERVIEW, 'daily');
  if (isSameUser() && State.isPremiumUser()) await loadScreen(SCREEN_IDS.PERFORMANCE_OVERVIEW, 'monthly');
}
