import { getMusclesRecordedWorkouts, getWorkoutDetails } from '../../api/metricsClient';
import type { DayRangeTexts } from '../../api/records';
import type { Period } from '../../helpers/periods';
import { dayOf } from '../../platform/dates';
import { root } from '../root';
import type { Action } from '../slices/actions';
import type { MetricsState } from '../slices/metricsState';
import { State } from '../state';
import type { Deferred } from '../types';
import { keepLarger } from './keepLarger';

/**
 * Stores metric values. With `merge`, today's stored values stay where they are larger, because the service may not
 * have the latest ones yet; they then replace those in `values`, too.
 */
export function updateMetricsValues(values: Partial<MetricsState>, merge = false): void {
  const isLocal = State.getStartUpProperty('local_metric') && (State.getUserInfo().local_metric ?? true);
  if (merge && isLocal) {
    const today = dayOf();
    const stored = State.getMetricsState();
    if (stored.lastUpdated === today) keepLarger(values, stored);
    else values.lastUpdated = today;
  }
  root.dispatch({ type: 'UPDATE_METRICS_VALUES', data: values });
}

export const updateCurrentStepsValue = (data: number): void =>
  void root.dispatch({ type: 'UPDATE_STEPS_VALUE', data });

export const setCurrentFiltrationPeriod = (data?: Period): void =>
  void root.dispatch({ type: 'SET_CURRENT_FILTERATION_PERIOD', data });

export const updateMetricLastPeriodInDays = (
  metricId: string,
  payload: Record<string, number>,
  period: string,
): void => void root.dispatch({ type: 'METRIC_LAST_PERIOD_IN_DAYS', data: { metricId, payload, period } });

/** Hides the refresh tip of the goal tracking for good. */
export const toggleRefreshTooltip = (): void =>
  void root.dispatch({ type: 'SHOW_REFRESH_TOOLTIP', data: false });

/** Each call returns a function that tells whether it is still the latest one. */
function createTurns() {
  let latest = 0;
  return () => {
    latest++;
    const turn = latest;
    return () => turn === latest;
  };
}

const takeMusclesTurn = createTurns();
const takeDetailsTurn = createTurns();

/** Loads what was logged for some muscles. Of several loads only the newest counts. Rejects after a failure. */
export const getSelectedMusclesRecordedWorkouts =
  (request: DayRangeTexts & { muscles_ids: number[] }): Deferred<Promise<void>> =>
  async (dispatch) => {
    const isNewest = takeMusclesTurn();
    const payload = await getMusclesRecordedWorkouts({ ...request });
    if (isNewest()) dispatch({ type: 'MUSCLES_RECORDED_WORKOUTS', payload });
  };

/**
 * Loads the first and the latest records of some exercises. Of several loads only the newest counts. Rejects after a
 * failure.
 */
export const getSelectedWorkoutDetails =
  (request: DayRangeTexts & { element_ids: number[] }): Deferred<Promise<void>> =>
  async (dispatch) => {
    const isNewest = takeDetailsTurn();
    const payload = await getWorkoutDetails({ ...request });
    if (isNewest()) dispatch({ type: 'WORKOUT_DETAILS', payload });
  };

export const resetSelectedMusclesRecordedWorkouts = (): Action => ({
  type: 'MUSCLES_RECORDED_WORKOUTS',
  payload: [],
});
export const resetSelectedWorkoutDetails = (): Action => ({ type: 'WORKOUT_DETAILS', payload: [] });
