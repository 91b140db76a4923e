import type { ScheduleEntry } from '../../api/records';
import type { WorkoutDetails } from '../../store/types';
import type { PlayerParams, QuickWorkoutParams } from '../player/routes';

/**
 * With this the overview asks its opener to start the player; the opener lays it over its own parameters. It
 * names the step to open in the player's own plan.
 */
export type OverviewStartParams = Pick<
  PlayerParams,
  'index' | 'currentProgress' | 'playing' | 'initialStartWorkout_homePlace'
> & {
  fromOverView: true;
  resumeTimer: (index?: number) => void;
};

export interface OverviewParams extends QuickWorkoutParams {
  entry: ScheduleEntry;
  activeDay?: number;
  activeWeek?: number;
  startWorkoutAction: (params: OverviewStartParams) => void;
  /** Keeps a record from which the workout can be resumed. */
  trackWorkout?: boolean;
  /** The app was left inside the player. */
  isVideoPlayer?: boolean;
  displayTransition?: boolean;
  initialStartWorkout_homePlace?: boolean;
  isDemoDay?: boolean;
  sub_id?: number | null;
  program_id?: number;
  /** The program day was accepted as done. */
  onFollowBtnPress?: () => void;
  type?: string;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** The program's week. In its tab only a challenge behind it gives it a way back. */
      Workouts: { challengeBackButton?: boolean } | undefined;
      WorkoutsDayScreen:
        | {
            day?: number;
            week?: number;
            /** The day may be started and marked done. */
            isAllowedDay?: boolean;
            isDemoDay?: boolean;
            /** The membership whose schedule is shown, where it isn't the first one. */
            id?: number;
            /** A workout to resume at once. */
            workoutDetails?: WorkoutDetails;
          }
        | undefined;
      WorkoutOverView: OverviewParams;
    }
  }
}
