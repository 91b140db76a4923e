import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { goalsOfDay, keepGoals } from '../services/metrics';

/**
 * Keeps the stored goals up to date without asking the service. The goal for the meals changes at midnight and with
 * each exchanged meal, the others with the profile.
 */
export function useGoalsOfToday(): void {
  const goals = useSelector(() =>
    Object.values(goalsOfDay())
      .map(({ value }) => value)
      .join(),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs again when a goal changes
  useEffect(() => {
    // There are no goals until the plan has loaded.
    if (goalsOfDay().caloriesIntakeGoal.value) keepGoals();
  }, [goals]);
}
