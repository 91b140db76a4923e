import { services } from '../../../../runtime/services';
import { forgetRepeats, loadedSubs, setInfo, updateUserInfo } from '../../../../store/actions';
import { failures } from '../../../../store/failures';
import { root } from '../../../../store/root';
import { State } from '../../../../store/state';
import { rememberUser } from '../../../../store/state/rememberUser';
import { tellFailure } from '../../../../store/tellFailure';
import { waitForStore } from '../../../../store/waitForStore';
import { answersToSave, type Draft } from './draft';

/** Tells once whether the new plan is here, as soon as the store shows either outcome. */
const whenLoaded = (tell: (isLoaded: boolean) => void) =>
  waitForStore(() => {
    if (State.getError()) return () => tell(false);
    const isLoaded = !State.getBusy() && !State.getBusy2() && State.getSubsState().loadedSub;
    return isLoaded && (() => tell(true));
  });

/**
 * Saves the settings, from which the service makes a new plan: for this week, which then loads, or from the next one
 * on. The returned function ends the wait for it.
 */
export function saveDraft(
  draft: Draft,
  isForNextWeek: boolean,
  onOutcome: (hasNewPlan: boolean) => void,
): () => void {
  let isOver = false;
  let endWait: (() => void) | undefined;
  const tell = (hasNewPlan: boolean) => {
    if (!hasNewPlan) tellFailure(failures.tryAgain);
    if (!isOver) onOutcome(hasNewPlan);
  };

  const isSameUser = rememberUser();
  const { event } = services.FacebookManager;
  const info = answersToSave(draft);
  root.dispatch(loadedSubs(false));
  if (!isForNextWeek) {
    event('Verifiednutrisettingschange');
    event('Verifiednutrigoalchange');
  }
  root.dispatch(setInfo(info));
  const part = isForNextWeek ? 'nutrition_next_week' : 'nutrition_clear';
  void root.dispatch(updateUserInfo(info, true, part, 'ql_nutrigoalchange')).then((isSaved) => {
    if (!isSameUser()) return;
    // Else the old plan stays, and with it what the user has made of it.
    if (isSaved) root.dispatch(forgetRepeats(isForNextWeek));
    if (!isSaved || isForNextWeek) tell(isSaved);
    else if (!isOver) endWait = whenLoaded(tell);
  });
  if (isForNextWeek) event('applynutritionnextweekNUT');
  return () => {
    isOver = true;
    endWait?.();
  };
}
