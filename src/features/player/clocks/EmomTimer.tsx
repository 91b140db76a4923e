import { letters, TrivonaPressable } from '../../../ui';
import { usePlayer, usePlayerObject } from '../PlayerContext';
import { Countdown } from './Countdown';

/** The minute of one exercise; then the next begins. */
export function EmomTimer() {
  const { next, displayPauseOverViewOnPress } = usePlayerObject();
  const pause = usePlayer((state) => state.pause);
  return (
    <TrivonaPressable onPress={displayPauseOverViewOnPress}>
      <Countdown seconds={60} pause={pause} onEnd={next} style={letters('Bold', 48, '#fff')} />
    </TrivonaPressable>
  );
}
