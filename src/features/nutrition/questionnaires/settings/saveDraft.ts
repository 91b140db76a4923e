import { services } from '../../../../runtime/services';
import { forgetRepeats, saveMealAnswers } from '../../../../store/actions';
import { isMarked } from '../../../../store/actions/marks';
import { failures } from '../../../../store/failures';
import { root } from '../../../../store/root';
import { rememberUser } from '../../../../store/state/rememberUser';
import { tellFailure } from '../../../../store/tellFailure';
import { loadNewMeals } from '../loadNewMeals';
import { answersToSave, type Draft } from './draft';

/**
 * Saves the settings, from which the service makes a new plan. That one is loaded now, or begins next week with
 * `isForNextWeek`. Resolves whether all of it worked; if not, the user has been told.
 */
export async function saveDraft(draft: Draft, isForNextWeek: boolean): Promise<boolean> {
  const isSameUser = rememberUser();
  const { event } = services.FacebookManager;
  if (!isForNextWeek) {
    event('Verifiednutrisettingschange');
    event('Verifiednutrigoalchange');
  }
  const saving = root.dispatch(saveMealAnswers(answersToSave(draft), isForNextWeek));
  if (isForNextWeek) event('applynutritionnextweekNUT');

  const isSaved = await saving;
  if (!isSameUser()) return false;
  if (!isSaved) {
    tellFailure(failures.tryAgain);
    return false;
  }
  const hasNewPlan = isForNextWeek || (await loadNewMeals('ql_nutrigoalchange', isSameUser));
  if (!isSameUser()) return false;
  // Otherwise the old plan stays, with the days that the user repeats in it.
  if (isForNextWeek || !isMarked('isMealDropDue')) root.dispatch(forgetRepeats(isForNextWeek));
  return hasNewPlan;
}
