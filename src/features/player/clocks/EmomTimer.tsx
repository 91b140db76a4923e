import { useEffect, useState } from 'react';
import { minutesText } from '../../../helpers/clock';
import { letters, Responsive, TrivonaPressable, TrivonaText } from '../../../ui';
import { createTimer, Ring, useReading } from '../../../widgets/clocks';
import { usePlayer, usePlayerObject } from '../PlayerContext';

const SIZE = Responsive.rw(150);
const MINUTE = 60;

const figure = { ...letters('Bold', 44, '#fff'), fontVariant: ['tabular-nums' as const] };

/** The minute of one exercise; then the next begins. */
export function EmomTimer() {
  const { next, displayPauseOverViewOnPress } = usePlayerObject();
  const pause = usePlayer((state) => state.pause);
  const [timer] = useState(() => createTimer({ seconds: MINUTE, onEnd: next }));
  useEffect(() => timer.play(!pause), [timer, pause]);
  useEffect(() => timer.stop, [timer]);
  const left = useReading(timer.left);
  // The ring shows the second that is running.
  const share = left === undefined ? 0 : Math.min(left + 1, MINUTE - 1) / MINUTE;
  return (
    <TrivonaPressable accessibilityRole="button" onPress={displayPauseOverViewOnPress}>
      <Ring share={share} size={SIZE}>
        {left !== undefined && <TrivonaText style={figure}>{minutesText(left)}</TrivonaText>}
      </Ring>
    </TrivonaPressable>
  );
}
