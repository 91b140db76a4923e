import { use, useDeferredValue } from 'react';
import { StyleSheet } from 'react-native';
import type { ExerciseItem, ScheduleEntry } from '../../../api/records';
import { sectionName } from '../../../helpers/plan/sectionName';
import { getSectionsItems } from '../../../helpers/plan/signatures';
import { translate } from '../../../i18n';
import {
  COLORS,
  letters,
  Responsive,
  ThemeContext,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { DownloadControl } from './DownloadControl';
import { SectionRows } from './ExerciseGroupRows';
import { ExpandableSection } from './ExpandableSection';
import { useRedrawOnReturn } from './useRedrawOnReturn';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: rw(8) },
  heading: { ...letters('Bold', 18, COLORS.text.t900), flexShrink: 1, textAlign: 'left' },
  methods: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(8),
    minHeight: 48,
    marginTop: rh(8),
    paddingHorizontal: rw(12),
    borderRadius: 12,
    backgroundColor: COLORS.gray.g50,
  },
  pressed: { opacity: 0.6 },
  question: { ...letters('SemiBold', 13, COLORS.text.t700), flex: 1, textAlign: 'left' },
  link: letters('Bold', 13, COLORS.orange.o600),
  section: { paddingVertical: rh(8) },
  line: { borderBottomWidth: 1, borderBottomColor: COLORS.gray.g200 },
});

function TrainingMethods({ isGrey, onPress }: { isGrey?: boolean; onPress?: () => void }) {
  const { common } = use(ThemeContext);
  return (
    <TrivonaPressable
      accessibilityRole="button"
      style={({ pressed }) => [styles.methods, pressed && styles.pressed]}
      onPress={onPress}
    >
      <SVG.InfoOutlined
        width={rw(18)}
        height={rw(18)}
        fill={isGrey ? COLORS.text.t500 : COLORS.primary.orange}
      />
      <TrivonaText style={styles.question}>
        {translate('Workouts.workoutList.trainingMethod.text', true)}
      </TrivonaText>
      <TrivonaText style={styles.link}>
        {translate('Workouts.yesterdayOrRestDayHeading.pressHere', true)}
      </TrivonaText>
      <TrivonaView style={common.switchReverse}>
        <SVG.ChevronRightSVG width={rw(12)} height={rw(12)} fill={COLORS.orange.o600} />
      </TrivonaView>
    </TrivonaPressable>
  );
}

export interface ExerciseListProps {
  entry: Partial<ScheduleEntry>;
  /** Replaces "Today's workout". */
  heading?: string;
  /** Both are missing in quick workouts, which belong to no day. */
  active_day?: number;
  active_week?: number;
  /** The list stands on the screen of a program day. */
  workoutDay?: boolean;
  /** The demo day has the number of a real day, whose downloads don't count for it. */
  isDemoDay?: boolean;
  /** There are training modes to explain. */
  showWorkoutInfo?: boolean;
  onPressWorkoutInfo?: () => void;
  /** These get the day's own item, not a copy. */
  onItemPress: (item: ExerciseItem) => void;
  onPressReplace: (item: ExerciseItem) => void;
  onPressKnowMore: (item: ExerciseItem) => void;
  onSaveSets?: () => void;
}

/** The exercises of a day by section, with a button that downloads their videos. */
export function ExerciseList(props: ExerciseListProps) {
  const { entry, active_day, active_week, workoutDay, isDemoDay, showWorkoutInfo, onItemPress, ...actions } =
    props;
  useRedrawOnReturn();
  const sections = getSectionsItems(entry);
  // The first section fills the screen. The others are drawn a moment later, so that the day opens at once.
  const count = useDeferredValue(sections.length, 1);
  return (
    <TrivonaView>
      <TrivonaView style={styles.header}>
        <TrivonaText accessibilityRole="header" style={styles.heading}>
          {props.heading ?? translate('Workouts.workoutList.todayTraining.text')}
        </TrivonaText>
        <DownloadControl
          payload={entry}
          active_day={isDemoDay ? undefined : active_day}
          active_week={isDemoDay ? undefined : active_week}
          copiloatEnabled={workoutDay}
        />
      </TrivonaView>
      {showWorkoutInfo && <TrainingMethods isGrey={workoutDay} onPress={props.onPressWorkoutInfo} />}
      {sections.slice(0, count).map((part, section) => (
        <TrivonaView
          // biome-ignore lint/suspicious/noArrayIndexKey: a day may have a section twice
          key={section}
          style={[styles.section, section < sections.length - 1 && styles.line]}
        >
          <ExpandableSection isInitiallyExpanded title={sectionName(part)}>
            <SectionRows
              {...actions}
              part={part}
              active_day={active_day}
              active_week={active_week}
              isTourAnchor={section === 0}
              onPress={onItemPress}
            />
          </ExpandableSection>
        </TrivonaView>
      ))}
    </TrivonaView>
  );
}
