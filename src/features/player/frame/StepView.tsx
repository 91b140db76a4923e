import { StyleSheet } from 'react-native';
import { Responsive, TrivonaView } from '../../../ui';
import { AmrapView } from '../clocks/amrap/AmrapView';
import { RestView } from '../clocks/RestView';
import { ExercisePanel } from '../exercise/ExercisePanel';
import { usePictureAhead } from '../exercise/usePictureAhead';
import { WorkoutProgressBar } from '../exercise/WorkoutProgressBar';
import { usePlayer, useStep } from '../PlayerContext';
import { ActionBar } from './ActionBar';
import { isFinishing } from './FinishControl';
import { TapZones } from './TapZones';

const styles = StyleSheet.create({
  root: { position: 'absolute', inset: 0 },
  aboveFinish: { bottom: Responsive.rh(96) },
});

/**
 * The current step, with the areas at the sides that go on and back. Bars, buttons and the words of an exercise stay
 * from step to step, because drawing them anew would take time.
 */
export function StepView() {
  const index = usePlayer((state) => state.index);
  const isAtEnd = usePlayer(isFinishing);
  const shown = useStep();
  usePictureAhead();
  if (!shown) return null;
  const { step, model } = shown;
  const isOpenEnded = step.mode === 'amrap' && !step.is_rest;
  const View = step.is_rest ? RestView : isOpenEnded ? AmrapView : ExercisePanel;
  return (
    <TrivonaView style={[styles.root, isAtEnd && styles.aboveFinish]}>
      <View key={View === ExercisePanel ? undefined : index} {...shown} />
      {!isOpenEnded && (
        <>
          <WorkoutProgressBar />
          <ActionBar model={step.is_rest ? model.nextModel : model} />
          <TapZones />
        </>
      )}
    </TrivonaView>
  );
}
