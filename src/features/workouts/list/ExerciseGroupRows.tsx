import { StyleSheet } from 'react-native';
import type { ExerciseGroup, ExerciseItem, PlanSection } from '../../../api/records';
import { hasMedia } from '../../../helpers/plan/steps';
import { blockLabel } from '../../../helpers/trainingModes';
import { exerciseOf, type ItemPlace } from '../../../store/state/entries';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { ModeChip } from '../../../widgets/workouts/ModeChip';
import { WorkoutItem, type WorkoutItemActions } from './WorkoutItem';

const { rh } = Responsive;

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: rh(12),
    paddingBottom: rh(4),
  },
  label: letters('SemiBold', 14, COLORS.text.t500),
});

/** The exercises with a picture or video, and their positions in the group. */
const shownItems = (group: ExerciseGroup) =>
  (group.items ?? []).flatMap((item, place) => {
    const element = exerciseOf(item);
    return element && hasMedia(element) ? [{ item, place }] : [];
  });

interface ExerciseGroupRowsProps extends Omit<WorkoutItemActions, 'onPress'> {
  onPress: (item: ExerciseItem, place: number) => void;
  group: ExerciseGroup;
  sectionId?: number;
  active_day?: number;
  active_week?: number;
  isTourAnchor?: boolean;
  /** The last group of its section. */
  isLast?: boolean;
}

/** Exercises that are trained together, below their rounds and mode. */
function ExerciseGroupRows({ group, isTourAnchor, isLast, onPress, ...row }: ExerciseGroupRowsProps) {
  const items = shownItems(group);
  if (!items.length) return null;
  const isSingle = group.mode === 'single';
  return (
    <TrivonaView>
      {!isSingle && (
        <TrivonaView style={styles.header}>
          <TrivonaText style={styles.label}>{blockLabel(group)}</TrivonaText>
          <ModeChip mode={group.mode} />
        </TrivonaView>
      )}
      {items.map(({ item, place }, position) => (
        <WorkoutItem
          {...row}
          // biome-ignore lint/suspicious/noArrayIndexKey: an exercise may come twice, and a swap keeps the place
          key={position}
          item={item}
          elementId={exerciseOf(item)?.id}
          isTourAnchor={isTourAnchor && position === 0}
          hasLine={position < items.length - 1 || (isSingle && !isLast)}
          onPress={() => onPress(item, place)}
        />
      ))}
    </TrivonaView>
  );
}

interface SectionRowsProps
  extends Omit<ExerciseGroupRowsProps, 'group' | 'sectionId' | 'isLast' | 'onPress'> {
  part: PlanSection;
  /** `place` is the position of the exercise in the section. */
  onPress: (item: ExerciseItem, place: Omit<ItemPlace, 'section'>) => void;
}

/** The exercises of a section, group by group. */
export const SectionRows = ({ part, isTourAnchor, onPress, ...row }: SectionRowsProps) =>
  part.items?.map((group, position, { length }) => (
    <ExerciseGroupRows
      {...row}
      // biome-ignore lint/suspicious/noArrayIndexKey: groups have no name
      key={position}
      group={group}
      sectionId={part.element?.id}
      isTourAnchor={isTourAnchor && position === 0}
      isLast={position === length - 1}
      onPress={(item, sub_item) => onPress(item, { item: position, sub_item })}
    />
  ));
