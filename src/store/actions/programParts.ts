import { API } from '../../api/API';
import type { Sub } from '../../api/records';
import { services } from '../../runtime/services';
import { addDoneDays } from '../doneDays';
import { withWeek } from '../mealWeeks';
import { State } from '../state';
import type { SubRecord } from '../state/program';
import type { Action, Deferred, Dispatch } from '../types';
import { isMarked, setMark } from './marks';
import { noteMealPlan } from './newMeals';
import { fetchCurrent } from './programChanges';
import { daysBefore, keepLocalSchedule } from './programRecord';
import { GENERAL_ERROR, later, quietly, request, showError } from './protocol';

/** The record was changed in place. Storing a copy makes the screens redraw. */
function storeRecord(dispatch: Dispatch, record: SubRecord): void {
  dispatch({ type: 'UpdateSub', data: { ...record } as Sub });
  dispatch({ type: 'RefreshAll' });
}

/** Reloads the workouts of the stored program, and then dispatches `then`. */
export const getWorkouts =
  (retries = 10, then?: Action): Deferred<Promise<boolean>> =>
  (dispatch) =>
    request(dispatch, {
      busy: 'Busy2',
      retries,
      pause: 1000,
      call: async () => {
        const answer = await fetchCurrent(() => API.GetWorkouts());
        await addDoneDays({ subs: [answer] });
        return answer;
      },
      onSuccess: (answer) => {
        const record = State.getDefaultSub();
        const { id } = record;
        if (!isMarked('isServerScheduleDue')) quietly(() => keepLocalSchedule(record, answer));
        else if (answer.workout?.schedule) setMark(dispatch, 'isServerScheduleDue', false);
        Object.assign(record, answer, { follow: daysBefore(answer.range?.follow) });

        if (id !== undefined && id !== answer.id) {
          dispatch({ type: 'LastFollowDate', lastFollowDate: 'REST_CASE' });
          dispatch({ type: 'RESET_ENDED_DAYS' });
        }
        storeRecord(dispatch, record);
        if (then) dispatch(then);
        quietly(() => services.CloudMessagingManager.analyticsIdentify(undefined, record));
      },
      onFailure: showError(dispatch, GENERAL_ERROR),
    });

/** Reloads the meals of this week, and then those of the next. */
export const getNutrition =
  (retries = 10): Deferred<Promise<boolean>> =>
  (dispatch) =>
    request(dispatch, {
      busy: 'Busy2',
      retries,
      call: () => fetchCurrent(() => withWeek(API.GetNutrition())),
      onSuccess: (plan) => {
        const record = State.getDefaultSub();
        record.nutration = plan;
        storeRecord(dispatch, record);
        noteMealPlan(dispatch);
        // Planned before the change that has caused this load. Without its date, it can't become this week's plan.
        const data = { ...State.getNextWeekNutrition(), saturday: undefined };
        dispatch({ type: 'GET_NUTRITION_NEXT_WEEK', data });
        later(500, () => dispatch(refreshNextWeek()));
        dispatch({ type: 'LOADED_SUB', data: true });
      },
      onFailure: showError(dispatch, GENERAL_ERROR),
    });

/** Has the server plan the next week's meals anew, and then loads them. */
export const refreshNextWeek =
  (showBusy = false): Deferred<Promise<boolean>> =>
  (dispatch) =>
    request(dispatch, {
      call: () => API.NutritionRefresh(),
      onSuccess: () => dispatch(getNutritionNextWeek(showBusy)),
      onFailure: showError(dispatch, GENERAL_ERROR),
    });

/** Stores this week's plan with the program if it still stands where the next week's plan will replace it. */
function keepWeekPlan(dispatch: Dispatch): void {
  const record = State.getDefaultSub();
  const nutration = State.getWeekNutrition();
  if (nutration !== record.nutration) dispatch({ type: 'UpdateSub', data: { ...record, nutration } as Sub });
}

export const getNutritionNextWeek =
  (showBusy = false): Deferred<Promise<boolean>> =>
  (dispatch) => {
    const endLoader = () => {
      if (showBusy) dispatch({ type: 'RefreshAll' });
    };
    return request(dispatch, {
      busy: showBusy ? 'Busy' : undefined,
      call: () => fetchCurrent(() => withWeek(API.GetNutritionNextWeek(), 1)),
      onSuccess: (data) => {
        keepWeekPlan(dispatch);
        dispatch({ type: 'GET_NUTRITION_NEXT_WEEK', data });
        endLoader();
      },
      onFailure: (reason) => {
        showError(dispatch, GENERAL_ERROR)(reason);
        endLoader();
      },
    });
  };
