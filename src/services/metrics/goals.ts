import { METRIC_IDS, type MetricId } from '../../api/metricIds';
import type { MetricValue } from '../../api/records';
import { translate } from '../../i18n';
import { State } from '../../store/state';

const LITERS_PER_CUP = 0.25;
const KILOMETERS_PER_STEP = 0.0007;

/** Today's training: how many exercises, and whether it is a day of rest. */
export function getTodayWorkoutsInfo() {
  const entry = State.getTodayWorkout();
  return { numOfWorkouts: State.getInfoOfWorkout(entry).numOfWorkouts, is_rest: entry.is_rest };
}

/** What today's meals hold in all. */
export function getTodayNutritionInfo() {
  const { fat, carbs, fiber, protein, energy } = State.getTodayNutrationsNeeds();
  return { fat, carbs, fiber, protein, energy };
}

function distanceGoal(): number {
  const { distance, steps } = State.getGoalTrackingPrefs().goals ?? {};
  return Number(distance) || Math.ceil((Number(steps) || 0) * KILOMETERS_PER_STEP);
}

const GOALS: Partial<Record<MetricId, () => MetricValue>> = {
  [METRIC_IDS.WEIGHT]: () => ({ value: Number(State.getUserInfo().weight_goal) || 0, unit: '' }),
  [METRIC_IDS.FAT]: () => ({ value: Number(State.getUserInfo().fat_goal) || 10, unit: '' }),
  [METRIC_IDS.WATER_LITERS]: () => ({
    value: State.getRequiredWaterCups() * LITERS_PER_CUP,
    unit: translate('metricUnit.liter'),
  }),
  [METRIC_IDS.STEP_COUNT]: () => ({
    value: Number(State.getGoalTrackingPrefs().goals?.steps) || 0,
    unit: translate('metricUnit.step'),
  }),
  [METRIC_IDS.STEP_DISTANCE]: () => ({ value: distanceGoal(), unit: 'km' }),
  [METRIC_IDS.WORKOUT_COUNT]: () => ({
    value: getTodayWorkoutsInfo().numOfWorkouts || 0,
    unit: translate('metricUnit.workout'),
  }),
  [METRIC_IDS.CALORIES_NUT]: () => ({
    value: getTodayNutritionInfo().energy || 0,
    unit: translate('metricUnit.calorie'),
  }),
};

/** What the user aims at, from the profile and today's plan. */
export function readGoal(id: MetricId): MetricValue {
  const goal = GOALS[id];
  if (!goal) throw new Error(`There is no goal for ${id}`);
  return goal();
}

export const getMetricGoal = async (id: MetricId): Promise<MetricValue> => readGoal(id);
