import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { minutesText } from '../../../../helpers/clock';
import { translate } from '../../../../i18n';
import { letters, Responsive, TrivonaPressable, TrivonaText, TrivonaView } from '../../../../ui';
import { SVG } from '../../../../ui/assets/SVG';
import { createReading, createTimer, type Reading, Ring, useReading } from '../../../../widgets/clocks';
import { usePlayer, usePlayerObject } from '../../PlayerContext';
import { togglePlay } from './amrapState';

const { rh, rw } = Responsive;

const SIZE = Math.min(rw(220), rh(220));

const styles = StyleSheet.create({
  inside: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  figure: {
    ...letters('Bold', 0, '#fff'),
    fontSize: SIZE * 0.27,
    lineHeight: SIZE * 0.34,
    fontVariant: ['tabular-nums'],
  },
  pill: { paddingHorizontal: rw(14), borderRadius: SIZE, backgroundColor: 'rgba(255, 255, 255, .16)' },
  hint: { ...letters('SemiBold', 15, '#fff'), textAlign: 'center' },
});

/**
 * `remaining` has the seconds left at the last tick. A pause removes this component, and the next one goes on from
 * there.
 */
function Running({ remaining }: { remaining: Reading<number> }) {
  const { next } = usePlayerObject();
  const [timer] = useState(() =>
    createTimer({ seconds: remaining.get(), onSecond: remaining.set, onEnd: next }),
  );
  useEffect(() => {
    timer.play(true);
    return timer.stop;
  }, [timer]);
  const left = useReading(timer.left);
  return <TrivonaText style={styles.figure}>{left !== undefined && minutesText(left)}</TrivonaText>;
}

function Paused({ remaining }: { remaining: Reading<number> }) {
  return (
    <TrivonaView style={styles.pill}>
      <TrivonaText style={styles.figure}>{minutesText(useReading(remaining))}</TrivonaText>
    </TrivonaView>
  );
}

interface AmrapClockProps {
  totalMinutes: number;
}

/** The time of an AMRAP round. A touch inside the ring starts, pauses or resumes it. */
export function AmrapClock({ totalMinutes }: AmrapClockProps) {
  const player = usePlayerObject();
  const playing = usePlayer((state) => state.amrapPlaying);
  const total = totalMinutes * 60;
  const [remaining] = useState(() => createReading(total));
  const share = useReading(remaining) / total;
  const hint =
    playing === 'running'
      ? translate('amrap.stop', true)
      : translate(playing === 'paused' ? 'amrap.continue' : 'amrap.start', true);
  return (
    <Ring share={total ? share : 1} size={SIZE}>
      <TrivonaPressable accessibilityRole="button" style={styles.inside} onPress={() => togglePlay(player)}>
        {playing === 'running' && <Running remaining={remaining} />}
        {playing === 'paused' && (
          <>
            <Paused remaining={remaining} />
            <SVG.PauseSVG width={rw(22)} height={rw(22)} fill="#fff" />
          </>
        )}
        {!playing && <SVG.PlaySVG width={SIZE * 0.34} height={SIZE * 0.34} fill="#fff" />}
        <TrivonaText style={styles.hint}>{hint}</TrivonaText>
      </TrivonaPressable>
    </Ring>
  );
}
