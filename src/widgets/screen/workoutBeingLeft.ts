import { currentWorkoutDetails } from '../../store/actions';
import { root } from '../../store/root';
import type { FollowButtonProps } from '../featureParts';

type Id = number | string;

/** The workout that a back control ends. */
export interface WorkoutBeingLeft {
  /** The control belongs to the player of a program day. */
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
  /** The user leaves a quick workout for later. */
  onExitWorkout?: (flag?: boolean) => void;
  /** A quick workout is marked done. */
  onFollowPress?: FollowButtonProps['onPress'];
}

/** Nothing is left to resume. */
export const forgetWorkout = () => root.dispatch(currentWorkoutDetails(null));
