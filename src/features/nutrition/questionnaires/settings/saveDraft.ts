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
 * Saves the settings, from which the service makes a new plan: for this week, which then loads, or from the next one
 * on. Resolves whether all of it worked, and tells what didn't.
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
  // Else the old plan stays, and with it what the user has made of it.
  if (isForNextWeek || !isMarked('isMealDropDue')) root.dispatch(forgetRepeats(isForNextWeek));
  return hasNewPlan;
}
