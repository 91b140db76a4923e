import type { UserInfo } from '../../../api/records';
import { updateUserInfo } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import type { HomeOperations } from '../home';
import { getVideoTag } from '../posts/sliderVideos';
import { doneSteps, recordStep, updateBoardingList, withStep } from './lists';

const save = (info: UserInfo) => void root.dispatch(updateUserInfo(info));

const celebrate = (home: HomeOperations) => () => home.setFlag('openFinalWelcomeMessage_freeUser', true);

/** Plays the coach's welcome video. For free users it is in their variety of Arabic. */
export function showWelcome(home: HomeOperations): void {
  const isMember = State.isPremiumUser();
  const [first] = [...(root.state.appState.videos ?? [])]
    .filter(({ type, info }) => type === 'ActivationVideo' && (isMember || info?.includes(getVideoTag())))
    .sort((one, other) => one.id - other.id);
  const isDone = State.isBoardingItemDone(1);
  if (isDone) save({ seenActivationVideo: true });
  else if (isMember) save({ boarding_list: withStep('boarding_list', 1), seenActivationVideo: true });
  home.showVideo(first ?? {});
}

/** Call this when a free user has closed a video. */
export function noteVideo(home: HomeOperations): void {
  if (doneSteps('free_boarding_list').includes(1)) return;
  updateBoardingList(
    () => save({ free_boarding_list: withStep('free_boarding_list', 1), seenActivationVideo: true }),
    celebrate(home),
  );
}

/** Call this when the app may read the phone's step count. */
export function noteStepCounting(home: HomeOperations): void {
  if (State.isPremiumUser()) {
    recordStep(5);
    return;
  }
  updateBoardingList(
    () =>
      save({
        free_boarding_list: withStep('free_boarding_list', 3),
        boarding_list: withStep('boarding_list', 5),
      }),
    celebrate(home),
  );
}
