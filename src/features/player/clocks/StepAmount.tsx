import { StyleSheet } from 'react-native';
import type { StepModel } from '../../../helpers/plan/models';
import { State } from '../../../store/state';
import { LeftToRight, letters, Responsive, TrivonaPressable, TrivonaText } from '../../../ui';
import { usePlayer, usePlayerObject } from '../PlayerContext';
import { Countdown } from './Countdown';
import { clockText } from './clockText';

const styles = StyleSheet.create({
  root: { flexDirection: 'row', alignItems: 'baseline', gap: Responsive.rw(8) },
  figure: letters('Bold', 64, '#fff'),
  unit: letters('SemiBold', 20, '#fff'),
});

interface StepAmountProps {
  model: StepModel;
  /** The exercise comes next: its time stands. */
  isPreview?: boolean;
}

/** How much of an exercise is to be done, to be read from afar. A time counts down and moves the player on. */
export function StepAmount({ model, isPreview }: StepAmountProps) {
  const { onWorkoutTimerEnd, updateSecond, displayPauseOverViewOnPress, getState } = usePlayerObject();
  const pause = usePlayer((state) => state.pause || state.displayPauseOverView);
  const { type, set = 1, text, desc, min = 0, sec = 0 } = State.parseGran(model.gran);
  const { index } = getState();
  if (type !== 'period')
    return (
      <LeftToRight style={styles.root}>
        <TrivonaText style={styles.figure}>{set > 1 ? `${set} × ${text}` : text}</TrivonaText>
        <TrivonaText style={styles.unit}>{desc}</TrivonaText>
      </LeftToRight>
    );
  const seconds = min * 60 + sec;
  return (
    <TrivonaPressable onPress={displayPauseOverViewOnPress} disabled={isPreview}>
      {isPreview ? (
        <TrivonaText style={styles.figure}>{clockText(seconds)}</TrivonaText>
      ) : (
        <Countdown
          seconds={seconds}
          pause={pause}
          onEnd={() => onWorkoutTimerEnd(index)}
          updateSecond={updateSecond}
          style={styles.figure}
        />
      )}
    </TrivonaPressable>
  );
}
