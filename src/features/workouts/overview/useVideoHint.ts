import { useSelector } from 'react-redux';
import { dayOf } from '../../../platform/dates';
import { setIsUserShowDemoVideo } from '../../../store/globalActions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import type { RootState } from '../../../store/types';
import { useTooltipsSelector } from '../../../widgets/useTooltipsSelector';

/** The hint is only for users who signed up after this day: they have never seen a workout without the videos. */
const LAUNCH_DAY = '2023-07-12';

/** Whether to point out, once, that exercises have videos. Members hear it from the tour, unless they leave it before. */
export function useVideoHint() {
  const isSeen = useSelector(({ globalState }: RootState) => globalState.isUserShowDemoVideo);
  const { isWorkoutTooltipsFinished, isWorkoutTooltipsDismissed } = useTooltipsSelector();
  const isNewUser = dayOf(State.getUser().createdAt) > LAUNCH_DAY;
  const hasTour = State.isPremiumUser() && !isWorkoutTooltipsDismissed;
  return {
    isDue: !isSeen && isNewUser && !hasTour && !isWorkoutTooltipsFinished,
    finish: () => void root.dispatch(setIsUserShowDemoVideo(true)),
  };
}
