import { currentWorkoutDetails } from '../../store/actions';
import { root } from '../../store/root';
import type { FollowButtonProps } from '../featureParts';

type Id = number | string;

/** The workout that the user leaves with a back button. */
export interface WorkoutBeingLeft {
  /** Whether the button belongs to the player of a program day. */
  backButtonInsideVerticalView?: boolean;
  /** The program day. */
  currentEntry?: { day?: number; week?: number };
  subId?: Id;
  programId?: Id;
  /** Called once the day is marked done. */
  onEndWorkouts?: () => void;
  isDemoDay?: boolean;
  fromLoadingVideos?: boolean;
  isFastWorkout?: boolean;
  fastWorkoutType?: string;
  fastWorkoutCategory?: string;
  /** The quick workout's card. */
  fwsCard?: object;
  challengeId?: Id;
  /** Called when the user leaves a quick workout for later, and with false at the end of an introductory one. */
  onExitWorkout?: (flag?: boolean) => void;
  /** Called when the user marks a quick workout as done. */
  onFollowPress?: FollowButtonProps['onPress'];
}

/**
 * After this, there is no workout to resume. Only for program days: quick workouts can't be resumed, so the stored
 * workout is always another one.
 */
export const forgetWorkout = () => root.dispatch(currentWorkoutDetails(null));
