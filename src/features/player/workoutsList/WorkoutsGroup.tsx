/*
 * Lists the exercises of one group, with a heading for the rounds and mode unless the mode is
 * `single`. `WorkoutsGroup` first drops the items it can't show, then asks `markOf` about each
 * remaining exercise and passes the answer to a `Row`. A marked row is coloured, gets a chip and
 * reports its view to the parent through `onMarkedLayout`.
 */
import { useRef } from 'react';
import { StyleSheet, type View } from 'react-native';
import type { ExerciseElement, ExerciseGroup } from '../../../api/records';
import { getImageUrlFromElement } from '../../../helpers/exerciseMedia';
import { hasMedia } from '../../../helpers/plan/steps';
import { blockLabel } from '../../../helpers/trainingModes';
import { translate } from '../../../i18n';
import { State } from '../../../store/state';
import { exerciseOf } from '../../../store/state/entries';
import {
  COLORS,
  ImageWithCaching,
  letters,
  Responsive,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { Chip } from '../../../widgets/basics';
import { GranText } from '../../../widgets/workouts/GranText';
import { ModeChip } from '../../../widgets/workouts/ModeChip';

const { rh, rw } = Responsive;
const text = typography();

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: rh(12) },
  rounds: letters('SemiBold', 14, COLORS.text.t500),
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(12), paddingVertical: rh(10) },
  line: { borderBottomWidth: 1, borderBottomColor: COLORS.gray.g100 },
  picture: { width: rw(64), height: rw(64), borderRadius: rw(8), backgroundColor: COLORS.gray.g100 },
  about: { flex: 1, alignItems: 'flex-start' },
  name: { ...letters('Bold', 16, COLORS.text.t900), ...text.alignStart },
  marked: { color: COLORS.primary.orange },
  chip: { paddingVertical: rh(2), backgroundColor: COLORS.orange.o50 },
  chipText: letters('Bold', 13, COLORS.orange.o600),
  gran: letters('Regular', 14, COLORS.text.t500),
});

/** The current exercise, or during a rest the next one. */
export type Mark = 'current' | 'next';

interface RowProps {
  element: ExerciseElement;
  /**
   * The raw text from the plan; `Row` parses it with `State.parseGran` when it draws.
   */
  gran?: string;
  /**
   * Undefined for an ordinary row. The value is also part of the translation key for the chip, so
   * a new kind of mark needs a text of its own.
   */
  mark?: Mark;
  /**
   * Leaves out the dividing line under the row.
   */
  isLast: boolean;
  onMarkedLayout: (row: View) => void;
}

/**
 * `onLayout` runs once the row has been measured and again when its layout changes, so the parent
 * receives a view that already has a place and size. Rows without a mark stay silent.
 */
function Row({ element, gran, mark, isLast, onMarkedLayout }: RowProps) {
  const row = useRef<View>(null);
  return (
    <TrivonaView
      ref={row}
      style={[styles.row, !isLast && styles.line]}
      onLayout={() => mark && row.current && onMarkedLayout(row.current)}
    >
      <ImageWithCaching
        withoutDefault
        source={getImageUrlFromElement(element, State.getUserGender())}
        style={styles.picture}
      />
      <TrivonaView style={styles.about}>
        <TrivonaText style={[styles.name, mark && styles.marked]}>{element.name}</TrivonaText>
        <GranText gran={State.parseGran(gran)} style={styles.gran} />
      </TrivonaView>
      {mark && (
        <Chip
          title={translate(`Workouts.ShowWorkouts.Modal.${mark}Workout`)}
          containerStyle={styles.chip}
          titleStyle={styles.chipText}
        />
      )}
    </TrivonaView>
  );
}

interface WorkoutsGroupProps {
  group: ExerciseGroup;
  /**
   * Asked by exercise id, not by position: if an exercise comes twice in a group, both rows get
   * the same answer and both report their layout.
   */
  markOf: (elementId: number) => Mark | undefined;
  onMarkedLayout: (row: View) => void;
}

/** Exercises that are trained together, under their rounds and mode. */
export function WorkoutsGroup({ group, markOf, onMarkedLayout }: WorkoutsGroupProps) {
  // Filters and maps in one pass: an empty array drops an item, an array of one keeps it. `gran`
  // is split off and carried beside the element, because the amount belongs to this entry in the
  // plan and not to the exercise. A group without `items` gives an empty list.
  const shown = (group.items ?? []).flatMap(({ gran, ...item }) => {
    const element = exerciseOf(item);
    // Items without an exercise, or whose exercise has no media, get no row.
    return element && hasMedia(element) ? [{ element, gran }] : [];
  });
  // `isLast` is measured against `shown`, not `group.items`: if one of 4 items is dropped,
  // position 2 is the last and has no line under it. The heading doesn't depend on `shown`, so it
  // appears even when no row is left.
  return (
    <TrivonaView>
      {group.mode !== 'single' && (
        <TrivonaView style={styles.label}>
          <TrivonaText style={styles.rounds}>{blockLabel(group)}</TrivonaText>
          <ModeChip mode={group.mode} />
        </TrivonaView>
      )}
      {shown.map(({ element, gran }, position) => (
        <Row
          // biome-ignore lint/suspicious/noArrayIndexKey: an exercise may come twice, and none ever moves
          key={position}
          element={element}
          gran={gran}
          mark={markOf(element.id)}
          isLast={position === shown.length - 1}
          onMarkedLayout={onMarkedLayout}
        />
      ))}
    </TrivonaView>
  );
}
