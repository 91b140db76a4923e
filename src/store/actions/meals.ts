import { API } from '../../api/API';
import { ACTION_IDS } from '../../api/actionIds';
import { METRIC_IDS } from '../../api/metricIds';
import { services } from '../../runtime/services';
import { State } from '../state';
import { rememberUser } from '../state/rememberUser';
import type { Deferred, Dispatch } from '../types';
import { noteProgramChange } from './programChanges';
import { getNutrition } from './programParts';
import { GENERAL_ERROR, isRefusal, request, showError } from './protocol';

const CUP = 0.25;

type RecipeId = number | string;

/** The recipes of this week's meals, in their order. */
const dishesOfWeek = () =>
  (State.getWeekMeals() ?? [])
    .flatMap(({ sections }) => sections ?? [])
    .map(({ items }) => items?.[0]?.items?.[0]?.element?.id);

async function swap(dispatch: Dispatch, from: RecipeId, to: RecipeId): Promise<boolean> {
  let isLost = false;
  const isSwapped = await request(dispatch, {
    call: () => API.SwapAlternativeMealWithCurrent(from, to),
    onSuccess: noteProgramChange,
    next: () => dispatch(getNutrition()),
    onFailure: (reason) => {
      isLost = !isRefusal(reason);
      showError(dispatch, GENERAL_ERROR)(reason);
    },
  });
  if (!isLost) return isSwapped;
  // The answer was lost. The service's plan tells whether it has swapped the meal.
  noteProgramChange();
  const place = dishesOfWeek().findIndex((dish) => dish == from);
  return (await dispatch(getNutrition(0))) && dishesOfWeek()[place] == to;
}

/**
 * Replaces a meal of the plan by an alternative. The user has left the page by then, so a failure appears as a message.
 */
export const swapAlternativeMealWithCurrent =
  (from: RecipeId, to: RecipeId): Deferred<Promise<boolean>> =>
  async (dispatch) => {
    const isSameUser = rememberUser();
    const isSwapped = await swap(dispatch, from, to);
    if (!isSwapped && isSameUser()) dispatch({ type: 'GlobalMessage', data: GENERAL_ERROR });
    return isSwapped;
  };

/** `feeling` is how the user liked the meal: "happy", "good" or another word. */
export const mealFeedback =
  (
    feeling: string,
    meal: Parameters<typeof API.MealFeedback>[1],
    onFailure?: (reason: unknown) => void,
  ): Deferred<Promise<boolean>> =>
  (dispatch) =>
    request(dispatch, {
      call: () => API.MealFeedback(feeling, meal),
      onSuccess: ({ meal_streak }) => {
        dispatch({ type: 'Refresh' });
        if (meal_streak === 1)
          services.ActionHandler.handleAction({ id: ACTION_IDS.MEAL_STREAK, quantity: 1 });
      },
      onFailure(reason) {
        dispatch({ type: 'Refresh' });
        onFailure?.(reason);
      },
    });

/** Records cups of water. A negative number takes some back. */
export const progressLog =
  (cups: number, lastWaterCup?: boolean): Deferred<void> =>
  () => {
    void services.metrics.updateMetric(METRIC_IDS.WATER_LITERS, CUP * cups, true, { lastWaterCup });
  };
