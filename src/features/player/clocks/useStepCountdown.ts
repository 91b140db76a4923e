import { State } from '../../../store/state';
import { usePlayer, usePlayerObject } from '../PlayerContext';

/**
 * Props for the countdown of the current step. The seconds left are stored, because the countdown is mounted again when
 * a video has loaded or the player is reopened. Only the same step reads them again.
 */
export function useStepCountdown() {
  const { getState, onWorkoutTimerEnd, updateSecond } = usePlayerObject();
  const startOver = usePlayer((state) => state.startOver);
  const { payload, index } = getState();
  const place = `${payload.id}-${index}`;
  return {
    from: startOver ? 0 : State.getSeconds(place),
    onSecond(left: number) {
      State.setSeconds(left, place);
      updateSecond(left);
    },
    // Passes the index, because a countdown that is still there when the next step shows must not end that one.
    onEnd: () => onWorkoutTimerEnd(index),
  };
}
