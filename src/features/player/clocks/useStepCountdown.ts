import { State } from '../../../store/state';
import { usePlayer, usePlayerObject } from '../PlayerContext';

/**
 * What a countdown of the step in sight needs to know. Its seconds are kept, since its view is built again while a
 * video loads, and with the player; only the same step takes them over.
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
    // A countdown whose view is still there when the next step shows must not end that one.
    onEnd: () => onWorkoutTimerEnd(index),
  };
}
