import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { COLORS, FAQBubble, letters, Responsive, TrivonaScrollView, TrivonaText } from '../../../ui';
import { BusyScreen } from '../../../widgets/screen';
import { ExerciseList } from '../list/ExerciseList';
import { DayFigures } from './DayFigures';
import { DayNotes } from './DayNotes';
import { DayPicture } from './DayPicture';
import { useWorkoutDay } from './useWorkoutDay';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  screen: { backgroundColor: COLORS.primary.white },
  content: { paddingHorizontal: rw(16), paddingBottom: rh(32), gap: rh(16) },
  empty: { ...letters('Regular', 16, COLORS.text.t500), marginTop: rh(80), textAlign: 'center' },
});

const Empty = ({ text }: { text: string }) => <TrivonaText style={styles.empty}>{text}</TrivonaText>;

function Content({ hasSub, entry, shown, isRest }: ReturnType<typeof useWorkoutDay>) {
  if (!hasSub) return <Empty text={translate('Workouts.noWorkoutProgramContactSupport')} />;
  if (!entry) return <Empty text={translate('Workouts.noWorkoutToday')} />;
  return (
    <>
      <DayPicture entry={entry} />
      {Boolean(entry.notes) && <DayNotes notes={entry.notes ?? ''} />}
      {!isRest && !shown.isDemoDay && <DayFigures {...shown} entry={entry} />}
      {Boolean(entry.sections?.length) && (
        <ExerciseList
          entry={entry}
          active_day={shown.day}
          active_week={shown.week}
          onItemPress={() => undefined}
          onPressReplace={() => undefined}
          onPressKnowMore={() => undefined}
        />
      )}
    </>
  );
}

/** One day of the program: what is trained, and the way into it. */
export function WorkoutsDayScreen(props: ScreenProps<'WorkoutsDayScreen'>) {
  const day = useWorkoutDay(props);
  return (
    <BusyScreen
      withNotificationCenterBtn
      withSupport
      newBoardingLandingABTesting
      navigation={props.navigation}
      title={day.title}
      style={styles.screen}
      fluidHeader
      disablePadding
      useScrollView={false}
      disableLoading={day.dayDone.isCelebrating}
      showFloatingButton={day.isStartable}
      floatingButtonTitle={translate(
        day.isFinished ? 'Workout.program.startWorkoutAgain' : 'Workouts.buttons.startWorkout',
      )}
      onPressFloatingButton={day.start}
    >
      <TrivonaScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Content {...day} />
      </TrivonaScrollView>
      <FAQBubble touchPoint="Workouts" />
    </BusyScreen>
  );
}
