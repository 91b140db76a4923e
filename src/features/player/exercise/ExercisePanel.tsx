import { StyleSheet } from 'react-native';
import type { StepModel } from '../../../helpers/plan/models';
import type { PlanStep } from '../../../helpers/plan/steps';
import { ImageWithCaching, LeftToRight, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { EmomTimer } from '../clocks/EmomTimer';
import { StepAmount } from '../clocks/StepAmount';
import { ActionBar } from '../frame/ActionBar';
import { WorkoutProgressBar } from './WorkoutProgressBar';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  root: { flex: 1 },
  picture: { position: 'absolute', inset: 0, width: '100%', height: '100%' },
  about: { position: 'absolute', start: rw(20), end: rw(88), bottom: rh(24) },
  amount: { flexDirection: 'row', alignItems: 'center', gap: rw(20) },
  name: letters('Bold', 30, '#fff'),
});

interface ExercisePanelProps {
  model: StepModel;
  step: PlanStep;
  /** Behind a rest: only the exercise itself. */
  isBackground?: boolean;
}

/** An exercise as it is done, with its amount or its time. */
export function ExercisePanel({ model, step, isBackground }: ExercisePanelProps) {
  const { element } = model;
  if (!element) return null;
  return (
    <TrivonaView style={styles.root}>
      <ImageWithCaching source={element.image} resizeMode="contain" withoutDefault style={styles.picture} />
      {!isBackground && (
        <>
          <LeftToRight style={styles.about}>
            <TrivonaText style={styles.name}>{element.name}</TrivonaText>
            <TrivonaView style={styles.amount}>
              <StepAmount model={model} />
              {step.mode === 'emom' && <EmomTimer />}
            </TrivonaView>
          </LeftToRight>
          <ActionBar model={model} />
        </>
      )}
      <WorkoutProgressBar currentWorkoutID={element.id} />
    </TrivonaView>
  );
}
