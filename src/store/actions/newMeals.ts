import { API } from '../../api/API';
import type { Dispatch } from '../types';
import { isMarked, setMark } from './marks';
import { noteProgramChange } from './programChanges';
import { type Plan, request } from './protocol';

/**
 * Notes that new meals are wanted: until the service has dropped the old ones, each load brings those. The returned
 * function takes this note back, but not an earlier one.
 */
export function expectNewMeals(dispatch: Dispatch): () => void {
  const marks = (['isMealDropDue', 'isMealPlanDue'] as const).filter((mark) => !isMarked(mark));
  for (const mark of marks) setMark(dispatch, mark, true);
  return () => {
    for (const mark of marks) setMark(dispatch, mark, false);
  };
}

/** Has the service drop the planned meals, so that the next load brings new ones. */
export function dropMeals(
  dispatch: Dispatch,
  plan: Pick<Plan<unknown>, 'retries' | 'next' | 'onFailure'>,
): Promise<boolean> {
  expectNewMeals(dispatch);
  return request(dispatch, {
    ...plan,
    call: () => API.ClearNutCache(),
    onSuccess: () => {
      noteProgramChange();
      setMark(dispatch, 'isMealDropDue', false);
    },
  });
}

/** Call this when a meal plan was loaded: it has the new meals, unless the service still has to drop the old ones. */
export function noteMealPlan(dispatch: Dispatch): void {
  if (!isMarked('isMealDropDue')) setMark(dispatch, 'isMealPlanDue', false);
}
