import { useEffect } from 'react';
import { translate } from '../../i18n';
import { screenReader } from '../../platform/screenReader';
import { isFinishing } from './frame/FinishControl';
import { usePlayer, useStep } from './PlayerContext';
import { stepWords } from './stepWords';

/**
 * Has screen readers say each step as it begins, and what comes at the end of a part. Windows over the player speak for
 * themselves.
 */
export function StepCall(): null {
  const index = usePlayer((state) => state.index);
  const isCovered = usePlayer(
    (state) => state.showGuideLine || state.showGetReady || state.showWarmupFinishedPopup || state.isLeaving,
  );
  const isMainOver = usePlayer((state) => state.showMainFinishedPopup);
  const isOver = usePlayer(isFinishing);
  const shown = useStep();
  const step = shown && stepWords(shown);
  const mainOver = [
    translate('workoutVertical.finishedMain', true),
    translate('workoutVertical.readyForCoolWorkout', true),
  ].join('\n');
  const over = translate('Workouts.FollowBTN.buttons.endWorkout');
  const words = (isOver && over) || (isMainOver && mainOver) || step;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the same exercise may come twice
  useEffect(
    () => (isCovered || !words ? undefined : screenReader.announce(words, true)),
    [words, index, isCovered],
  );
  return null;
}
