import { useEffect, useState } from 'react';
import { minutesText } from '../../../helpers/clock';
import { letters, Responsive, TrivonaPressable, TrivonaText } from '../../../ui';
import { createTimer, Ring, useReading } from '../../../widgets/clocks';
import { usePlayer, usePlayerObject } from '../PlayerContext';
import { isStanding } from '../pauses';

/** Has to fit below the buttons at the edge of the screen. */
const SIZE = Math.min(Responsive.rw(150), Responsive.rh(142));
const MINUTE = 60;

const figure = {
  ...letters('Bold', 0, '#fff'),
  fontSize: SIZE * 0.3,
  lineHeight: SIZE * 0.4,
  fontVariant: ['tabular-nums' as const],
};

/** Counts down the minute of one exercise, then goes on to the next. */
export function EmomTimer() {
  const { next, displayPauseOverViewOnPress } = usePlayerObject();
  const pause = usePlayer(isStanding);
  const [timer] = useState(() => createTimer({ seconds: MINUTE, onEnd: next }));
  useEffect(() => timer.play(!pause), [timer, pause]);
  useEffect(() => timer.stop, [timer]);
  const left = useReading(timer.left);
  // The running second counts as left.
  const share = left === undefined ? 0 : Math.min(left + 1, MINUTE - 1) / MINUTE;
  return (
    <TrivonaPressable accessibilityRole="button" onPress={displayPauseOverViewOnPress}>
      <Ring share={share} size={SIZE}>
        {left !== undefined && <TrivonaText style={figure}>{minutesText(left)}</TrivonaText>}
      </Ring>
    </TrivonaPressable>
  );
}
