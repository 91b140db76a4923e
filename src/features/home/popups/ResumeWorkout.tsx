import { useSelector } from 'react-redux';
import { services } from '../../../runtime/services';
import { runtime } from '../../../runtime/values';
import { resetWorkoutStopWatchTime } from '../../../store/globalActions';
import { State } from '../../../store/state';
import { ConfirmationSheet } from '../../../widgets/popups';
import { forgetWorkout } from '../../../widgets/screen/workoutBeingLeft';
import type { HomeNavigation } from '../contentRouter';

interface ResumeWorkoutProps {
  navigation: HomeNavigation;
  onClose: () => void;
}

/** Asks whether to go on with the workout that was running when the app last ended. */
export function ResumeWorkout({ navigation, onClose }: ResumeWorkoutProps) {
  // Meanwhile the workout may have been finished on another page, or a new program may have loaded.
  const workout = useSelector(State.getCurrentWorkoutDetails);
  if (!workout) return null;
  const answer = (action: 'yes' | 'no') => services.FacebookManager.event('resume_workout', { action });
  /** The next start of the app asks again. */
  const putOff = () => {
    runtime.laterWorkout = workout;
    onClose();
  };
  const drop = () => {
    answer('no');
    onClose();
    forgetWorkout();
    resetWorkoutStopWatchTime();
  };
  const resume = () => {
    answer('yes');
    onClose();
    navigation.navigate('WorkoutsDayScreen', {
      workoutDetails: workout,
      day: workout.currentDay || undefined,
      week: workout.currentWeek || undefined,
      // Passed on, because the demo day has the same number as a real one.
      isDemoDay: workout.isDemoDay,
      isAllowedDay: true,
    });
  };
  return (
    <ConfirmationSheet
      show
      isUndisturbed
      onClose={putOff}
      isGenderTranslate
      emoji="⚠️"
      title="ResumeWorkout.Popup.title"
      subtitle="ResumeWorkout.Popup.subtitle"
      positiveText="ResumeWorkout.Popup.button.confirm"
      negativeText="ResumeWorkout.Popup.button.refuse"
      onPositive={resume}
      onNegative={drop}
    />
  );
}
