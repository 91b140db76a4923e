import { METRIC_IDS, type MetricId } from '../../api/metricIds';
import type { MetricValue } from '../../api/records';
import { translate } from '../../i18n';
import type { MetricExtra } from '../../runtime/services';
import { State } from '../../store/state';
import { distanceGoal, getTodayNutritionInfo, getTodayWorkoutsInfo } from './goals';

interface Metric {
  /**
   * How a new value changes today's: it is added to a 'sum', and replaces a smaller 'count'. A 'measure' of the body
   * doesn't belong to a day: the last one stays valid.
   */
  kind: 'sum' | 'count' | 'measure';
  /** The name of the value in the state and in the service's overviews. Null if only the service stores it. */
  field: string | null;
  /** Whether it is also sent for users who aren't members. */
  isOpenToAll: boolean;
  goal: (() => MetricValue) | null;
  /** The points for a value in a running challenge, and the metric that records these points. */
  points: { id: MetricId; worth: (value: unknown, extra: MetricExtra) => number } | null;
}

const LITERS_PER_CUP = 0.25;

/** The service's scores for challenges. They may be texts or missing. */
const scores = () => State.getChallengesState().scoreSchema ?? {};

function worthOfWater(liters: unknown): number {
  const perDay = scores().pointsPerWaterDay || 2;
  return Math.min(((perDay / State.getRequiredWaterCups()) * Number(liters)) / LITERS_PER_CUP, perDay);
}

function worthOfWeight(weight: unknown, { old_weight }: MetricExtra): number {
  const lost = Number(old_weight || State.getUserInfo().weight || 0) - Number(weight || 0);
  return lost * (scores().pointsPerKg || 200);
}

/** Everything that depends on the metric, except how it looks: see `catalogue.ts`. */
export const METRICS: Record<MetricId, Metric> = {
  calories: { kind: 'sum', field: null, isOpenToAll: false, goal: null, points: null },
  calories_workout: { kind: 'sum', field: 'workoutsCalories', isOpenToAll: false, goal: null, points: null },
  workout_count: {
    kind: 'sum',
    field: 'workoutsCount',
    isOpenToAll: false,
    goal: () => ({
      value: getTodayWorkoutsInfo().numOfWorkouts || 0,
      unit: translate('metricUnit.workout'),
    }),
    points: { id: 'challenge_workout_points', worth: () => scores().pointsPerWorkout || 5 },
  },
  workout_time: { kind: 'sum', field: 'workoutsTime', isOpenToAll: true, goal: null, points: null },
  workout_days: { kind: 'sum', field: null, isOpenToAll: true, goal: null, points: null },
  calories_nut: {
    kind: 'sum',
    field: 'caloriesIntake',
    isOpenToAll: false,
    goal: () => ({ value: getTodayNutritionInfo().energy || 0, unit: translate('metricUnit.calorie') }),
    points: { id: 'challenge_nutrition_points', worth: () => scores().pointsPerMeal || 1 },
  },
  carb: { kind: 'sum', field: 'carb', isOpenToAll: false, goal: null, points: null },
  protien: { kind: 'sum', field: 'protien', isOpenToAll: false, goal: null, points: null },
  fat: { kind: 'sum', field: 'fat', isOpenToAll: false, goal: null, points: null },
  water_liters: {
    kind: 'sum',
    field: 'consumedWater',
    isOpenToAll: true,
    goal: () => ({
      value: State.getRequiredWaterCups() * LITERS_PER_CUP,
      unit: translate('metricUnit.liter'),
    }),
    points: { id: 'challenge_water_points', worth: worthOfWater },
  },
  step_count: {
    kind: 'count',
    field: 'stepsValue',
    isOpenToAll: false,
    goal: () => ({
      value: Number(State.getGoalTrackingPrefs().goals?.steps) || 0,
      unit: translate('metricUnit.step'),
    }),
    points: null,
  },
  step_distance: {
    kind: 'count',
    field: 'stepsDistance',
    isOpenToAll: false,
    goal: () => ({ value: distanceGoal(), unit: 'km' }),
    points: null,
  },
  current_weight: {
    kind: 'measure',
    field: 'weightChartData',
    isOpenToAll: true,
    goal: () => ({ value: Number(State.getUserInfo().weight_goal) || 0, unit: '' }),
    points: { id: 'challenge_weight_points', worth: worthOfWeight },
  },
  current_fat: {
    kind: 'measure',
    field: 'fatChartData',
    isOpenToAll: false,
    goal: () => ({ value: Number(State.getUserInfo().fat_goal) || 10, unit: '' }),
    points: null,
  },
  current_arm_measure: { kind: 'measure', field: 'arm', isOpenToAll: false, goal: null, points: null },
  current_waist_measure: { kind: 'measure', field: 'waist', isOpenToAll: false, goal: null, points: null },
  current_thigh_measure: { kind: 'measure', field: 'thigh', isOpenToAll: false, goal: null, points: null },
  game_points: { kind: 'sum', field: 'game_points', isOpenToAll: false, goal: null, points: null },
  challenge_points: { kind: 'sum', field: null, isOpenToAll: true, goal: null, points: null },
  challenge_weight_points: { kind: 'sum', field: null, isOpenToAll: true, goal: null, points: null },
  challenge_workout_points: { kind: 'sum', field: null, isOpenToAll: false, goal: null, points: null },
  challenge_nutrition_points: { kind: 'sum', field: null, isOpenToAll: false, goal: null, points: null },
  challenge_water_points: { kind: 'sum', field: null, isOpenToAll: true, goal: null, points: null },
};

export const isCount = (id: MetricId): boolean => METRICS[id].kind === 'count';

export const fieldOfDay = (id: MetricId): string | null =>
  METRICS[id].kind === 'measure' ? null : METRICS[id].field;

export const FIELDS_OF_DAY = Object.values(METRIC_IDS).flatMap((id) => fieldOfDay(id) ?? []);

export function readGoal(id: MetricId): MetricValue {
  const { goal } = METRICS[id];
  if (!goal) throw new Error(`There is no goal for ${id}`);
  return goal();
}

export const getMetricGoal = async (id: MetricId): Promise<MetricValue> => readGoal(id);
