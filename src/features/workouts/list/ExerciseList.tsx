import { StyleSheet } from 'react-native';
import type { ExerciseItem, ScheduleEntry } from '../../../api/records';
import { getSectionsItems } from '../../../helpers/plan/signatures';
import { Dict } from '../../../i18n';
import { exerciseOf } from '../../../store/state/entries';
import {
  COLORS,
  letters,
  Responsive,
  TrivonaImage,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../../ui';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  section: { gap: rh(12), marginTop: rh(16) },
  title: { ...letters('Bold', 16, COLORS.text.t900), textAlign: 'left' },
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(12) },
  picture: { width: rw(72), height: rw(72), borderRadius: 12, backgroundColor: COLORS.gray.g100 },
  name: { ...letters('SemiBold', 15, COLORS.text.t900), flex: 1, textAlign: 'left' },
});

export interface ExerciseListProps {
  entry: Partial<ScheduleEntry>;
  active_day?: number;
  active_week?: number;
  /** There are training modes to explain. */
  showWorkoutInfo?: boolean;
  onPressWorkoutInfo?: () => void;
  onItemPress: (item: ExerciseItem) => void;
  onPressReplace: (item: ExerciseItem) => void;
  onPressKnowMore: (item: ExerciseItem) => void;
  onSaveSets?: () => void;
}

/** The exercises of a day, section by section. */
export const ExerciseList = ({ entry, onItemPress }: ExerciseListProps) =>
  getSectionsItems(entry).map(({ element, items }) => (
    <TrivonaView key={element.id} style={styles.section}>
      <TrivonaText accessibilityRole="header" style={styles.title}>
        {element.name}
      </TrivonaText>
      {items
        ?.flatMap((group) => group.items ?? [])
        .map((item, position) => {
          const exercise = exerciseOf(item);
          const video = exercise?.video_male_v || exercise?.video;
          return (
            <TrivonaPressable
              // biome-ignore lint/suspicious/noArrayIndexKey: an exercise may come twice
              key={position}
              accessibilityRole="button"
              style={styles.row}
              onPress={() => onItemPress(item)}
            >
              <TrivonaImage source={{ uri: video && Dict.getImageURL(video) }} style={styles.picture} />
              <TrivonaText style={styles.name}>{exercise?.name}</TrivonaText>
            </TrivonaPressable>
          );
        })}
    </TrivonaView>
  ));
