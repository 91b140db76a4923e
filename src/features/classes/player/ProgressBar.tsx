import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { minutesText } from '../../../helpers/clock';
import { translate } from '../../../i18n';
import { letters, TrivonaText, TrivonaView } from '../../../ui';
import { Slider } from '../../../ui/components/Slider';

const ORANGE = '#FD551C';
const HANDLE = 20;

const styles = StyleSheet.create({
  track: { position: 'absolute', top: HANDLE / 2 - 2, height: 4, borderRadius: 2, backgroundColor: '#fff' },
  played: { backgroundColor: ORANGE },
  handle: { width: HANDLE, height: HANDLE, borderRadius: HANDLE / 2, backgroundColor: ORANGE },
  times: { flexDirection: 'row', justifyContent: 'space-between' },
  time: letters('SemiBold', 13, '#fff'),
});

interface ProgressBarProps {
  /** Both in seconds. */
  currentTime: number;
  duration: number;
  width: number;
  onSlideStart: () => void;
  onSlideComplete: (end: { seekTime: number }) => void;
}

/** The position in the video, with a handle to change it. */
export function ProgressBar({ currentTime, duration, width, ...props }: ProgressBarProps) {
  /** The position of the handle in seconds, while the user drags it. */
  const [held, setHeld] = useState<number>();
  const shown = Math.floor(held ?? currentTime);
  const end = Math.floor(duration);
  const played = end ? Math.min(shown / end, 1) * width : 0;
  return (
    <TrivonaView>
      <TrivonaView style={[styles.track, { width }]} />
      <TrivonaView style={[styles.track, styles.played, { width: played }]} />
      <Slider
        hidesTrack
        label={translate('LiveClasses.video.position')}
        value={shown}
        valueText={minutesText(shown)}
        min={0}
        max={end}
        step={1}
        width={width}
        handleSize={HANDLE}
        onStart={props.onSlideStart}
        onSlide={setHeld}
        onRelease={(seekTime) => {
          setHeld(undefined);
          props.onSlideComplete({ seekTime });
        }}
      >
        <TrivonaView style={styles.handle} />
      </Slider>
      <TrivonaView style={styles.times}>
        <TrivonaText style={styles.time}>{minutesText(shown)}</TrivonaText>
        <TrivonaText style={styles.time}>{minutesText(end)}</TrivonaText>
      </TrivonaView>
    </TrivonaView>
  );
}
