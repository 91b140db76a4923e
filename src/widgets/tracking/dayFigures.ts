import { shallowEqual, useSelector } from 'react-redux';
import { METRIC_IDS } from '../../api/metricIds';
import type { MetricValue } from '../../api/records';
import { type GoalOfDay, valueOfToday } from '../../services/metrics';
import { root } from '../../store/root';
import { useCalendarDay } from '../useCalendarDay';
import { useGoalsOfToday } from '../useGoalsOfToday';

const goalOf = (field: GoalOfDay) =>
  Number((root.state.metricsState[field] as MetricValue | undefined)?.value) || 0;

/** Today's values and goals. */
export function dayFigures() {
  const eaten = valueOfToday(METRIC_IDS.CALORIES_NUT);
  const caloriesIntakeGoal = goalOf('caloriesIntakeGoal');
  return {
    workoutsCount: valueOfToday(METRIC_IDS.WORKOUT_COUNT),
    // At most the day's goal, if there is one.
    caloriesIntake: caloriesIntakeGoal ? Math.min(eaten, caloriesIntakeGoal) : eaten,
    caloriesIntakeGoal,
    stepsValue: valueOfToday(METRIC_IDS.STEP_COUNT),
    stepsGoal: goalOf('stepsGoal'),
    stepsDistance: valueOfToday(METRIC_IDS.STEP_DISTANCE),
    distanceGoal: goalOf('distanceGoal'),
    consumedWater: valueOfToday(METRIC_IDS.WATER_LITERS),
    waterGoal: goalOf('waterGoal'),
  };
}

export type DayFigures = ReturnType<typeof dayFigures>;

/** Today's values and goals, always up to date. */
export function useDayFigures(): DayFigures {
  useCalendarDay();
  useGoalsOfToday();
  // A new function at each render, so that a new day is noticed even if the store hasn't changed.
  return useSelector(() => dayFigures(), shallowEqual);
}
