/*
 * Shows three totals side by side, each with a label above a figure and its unit. The columns are
 * described by a table, and the component only walks through it, using `field` to pick the number
 * from its props.
 */
import { StyleSheet } from 'react-native';
import { type Noun, type TextKey, translate } from '../../../i18n';
import { AppColors, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { Figure } from '../Figure';

const { rw } = Responsive;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: rw(8), padding: rw(8) },
  column: { flexShrink: 1 },
  label: { ...letters('SemiBold', 13, AppColors.dimGray), textAlign: 'left' },
});

/**
 * The property names are the values of `field` in the table, so a further total needs both a
 * property here and an entry there.
 */
interface WorkoutsLabelProps {
  caloriesCount: number;
  workoutCount: number;
  /** In minutes. */
  duration: number;
}

/**
 * The order here is the order on screen. Labels are kept as keys and translated at render, not
 * when the module loads. An entry without `color` passes undefined and leaves the choice to
 * `Figure`.
 */
const COLUMNS: { field: keyof WorkoutsLabelProps; label: TextKey; noun: Noun; color?: string }[] = [
  {
    field: 'caloriesCount',
    label: 'GoalTracking.progress.workout.caloriesGranText',
    noun: 'calorie',
    color: AppColors.pumpkinOrange,
  },
  {
    field: 'workoutCount',
    label: 'GoalTracking.progress.workout.workoutsCountText',
    noun: 'exercise',
  },
  {
    field: 'duration',
    label: 'GoalTracking.progress.workout.theDurationGran',
    noun: 'minute',
  },
];

/** The totals of all workouts in a period. */
export const WorkoutsLabel = (props: WorkoutsLabelProps) => (
  <TrivonaView style={styles.row}>
    {COLUMNS.map(({ field, label, noun, color }) => (
      <TrivonaView key={field} style={styles.column}>
        <TrivonaText style={styles.label}>{translate(label)}</TrivonaText>
        <Figure value={props[field]} gran={{ noun }} size={27} granSize={13} color={color} />
      </TrivonaView>
    ))}
  </TrivonaView>
);
