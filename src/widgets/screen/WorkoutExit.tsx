/*
 * Asks a user who is leaving a workout whether it is done, and shows the time trained so far. The
 * stopwatch is read once on opening. The answer then takes one of two paths: the later button
 * records an event and leaves, while the follow button reports back through callbacks. Both depend
 * on whether the workout is a quick one, because a quick one is reset and left here, whereas a
 * program day hands the leaving over to its caller.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { minutesText } from '../../helpers/clock';
import { FontFamilies, translate } from '../../i18n';
import { services } from '../../runtime/services';
import { resetWorkoutStopWatchTime } from '../../store/globalActions';
import { State } from '../../store/state';
import { ActionBtn, AppColors, Responsive, TrivonaText, TrivonaView, WindowTitle } from '../../ui';
import { SVG } from '../../ui/assets/SVG';
import { FOLLOW_BUTTON_TYPES, featureParts } from '../featureParts';
import type { ExitSheetProps } from './ExitSheet';
import { goBack } from './goBack';
import { forgetWorkout } from './workoutBeingLeft';

const { rf, rh, rw } = Responsive;

const styles = StyleSheet.create({
  root: { alignItems: 'center', gap: rh(16), paddingBottom: rh(24) },
  title: {
    textAlign: 'center',
    fontFamily: FontFamilies.CairoBold,
    fontSize: rf(20),
    color: AppColors.semiBlack,
  },
  time: {
    alignItems: 'center',
    width: rw(300),
    paddingVertical: rh(12),
    borderRadius: rw(12),
    backgroundColor: AppColors.gray20,
  },
  label: { fontFamily: FontFamilies.CairoRegular, fontSize: rf(13), color: AppColors.dimGray },
  clock: { fontFamily: FontFamilies.CairoBold, fontSize: rf(27), color: AppColors.semiBlack },
  later: { width: rw(300), backgroundColor: '#FF6D38' },
  laterFrame: { width: rw(300) },
  laterText: { fontSize: rf(14), color: '#fff' },
});

/** Milliseconds: the day screen celebrates after the player has closed. */
const END_DELAY = 500;

interface WorkoutExitProps extends ExitSheetProps {
  isQuick: boolean;
  /**
   * Used for program days only. It has to do all of the leaving, because `trainLater` neither
   * closes the sheet nor navigates.
   */
  leaveEarly: () => void;
}

/** Shows how long the user has trained, and asks whether the workout is done. */
export function WorkoutExit({ isQuick, leaveEarly, close, onClose, ...workout }: WorkoutExitProps) {
  // The getter is passed without being called, so React runs it for the first render and keeps the
  // result. The clock therefore stands still while the sheet is open, and resetting the stopwatch
  // in `trainLaterQuickly` doesn't change it.
  const [{ totalTime }] = useState(State.getStopWatchTime);
  const { navigation, subId: sub_id, programId: program_id, fastWorkoutType, isDemoDay } = workout;
  const { FollowButton } = featureParts;
  const type = 'willworkoutlater';
  // Gives the follow button one callback for both outcomes: true runs `close`, false runs
  // `onClose`.
  const hideBackButtonModal = (isOver: boolean) => (isOver ? close() : onClose());

  const trainLater = () => {
    services.FacebookManager.event('finishworkout', { type });
    forgetWorkout();
    leaveEarly();
  };

  // The sheet closes before the screen under it is left. `onExitWorkout` gets no argument, since
  // false stands for the end of an introductory workout. Without a navigation, that callback is
  // the last step.
  const trainLaterQuickly = () => {
    services.FacebookManager.event('finishworkout', { type, category: fastWorkoutType });
    resetWorkoutStopWatchTime();
    close();
    workout.onExitWorkout?.();
    if (navigation) goBack(navigation);
  };

  return (
    <TrivonaView style={styles.root}>
      <SVG.SmartIconFace width={rw(64)} height={rw(64)} />
      <WindowTitle style={styles.title}>{translate('workoutVertical.backButton.title', true)}</WindowTitle>
      <TrivonaView style={styles.time}>
        <TrivonaText style={styles.label}>{translate('workoutVertical.backButton.duration')}</TrivonaText>
        <TrivonaText style={styles.clock}>{minutesText(totalTime || 0)}</TrivonaText>
      </TrivonaView>
      <ActionBtn
        native
        text={translate('workoutVertical.backButton.iWillTrainLater')}
        containerStyle={styles.laterFrame}
        style={styles.later}
        textStyle={styles.laterText}
        onPress={isQuick ? trainLaterQuickly : trainLater}
      />
      {isQuick ? (
        <FollowButton
          follow_button_type={FOLLOW_BUTTON_TYPES.FASTWORKOUTS_BACKBUTTON}
          navigation={navigation}
          isDemoDay={isDemoDay}
          currentWorkoutMetaData={{ sub_id, program_id }}
          onPress={workout.onFollowPress}
          typeProps={{
            challengeId: workout.challengeId,
            card: workout.fwsCard,
            fastWorkoutType,
            fastWorkoutCategory: workout.fastWorkoutCategory,
            onEarlyExitFW: workout.onExitWorkout,
            hideBackButtonModal,
          }}
        />
      ) : (
        <FollowButton
          follow_button_type={FOLLOW_BUTTON_TYPES.WORKOUTS_BACK_BUTTON}
          navigation={navigation}
          isDemoDay={isDemoDay}
          fromLoadingVideos={workout.fromLoadingVideos}
          currentWorkoutMetaData={{ ...workout.currentEntry, sub_id, program_id }}
          onSendFollow={() => {
            // The sheet closes at once, and `onEndWorkouts` follows 500 ms later, if the caller
            // has passed one.
            close();
            // This timer isn't cleared when the sheet and its screen are unmounted: that has happened by then.
            setTimeout(() => workout.onEndWorkouts?.(), END_DELAY);
          }}
          typeProps={{ hideBackButtonModal }}
        />
      )}
    </TrivonaView>
  );
}
