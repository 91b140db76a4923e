import { shallowEqual, useSelector } from 'react-redux';
import type { MetricValue } from '../../api/records';
import { root } from '../../store/root';
import { State } from '../../store/state';
import { useCalendarDay } from '../useCalendarDay';
import { useGoalsOfToday } from '../useGoalsOfToday';

const goalOf = (field: string) =>
  Number((root.state.metricsState[field] as MetricValue | undefined)?.value) || 0;

/** Today's values and goals. */
export function dayFigures() {
  const eaten = State.getValueOfToday('caloriesIntake');
  const caloriesIntakeGoal = goalOf('caloriesIntakeGoal');
  return {
    workoutsCount: State.getValueOfToday('workoutsCount'),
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

export type DayFigures = ReturnType<typeof dayFigures>;

/** The same for the home and the progress page, kept up to date. */
export function useDayFigures(): DayFigures {
  useCalendarDay();
  useGoalsOfToday();
  // Made anew, so that a new day is read too while the store stays as it is.
  return useSelector(() => dayFigures(), shallowEqual);
}
