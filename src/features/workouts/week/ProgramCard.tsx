/*
 * Draws the card that sums up the user's program: its name, three facts, the progress of the
 * current phase and the text about that phase. `ProgramCard` turns the record into one `position`
 * object and spreads it into the progress bar and the level card, so both work from the same week,
 * day and schedule. The other parts ask `State` themselves while rendering. Premium users get a
 * button to the details, others a label that opens a sheet. `overlay` holds a single value, so the
 * card asks for the weight bubble or the program-change bubble, never both at once.
 */
import { useNavigation } from '@react-navigation/native';
import { use, useState } from 'react';
import { StyleSheet } from 'react-native';
import { translateWorkoutDuration } from '../../../helpers/workoutTexts';
import { translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import type { SubRecord } from '../../../store/state/program';
import {
  AppColors,
  COLORS,
  letters,
  Responsive,
  ThemeContext,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { Separator } from '../../../widgets/basics';
import { useTooltipsSelector } from '../../../widgets/useTooltipsSelector';
import { FreeProgramBenefitsPopup } from './FreeProgramBenefitsPopup';
import type { WeekOverlay } from './useWeekOverlay';
import { WeightLoggingEntryPoint } from './WeightLoggingEntryPoint';
import { WorkoutLevelCard } from './WorkoutLevelCard';
import { WorkoutProgressBar } from './WorkoutProgressBar';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  card: {
    gap: rh(12),
    marginTop: rh(12),
    padding: rw(16),
    borderWidth: 1,
    borderRadius: 16,
    borderColor: COLORS.gray.g200,
    backgroundColor: COLORS.primary.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(10) },
  start: { flex: 1, flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: rw(10) },
  name: { ...letters('Bold', 19, COLORS.text.t900), flexShrink: 1, textAlign: 'left' },
  details: {
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
    backgroundColor: AppColors.pumpkinOrange,
  },
  free: {
    paddingHorizontal: rw(12),
    paddingVertical: 3,
    borderRadius: 16,
    backgroundColor: COLORS.orange.o50,
  },
  freeText: letters('Bold', 13, COLORS.orange.o700),
  column: { flex: 1, alignItems: 'center' },
  middle: { borderStartWidth: 1, borderEndWidth: 1, borderColor: COLORS.gray.g200 },
  caption: letters('Regular', 13, COLORS.text.t500),
  value: { ...letters('Bold', 15, COLORS.text.t900), textAlign: 'center', textTransform: 'capitalize' },
});

/**
 * Only the first goal counts. With no goals the list falls back to an empty one, so `goal` is
 * undefined and the text is empty, as for a goal not handled here. The comparisons are with stored
 * English values, not with translated text. For 'Build Muscle', a gender other than 'male', or
 * none, gets the second text.
 */
function goalText(): string {
  const [goal] = State.getUserProgramGoal() ?? [];
  if (goal === 'Losing Fat') return translate('user.goal.loseWeight');
  if (goal !== 'Build Muscle') return '';
  return translate(State.getUserGender() === 'male' ? 'user.goal.increaseMuscle' : 'Quiz.goals.3.title');
}

/**
 * Lays out three pairs of caption and value. The captions double as React keys, so their
 * translations must differ from each other.
 */
function Facts() {
  const { duration, place } = State.getUserInfo();
  // A missing duration is passed on as an empty string, since `String(undefined)` would give the
  // word "undefined". A place other than 'home', or none, reads as the gym.
  const facts = [
    [translate('Workout.program.goal.text'), goalText()],
    [translate('Workout.program.duration.text'), translateWorkoutDuration(String(duration ?? ''))],
    [
      translate('Workout.program.place.text'),
      translate(place === 'home' ? 'workoutProgram.place.home' : 'workoutProgram.place.gym'),
    ],
  ];
  // The pair at position 1 draws a border on both sides, and these are the two dividers of the
  // row. If a fact is added or moved, this check has to follow.
  return (
    <TrivonaView style={styles.row}>
      {facts.map(([caption, value], position) => (
        <TrivonaView key={caption} style={[styles.column, position === 1 && styles.middle]}>
          <TrivonaText style={styles.caption}>{caption}</TrivonaText>
          <TrivonaText style={styles.value}>{value}</TrivonaText>
        </TrivonaView>
      ))}
    </TrivonaView>
  );
}

/** Leads members to the details of their program. */
function DetailsButton() {
  const navigation = useNavigation();
  const { common } = use(ThemeContext);
  const { isWorkoutTooltipsFinished, isWorkoutTooltipsDismissed } = useTooltipsSelector();
  // One finished or dismissed flag is enough to report 'calenderpage'; 'onboarding' is sent only
  // while neither is set. The flags come from the last render, so they describe what the user saw
  // when pressing.
  const open = () => {
    navigation.navigate('ProgramDetails');
    const from = isWorkoutTooltipsFinished || isWorkoutTooltipsDismissed ? 'calenderpage' : 'onboarding';
    services.FacebookManager.event('Checkworkoutprogdetails', { from });
  };
  // The circle is 26 wide, and the slop of 10 on either side makes it 46 to the touch.
  return (
    <TrivonaPressable
      accessibilityRole="button"
      accessibilityLabel={translate('workout.week.programDetails')}
      hitSlop={10}
      style={styles.details}
      onPress={open}
    >
      <TrivonaView style={common.reverse}>
        <SVG.ArrowLeftSmallIcon width={18} height={18} fill="white" />
      </TrivonaView>
    </TrivonaPressable>
  );
}

/**
 * The sheet is mounted only while `isSheetShown` is true, so it starts afresh at each opening. It
 * receives the state setter itself: passing false to it unmounts the sheet.
 */
function FreeProgramLabel() {
  const [isSheetShown, showSheet] = useState(false);
  const open = () => {
    services.FacebookManager.event('freeprogramlabel');
    showSheet(true);
  };
  return (
    <>
      <TrivonaPressable accessibilityRole="button" hitSlop={10} style={styles.free} onPress={open}>
        <TrivonaText style={styles.freeText}>{translate('workout.freeProgram')}</TrivonaText>
      </TrivonaPressable>
      {isSheetShown && <FreeProgramBenefitsPopup visible setVisible={showSheet} />}
    </>
  );
}

interface ProgramCardProps {
  sub: SubRecord;
  overlay?: WeekOverlay;
}

/** The program at a glance: what it is for and how far the user has come. */
export function ProgramCard({ sub, overlay }: ProgramCardProps) {
  // Without a range or a follow record the fallback object keeps the destructuring from throwing.
  // Week and day are then undefined and are handed on like that.
  const { week: currentWeek, day: currentDay } = sub.range?.follow ?? {};
  const position = { currentWeek, currentDay, schedule: sub.workout?.schedule };
  // `Boolean` keeps an empty name from ending up as a bare string inside a view, which React
  // Native doesn't allow. `isBubbleDue` is passed as an explicit false when there is no overlay,
  // because the entry point would take a missing value as true.
  return (
    <TrivonaView style={styles.card}>
      <TrivonaView style={styles.row}>
        <TrivonaView style={styles.start}>
          {Boolean(sub.program?.name) && (
            <TrivonaText accessibilityRole="header" style={styles.name}>
              {sub.program?.name}
            </TrivonaText>
          )}
          {State.isPremiumUser() ? <DetailsButton /> : <FreeProgramLabel />}
        </TrivonaView>
        <WeightLoggingEntryPoint isBubbleDue={overlay === 'weightLogging'} />
      </TrivonaView>
      <Facts />
      <Separator color={COLORS.gray.g100} />
      <WorkoutProgressBar {...position} userTrack={sub.user_info?.track} />
      <WorkoutLevelCard {...position} tooltipHint={overlay === 'programChange'} />
    </TrivonaView>
  );
}
