/*
 * Draws a modal that holds back leaving until the user has chosen. It first works out whether the
 * day is finished, and from that picks the body: `WorkoutExit` for an unfinished program day or a
 * fast workout, else a plain question with two buttons. The plain exit runs `leaveEarly`, which
 * clears the state of the running workout around the caller's `leave`; `WorkoutExit` is handed the
 * same function. Closing the modal or choosing to continue calls `onClose` and leaves that state
 * alone.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { FontFamilies, translate } from '../../i18n';
import { allowRestarts } from '../../platform/restart';
import { windowSize } from '../../platform/window';
import { resetWorkoutStopWatchTime } from '../../store/globalActions';
import { State } from '../../store/state';
import type { RootState } from '../../store/types';
import {
  AppColors,
  ModalContainer,
  Responsive,
  TrivonaTouchableOpacity,
  TrivonaView,
  WindowTitle,
} from '../../ui';
import type { ScreenNavigation } from './goBack';
import { WorkoutExit } from './WorkoutExit';
import { forgetWorkout, type WorkoutBeingLeft } from './workoutBeingLeft';

const { rf, rh, rw } = Responsive;

const styles = StyleSheet.create({
  question: { gap: rh(12), paddingHorizontal: rw(16), paddingBottom: rh(16) },
  title: {
    textAlign: 'center',
    marginBottom: rh(8),
    fontFamily: FontFamilies.CairoBold,
    fontSize: rf(17),
    color: AppColors.semiBlack,
  },
});

export interface ExitSheetProps extends WorkoutBeingLeft {
  navigation?: ScreenNavigation;
  close: () => void;
  /** Closes the sheet because the user wants to stay. */
  onClose: () => void;
  leave: () => void;
}

/** Asks whether to leave; in a workout also whether it is done. */
export function ExitSheet(props: ExitSheetProps) {
  const { currentEntry, isDemoDay, isFastWorkout, backButtonInsideVerticalView: isProgramDay } = props;
  const isDemoDayFinished = useSelector(({ globalState }: RootState) => globalState.isDemoDayFinished);
  // Without an entry, the check below asks about day 0 of week 0.
  const { day = 0, week = 0 } = currentEntry ?? {};
  // The demo day has the same number as a real day.
  const isDone = isDemoDay ? isDemoDayFinished : State.isFinishedDay({ day, week });
  const isDayOpen = isProgramDay && !isDone;
  // This asks whether the day is closed, not whether it is finished. A program day that is
  // finished but not closed therefore gets the wide sheet with the plain question in it.
  const isWide = isFastWorkout || (isProgramDay && !State.isCurrentDayClosed(day, week));

  // The sheet closes before `leave` runs. The seconds and the stopwatch are reset here only after
  // `leave` has returned, so a `leave` that reads them isn't handed zeros by this function.
  const leaveEarly = () => {
    State.setLastStartedWorkoutDay(null);
    allowRestarts();
    props.close();
    props.leave();
    State.setSeconds(0);
    resetWorkoutStopWatchTime();
  };

  // If a fast workout is also an unfinished program day, the program day wins: `isQuick` below is
  // then false.
  const asksForEnd = isDayOpen || isFastWorkout;
  const question = (
    <TrivonaView style={styles.question}>
      <WindowTitle style={styles.title}>{translate('popup.confirmation.areYouSure')}</WindowTitle>
      <TrivonaTouchableOpacity
        buttonType="primary"
        buttonEffect="default"
        buttonText={translate('popup.confirmation.continue')}
        onPress={props.onClose}
      />
      <TrivonaTouchableOpacity
        buttonType="secondary"
        buttonEffect="default"
        buttonText={translate('popup.confirmation.exit')}
        onPress={() => {
          if (isProgramDay) forgetWorkout();
          leaveEarly();
        }}
      />
    </TrivonaView>
  );

  return (
    <ModalContainer
      active
      title={
        asksForEnd
          ? translate('workoutVertical.backButton.title', true)
          : translate('popup.confirmation.areYouSure')
      }
      showCloseRight
      onClose={props.onClose}
      innerModalContainerStyle={isWide && { width: windowSize().width - rw(48) }}
      content={
        asksForEnd ? <WorkoutExit {...props} isQuick={!isDayOpen} leaveEarly={leaveEarly} /> : question
      }
    />
  );
}
