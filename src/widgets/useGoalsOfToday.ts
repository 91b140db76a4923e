import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { METRIC_IDS } from '../api/metricIds';
import { keepGoals, readGoal } from '../services/metrics';

/**
 * Keeps the stored goals those of today. What a day's meals hold changes at midnight and with each exchanged meal, when
 * nobody asks the service.
 */
export function useGoalsOfToday(): void {
  const need = useSelector(() => readGoal(METRIC_IDS.CALORIES_NUT).value);
  useEffect(() => {
    // Nothing is known before the plan is there.
    if (need) keepGoals();
  }, [need]);
}
