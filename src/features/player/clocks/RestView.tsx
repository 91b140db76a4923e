import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { State } from '../../../store/state';
import { letters, Responsive, TrivonaPressable, TrivonaText, TrivonaView } from '../../../ui';
import { ExercisePanel } from '../exercise/ExercisePanel';
import { ActionBar } from '../frame/ActionBar';
import { type ShownStep, usePlayer, usePlayerObject } from '../PlayerContext';
import { Countdown } from './Countdown';
import { StepAmount } from './StepAmount';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  root: { flex: 1 },
  behind: { position: 'absolute', inset: 0, opacity: 0.5 },
  rest: { position: 'absolute', top: rh(140), start: 0, end: 0, alignItems: 'center' },
  label: letters('SemiBold', 24, '#fff'),
  figure: letters('Bold', 80, '#fff'),
  next: { position: 'absolute', bottom: rh(30), start: rw(20), end: rw(88) },
  name: letters('Bold', 26, '#fff'),
});

/** The rest between two exercises, with a look at the next one. */
export function RestView({ step, model }: ShownStep) {
  const { onWorkoutTimerEnd, updateSecond, pauseOnPress, getState, getSpecificModel } = usePlayerObject();
  const pause = usePlayer((state) => state.pause || state.showFinishBtn);
  const { min = 0, sec = 0 } = State.parseGran(model.gran);
  const { index } = getState();
  const next = getSpecificModel(index + 1);
  return (
    <TrivonaView style={styles.root}>
      <TrivonaView style={styles.behind}>
        <ExercisePanel isBackground model={model.nextModel} step={step} />
      </TrivonaView>
      <TrivonaPressable style={styles.rest} onPress={pauseOnPress}>
        <TrivonaText style={styles.label}>{model.element?.name}</TrivonaText>
        <Countdown
          seconds={min * 60 + sec}
          pause={pause}
          onEnd={() => onWorkoutTimerEnd(index)}
          updateSecond={updateSecond}
          style={styles.figure}
        />
      </TrivonaPressable>
      <TrivonaView style={styles.next}>
        <TrivonaText style={styles.label}>{translate('workouts.nextWorkout')}</TrivonaText>
        <TrivonaText style={styles.name}>{next.element?.name}</TrivonaText>
        <StepAmount isPreview model={next} />
      </TrivonaView>
      <ActionBar model={next} />
    </TrivonaView>
  );
}
