import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { goalsOfDay, keepGoals } from '../services/metrics';

/**
 * Keeps the stored goals those of today, when nobody asks the service: what a day's meals hold changes at midnight and
 * with each exchanged meal, the others with the profile.
 */
export function useGoalsOfToday(): void {
  const goals = useSelector(() =>
    Object.values(goalsOfDay())
      .map(({ value }) => value)
      .join(),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: for each change of one
  useEffect(() => {
    // Nothing is known before the plan is there.
    if (goalsOfDay().caloriesIntakeGoal.value) keepGoals();
  }, [goals]);
}
