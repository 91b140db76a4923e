import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { State } from '../../../store/state';
import { LeftToRight, letters, Responsive, ROOM_FOR_TAILS, TrivonaText, TrivonaView } from '../../../ui';
import { ExercisePanel } from '../exercise/ExercisePanel';
import { type ShownStep, usePlayerObject } from '../PlayerContext';
import { RestRing } from './RestRing';
import { StepAmount } from './StepAmount';

const { rf, rh, rw } = Responsive;

const styles = StyleSheet.create({
  root: { flex: 1 },
  behind: { position: 'absolute', inset: 0 },
  shade: { position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, .2)', pointerEvents: 'none' },
  rest: {
    position: 'absolute',
    top: rh(100),
    start: 0,
    end: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  words: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  // Left of the player's buttons.
  next: { position: 'absolute', bottom: rh(24), start: rw(20), end: rw(88), alignItems: 'flex-start' },
  label: letters('SemiBold', 20, '#fff'),
  name: { ...letters('Bold', 32, '#fff'), lineHeight: rf(42), ...ROOM_FOR_TAILS },
});

/** The rest between two exercises, with a look at the next one. */
export function RestView({ step, model }: ShownStep) {
  const { getState, getSpecificModel } = usePlayerObject();
  const { min = 0, sec = 0 } = State.parseGran(model.gran);
  const { index, plan } = getState();
  const next = index + 1 < plan.length ? getSpecificModel(index + 1) : undefined;
  return (
    <TrivonaView style={styles.root}>
      {next && (
        <TrivonaView style={styles.behind}>
          <ExercisePanel isBackground model={next} step={step} />
          <TrivonaView style={styles.shade} />
        </TrivonaView>
      )}
      <TrivonaView style={styles.rest}>
        <RestRing seconds={min * 60 + sec} name={model.element?.name} />
      </TrivonaView>
      {next && (
        <LeftToRight style={styles.words}>
          <TrivonaView style={styles.next}>
            <TrivonaText style={styles.label}>{translate('workouts.nextWorkout')}</TrivonaText>
            <TrivonaText numberOfLines={3} style={styles.name}>
              {next.element?.name}
            </TrivonaText>
            <StepAmount isPreview model={next} />
          </TrivonaView>
        </LeftToRight>
      )}
    </TrivonaView>
  );
}
