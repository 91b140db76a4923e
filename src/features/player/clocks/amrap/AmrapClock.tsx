import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { minutesText } from '../../../../helpers/clock';
import { translate } from '../../../../i18n';
import { letters, Responsive, TrivonaPressable, TrivonaText, TrivonaView } from '../../../../ui';
import { SVG } from '../../../../ui/assets/SVG';
import { createCountdown, Ring, useReading } from '../../../../widgets/clocks';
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
  pill: { paddingHorizontal: rw(12), borderRadius: SIZE, backgroundColor: 'rgba(255, 255, 255, .16)' },
  // Leaves room for the icon, and keeps clear of the ring.
  inPill: { fontSize: SIZE * 0.22, lineHeight: SIZE * 0.28 },
  hint: { ...letters('SemiBold', 14, '#fff'), textAlign: 'center' },
});

interface AmrapClockProps {
  totalMinutes: number;
}

/** The time of an AMRAP round. A touch inside the ring starts, pauses or resumes it. */
export function AmrapClock({ totalMinutes }: AmrapClockProps) {
  const player = usePlayerObject();
  const playing = usePlayer((state) => state.amrapPlaying);
  const total = totalMinutes * 60;
  const [countdown] = useState(() => createCountdown({ length: total, onEnd: player.next }));
  const isRunning = playing === 'running';
  const isPaused = playing === 'paused';
  useEffect(() => (isRunning ? countdown.run() : undefined), [countdown, isRunning]);
  const left = useReading(countdown.left);
  const hint = translate(isRunning ? 'amrap.stop' : isPaused ? 'amrap.continue' : 'amrap.start', true);
  const figure = (
    <TrivonaText style={[styles.figure, isPaused && styles.inPill]}>{minutesText(left)}</TrivonaText>
  );
  return (
    <Ring share={total ? left / total : 1} size={SIZE}>
      <TrivonaPressable accessibilityRole="button" style={styles.inside} onPress={() => togglePlay(player)}>
        {isRunning && figure}
        {isPaused && (
          <>
            <TrivonaView style={styles.pill}>{figure}</TrivonaView>
            <SVG.PauseSVG width={rw(22)} height={rw(22)} fill="#fff" />
          </>
        )}
        {!playing && <SVG.PlaySVG width={SIZE * 0.34} height={SIZE * 0.34} fill="#fff" />}
        <TrivonaText style={styles.hint}>{hint}</TrivonaText>
      </TrivonaPressable>
    </Ring>
  );
}
