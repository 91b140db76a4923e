import { API } from '../../api/API';
import { METRIC_IDS } from '../../api/metricIds';
import { services } from '../../runtime/services';
import type { Deferred } from '../types';
import { noteProgramChange } from './programChanges';
import { GetNutrition } from './programParts';
import { GENERAL_ERROR, request, showError } from './protocol';

const MEAL_STREAK = 6;
const CUP = 0.25;

/** Puts an alternative in the place of a meal of the plan. */
export const SwapAlternativeMealWithCurrent =
  (from: number | string, to: number | string): Deferred<Promise<boolean>> =>
  (dispatch) =>
    request(dispatch, {
      call: () => API.SwapAlternativeMealWithCurrent(from, to),
      onSuccess: () => {
        noteProgramChange();
        void dispatch(GetNutrition());
      },
      onFailure: showError(dispatch, GENERAL_ERROR),
    });
export const swapAlternativeMealWithCurrent = SwapAlternativeMealWithCurrent;

/** How the user liked a meal: "happy", "good" or another word. */
export const MealFeedback =
  (feeling: string, meal: Parameters<typeof API.MealFeedback>[1]): Deferred<Promise<boolean>> =>
  (dispatch) =>
    request(dispatch, {
      call: () => API.MealFeedback(feeling, meal),
      onSuccess: ({ meal_streak }) => {
        dispatch({ type: 'Refresh' });
        if (meal_streak === 1) services.ActionHandler.handleAction({ id: MEAL_STREAK, quantity: 1 });
      },
      onFailure: () => dispatch({ type: 'Refresh' }),
    });
export const mealFeedback = MealFeedback;

/** Records cups of water just drunk, fewer than none when some are taken back. */
export const ProgressLog =
  (
    count: number,
    kind: string,
    _flag: unknown = false,
    _value: unknown = 0,
    lastWaterCup?: boolean,
  ): Deferred<void> =>
  () => {
    if (kind === 'WaterCup') {
      services.metrics
        .updateMetric(METRIC_IDS.WATER_LITERS, CUP * count, true, { lastWaterCup })
        // The phone's own count goes on without the service.
        .catch(() => undefined);
    }
  };
export const progressLog = ProgressLog;
