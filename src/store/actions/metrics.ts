import { getMusclesRecordedWorkouts, getWorkoutDetails } from '../../api/metricsClient';
import type { DayRangeTexts } from '../../api/records';
import type { Period } from '../../helpers/periods';
import { dayOf } from '../../platform/dates';
import { root } from '../root';
import { State } from '../state';
import type { Deferred, MetricsState } from '../types';
import { keepLarger } from './keepLarger';

/**
 * Stores fields of the metrics. With `merge`, an answer of the service that doesn't know yet what the phone has
 * recorded today lowers nothing; `values` then carries what was kept.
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

/** The step count last reported. */
export const updateCurrentStepsValue = (data: number): void =>
  void root.dispatch({ type: 'UPDATE_STEPS_VALUE', data });

export const setCurrentFiltrationPeriod = (data?: Period): void =>
  void root.dispatch({ type: 'SET_CURRENT_FILTERATION_PERIOD', data });

export const updateMetricLastPeriodInDays = (
  metricId: string,
  payload: Record<string, number>,
  period: string,
): void => void root.dispatch({ type: 'METRIC_LAST_PERIOD_IN_DAYS', data: { metricId, payload, period } });

/** The refresh tip of the goal tracking won't show again. */
export const toggleRefreshTooltip = (): void =>
  void root.dispatch({ type: 'SHOW_REFRESH_TOOLTIP', data: false });

/** Loads what was logged for some muscles. Rejects when it can't be had. */
export const getSelectedMusclesRecordedWorkouts =
  (request: DayRangeTexts & { muscles_ids: number[] }): Deferred<Promise<void>> =>
  async (dispatch) => {
    dispatch({
      type: 'MUSCLES_RECORDED_WORKOUTS',
      payload: await getMusclesRecordedWorkouts({ ...request }),
    });
  };

/** Loads the first and the latest records of some exercises. Rejects when they can't be had. */
export const getSelectedWorkoutDetails =
  (request: DayRangeTexts & { element_ids: number[] }): Deferred<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: 'WORKOUT_DETAILS', payload: await getWorkoutDetails({ ...request }) });
  };

export const resetSelectedMusclesRecordedWorkouts = () =>
  ({ type: 'MUSCLES_RECORDED_WORKOUTS', payload: [] }) as const;
export const resetSelectedWorkoutDetails = () => ({ type: 'WORKOUT_DETAILS', payload: [] }) as const;
