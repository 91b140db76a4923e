import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ExerciseItem } from '../../../api/records';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import {
  setIsSeenWeightLoggingSuccessBanner,
  setIsWorkoutsDayScreenTooltipsFinished,
} from '../../../store/globalActions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import {
  COLORS,
  FAQBubble,
  letters,
  putTipAside,
  Responsive,
  roomForTip,
  SuccessPopup,
  TrivonaScrollView,
  TrivonaText,
} from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { BusyScreen } from '../../../widgets/screen';
import { ScreenTour } from '../../../widgets/tour/ScreenTour';
import { ExerciseList } from '../list/ExerciseList';
import { useExercisePopups } from '../list/useExercisePopups';
import { DayFigures } from './DayFigures';
import { DayNotes } from './DayNotes';
import { DayNotices } from './DayNotices';
import { DayPicture } from './DayPicture';
import { ExerciseDialogs, type OpenDialog } from './ExerciseDialogs';
import { IntroWeek } from './IntroWeek';
import { NewModes } from './NewModes';
import { RestDay } from './RestDay';
import { useDayOverlay } from './useDayOverlay';
import { useWorkoutDay } from './useWorkoutDay';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  screen: { backgroundColor: COLORS.primary.white },
  content: { paddingHorizontal: rw(16), paddingBottom: roomForTip(), gap: rh(16) },
  later: {
    ...letters('SemiBold', 14, COLORS.text.t700),
    padding: rw(12),
    borderRadius: 12,
    overflow: 'hidden',
    textAlign: 'left',
    backgroundColor: '#eff4ff',
  },
  empty: { ...letters('Regular', 16, COLORS.text.t500), marginTop: rh(80), textAlign: 'center' },
});

const Empty = ({ text }: { text: string }) => <TrivonaText style={styles.empty}>{text}</TrivonaText>;

const Clap = () => <SVG.ClapSVG width={24} height={24} />;

interface ContentProps {
  day: ReturnType<typeof useWorkoutDay>;
  navigation: ScreenProps<'WorkoutsDayScreen'>['navigation'];
  onOpen: (dialog: OpenDialog) => void;
  onSaveSets: () => void;
}

function Content({ day, navigation, onOpen, onSaveSets }: ContentProps) {
  const { hasSub, entry, shown, laterDay, isRest, modes } = day;
  const { day: activeDay, week: activeWeek, isDemoDay } = shown;
  const exercises = useExercisePopups({ activeDay, activeWeek, isDemoDay });
  if (!hasSub) return <Empty text={translate('Workouts.noWorkoutProgramContactSupport')} />;
  if (!entry) return <Empty text={translate('Workouts.noWorkoutToday')} />;
  const showModes = () => {
    onOpen('modes');
    services.FacebookManager.event('Checktodaystrainingmodes');
  };
  const preview = (item: ExerciseItem) => {
    services.FacebookManager.event('Checkworkout', { from: 'Playaround' });
    onOpen({ item });
  };
  return (
    <>
      <DayPicture entry={entry} />
      {laterDay && (
        <TrivonaText style={styles.later}>{translate('Workouts.day.opensLater', true)}</TrivonaText>
      )}
      {Boolean(entry.notes) && <DayNotes notes={entry.notes ?? ''} />}
      {!isRest && !shown.isDemoDay && <DayFigures {...shown} entry={entry} />}
      {State.isIntroProgram() && <IntroWeek week={day.week} navigation={navigation} />}
      {entry.sections?.length ? (
        <ExerciseList
          workoutDay
          isDemoDay={isDemoDay}
          entry={entry}
          heading={laterDay}
          active_day={shown.day}
          active_week={shown.week}
          showWorkoutInfo={modes.length > 0}
          onPressWorkoutInfo={showModes}
          onItemPress={preview}
          onPressReplace={exercises.onPressReplace}
          onPressKnowMore={exercises.onPressKnowMore}
          onSaveSets={onSaveSets}
        />
      ) : isRest ? (
        <RestDay />
      ) : (
        <Empty text={translate('Workouts.noWorkoutToday')} />
      )}
      {exercises.popups}
    </>
  );
}

export function WorkoutsDayScreen(props: ScreenProps<'WorkoutsDayScreen'>) {
  const { navigation } = props;
  const day = useWorkoutDay(props);
  const overlay = useDayOverlay(day.sub, day.dayDone.isCelebrating);
  const [dialog, openDialog] = useState<OpenDialog>();
  const [isPraised, praise] = useState(false);
  const start = () => {
    root.dispatch(setIsWorkoutsDayScreenTooltipsFinished(true));
    day.start();
  };
  const saveSets = () => {
    if (root.state.globalState.seenLogsSuccessMessage) return;
    praise(true);
    root.dispatch(setIsSeenWeightLoggingSuccessBanner(true));
  };
  const page = (
    <BusyScreen
      fluidHeader
      disablePadding
      withNotificationCenterBtn
      withSupport
      newBoardingLandingABTesting
      navigation={navigation}
      title={day.title}
      style={styles.screen}
      useScrollView={false}
      disableLoading={day.dayDone.isCelebrating}
      showFloatingButton={day.isStartable}
      floatingButtonTitle={translate(
        day.isFinished ? 'Workout.program.startWorkoutAgain' : 'Workouts.buttons.startWorkout',
      )}
      onPressFloatingButton={start}
    >
      {isPraised && (
        <SuccessPopup
          hideCheckMarkIcon
          icon={Clap}
          messageText={translate('workouts.save.logs', true)}
          apearTime={3000}
        />
      )}
      <DayNotices sub={day.sub} />
      <TrivonaScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
        onScroll={putTipAside}
      >
        <Content day={day} navigation={navigation} onOpen={openDialog} onSaveSets={saveSets} />
      </TrivonaScrollView>
      <FAQBubble touchPoint="Workouts" />
      {day.dayDone.celebration}
      <ExerciseDialogs {...day} open={dialog} onClose={() => openDialog(undefined)} />
      {overlay === 'newModes' && <NewModes navigation={navigation} />}
    </BusyScreen>
  );
  return (
    <ScreenTour part="day" isHeld={overlay !== 'tour'}>
      {page}
    </ScreenTour>
  );
}
