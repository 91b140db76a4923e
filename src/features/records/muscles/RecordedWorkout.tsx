import { useNavigation } from '@react-navigation/native';
import { memo, use } from 'react';
import { StyleSheet } from 'react-native';
import type { RecordedExercise } from '../../../api/records';
import { translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import {
  COLORS,
  letters,
  NewResponsive,
  ThemeContext,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { SVG } from '../../../ui/assets';
import { ExerciseStill } from '../ExerciseStill';
import { performanceText } from '../performance';

const { rw } = NewResponsive;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(12) },
  pressed: { opacity: 0.6 },
  still: { width: rw(51), height: rw(51), borderRadius: rw(12), backgroundColor: COLORS.gray.g100 },
  texts: { flex: 1 },
  name: { ...letters('Bold', 15, COLORS.gray.g900), textAlign: 'left' },
  latest: { ...letters('Regular', 14, COLORS.gray.g600), textAlign: 'left' },
});

/** A logged exercise with its latest performance. A press opens its development. */
export const RecordedWorkout = memo(({ recordedWorkout }: { recordedWorkout: RecordedExercise }) => {
  const navigation = useNavigation();
  const { common } = use(ThemeContext);
  const open = () => {
    navigation.navigate('WorkoutDetails', { recordedWorkout });
    services.FacebookManager.event('clickonexercise');
  };
  return (
    <TrivonaPressable
      accessibilityRole="button"
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      onPress={open}
    >
      <ExerciseStill element={recordedWorkout.element} resizeMode="cover" style={styles.still} />
      <TrivonaView style={styles.texts}>
        <TrivonaText style={styles.name}>{recordedWorkout.element?.name}</TrivonaText>
        <TrivonaText style={styles.latest}>
          {`${translate('muscle.details.workout.item.latest.performance')} ${performanceText(recordedWorkout)}`.trim()}
        </TrivonaText>
      </TrivonaView>
      <TrivonaView style={common.reverse}>
        <SVG.RoundedArrow width={rw(24)} height={rw(24)} />
      </TrivonaView>
    </TrivonaPressable>
  );
});
