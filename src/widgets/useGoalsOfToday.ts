import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { METRIC_IDS } from '../api/metricIds';
import { keepGoals, readGoal } from '../services/metrics';

const { CALORIES_NUT, STEP_COUNT, STEP_DISTANCE, WATER_LITERS } = METRIC_IDS;
const FOLLOWED = [CALORIES_NUT, STEP_COUNT, STEP_DISTANCE, WATER_LITERS];

/**
 * Keeps the stored goals those of today, when nobody asks the service: what a day's meals hold changes at midnight and
 * with each exchanged meal, the others with the profile.
 */
export function useGoalsOfToday(): void {
  const goals = useSelector(() => FOLLOWED.map((id) => readGoal(id).value).join());
  // biome-ignore lint/correctness/useExhaustiveDependencies: for each change of one
  useEffect(() => {
    // Nothing is known before the plan is there.
    if (readGoal(CALORIES_NUT).value) keepGoals();
  }, [goals]);
}
