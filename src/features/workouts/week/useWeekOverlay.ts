import { useRef } from 'react';
import { useSelector } from 'react-redux';
import { ExperimentFlags } from '../../../store/ExperimentFlags';
import { State } from '../../../store/state';
import type { RootState } from '../../../store/types';
import { useTooltipsSelector } from '../../../widgets/useTooltipsSelector';

export type WeekOverlay = 'orientationEnd' | 'tour' | 'programChange' | 'weightLogging';

/** The celebration or the bubble that the week may show. Only one at a time: the next one follows when it has closed. */
export function useWeekOverlay(hasDays: boolean): WeekOverlay | undefined {
  const { isWorkoutTooltipsFinished, isWorkoutTooltipsDismissed } = useTooltipsSelector();
  const isTourPartDone = useSelector(
    ({ globalState }: RootState) => globalState.isWorkoutsProgramTooltipsFinished,
  );
  const isProgramChanged = useSelector(({ appState }: RootState) => appState.toolTipHint === true);
  const isRatingAsked = useSelector(({ appState }: RootState) => appState.show_rate === true);
  // The member's own program follows some seconds after the last workout of the intro week; later if it
  // couldn't be loaded.
  const isIntroOver = useSelector(
    () => State.getIsOrientationWeekEnd() && State.getProgramInfo().type !== 'orientation',
  );
  // If the user is asked for a rating, the bubbles wait for the next visit.
  const wasRatingAsked = useRef(false);
  wasRatingAsked.current ||= isRatingAsked;
  if (hasDays && isIntroOver && !isRatingAsked) return 'orientationEnd';
  if (wasRatingAsked.current) return undefined;
  const isTourOver = isWorkoutTooltipsFinished || isWorkoutTooltipsDismissed || isTourPartDone;
  const isTourOffered = State.isPremiumUser() && !ExperimentFlags.isOnboardingTooltipsDisabled();
  if (hasDays && isTourOffered && !isTourOver) return 'tour';
  return isProgramChanged ? 'programChange' : 'weightLogging';
}
