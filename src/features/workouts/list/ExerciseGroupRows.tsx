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
  // Thicker than the lines between exercises of one group.
  apart: { marginTop: rh(6), borderTopWidth: 2, borderTopColor: COLORS.gray.g300 },
});

const isSingle = (group?: ExerciseGroup) => group?.mode === 'single';

/** The exercises with a picture or video, and their positions in the group. */
const shownItems = (group: ExerciseGroup) =>
  (group.items ?? []).flatMap((item, place) => {
    const element = exerciseOf(item);
    return element && hasMedia(element) ? [{ item, place }] : [];
  });

/** The groups with something to show, and their positions in the section. */
const shownGroups = ({ items: groups }: PlanSection) =>
  (groups ?? []).flatMap((group, place) => {
    const items = shownItems(group);
    return items.length ? [{ group, items, place }] : [];
  });

interface ExerciseGroupRowsProps extends Omit<WorkoutItemActions, 'onPress'> {
  onPress: (item: ExerciseItem, place: number) => void;
  group: ExerciseGroup;
  items: ReturnType<typeof shownItems>;
  sectionId?: number;
  active_day?: number;
  active_week?: number;
  isTourAnchor?: boolean;
  /** A single exercise has no header, and would look like one more of the group before it. */
  isApart?: boolean;
  /** The last group of its section. */
  isLast?: boolean;
}

/** Exercises that are trained together, below their rounds and mode. */
function ExerciseGroupRows(props: ExerciseGroupRowsProps) {
  const { group, items, isTourAnchor, isApart, isLast, onPress, ...row } = props;
  return (
    <TrivonaView style={isApart && styles.apart}>
      {!isSingle(group) && (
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
          hasLine={position < items.length - 1 || (isSingle(group) && !isLast)}
          onPress={() => onPress(item, place)}
        />
      ))}
    </TrivonaView>
  );
}

interface SectionRowsProps
  extends Omit<ExerciseGroupRowsProps, 'group' | 'items' | 'sectionId' | 'isApart' | 'isLast' | 'onPress'> {
  part: PlanSection;
  /** `place` is the position of the exercise in the section. */
  onPress: (item: ExerciseItem, place: Omit<ItemPlace, 'section'>) => void;
}

/** The exercises of a section, group by group. */
export const SectionRows = ({ part, isTourAnchor, onPress, ...row }: SectionRowsProps) =>
  shownGroups(part).map(({ group, items, place }, position, groups) => (
    <ExerciseGroupRows
      {...row}
      key={place}
      group={group}
      items={items}
      sectionId={part.element?.id}
      isTourAnchor={isTourAnchor && position === 0}
      isApart={isSingle(group) && position > 0 && !isSingle(groups[position - 1].group)}
      isLast={position === groups.length - 1}
      onPress={(item, sub_item) => onPress(item, { item: place, sub_item })}
    />
  ));
