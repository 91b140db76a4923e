import { StyleSheet } from 'react-native';
import { TrivonaView } from '../../../ui';
import { AmrapView } from '../clocks/amrap/AmrapView';
import { RestView } from '../clocks/RestView';
import { ExercisePanel } from '../exercise/ExercisePanel';
import { usePlayer, useStep } from '../PlayerContext';

const styles = StyleSheet.create({ root: { position: 'absolute', inset: 0 } });

/** What is to be done now. Each step gets a view of its own, also when the same exercise comes twice. */
export function StepView() {
  const index = usePlayer((state) => state.index);
  const shown = useStep();
  if (!shown) return null;
  const { step } = shown;
  const View = step.is_rest ? RestView : step.mode === 'amrap' ? AmrapView : ExercisePanel;
  return (
    <TrivonaView style={styles.root}>
      <View key={index} {...shown} />
    </TrivonaView>
  );
}
