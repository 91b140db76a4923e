import type { ScheduleEntry } from '../../api/records';
import type { WorkoutDetails } from '../../store/types';
import type { PlayerParams, QuickWorkoutParams } from '../player/routes';

/** Where the player begins, and how. `index` is a step of its `plan`. */
export type PlayerStart = Pick<
  PlayerParams,
  'index' | 'currentProgress' | 'playing' | 'initialStartWorkout_homePlace'
>;

/** Parameters with which the overview has its opener start the player. They override the opener's own. */
export type OverviewStartParams = PlayerStart &
  Required<Pick<PlayerParams, 'payload' | 'resumeTimer' | 'keepRoundSwap'>> & { fromOverView: true };

export interface OverviewParams extends QuickWorkoutParams {
  entry: ScheduleEntry;
  activeDay?: number;
  activeWeek?: number;
  startWorkoutAction: (params: OverviewStartParams) => void;
  /** Stores the state of the workout, so that it can be resumed. */
  trackWorkout?: boolean;
  /** The app ended while the player was open, so the player opens again at once. */
  isVideoPlayer?: boolean;
  displayTransition?: boolean;
  initialStartWorkout_homePlace?: boolean;
  isDemoDay?: boolean;
  sub_id?: number | null;
  program_id?: number;
  /** Called when the program day counts as done. */
  onFollowBtnPress?: () => void;
  type?: string;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** The program's week. In its tab it only has a back button if the user comes from a challenge. */
      Workouts: { challengeBackButton?: boolean } | undefined;
      WorkoutsDayScreen:
        | {
            day?: number;
            week?: number;
            /** The day may be started and marked done. */
            isAllowedDay?: boolean;
            isDemoDay?: boolean;
            /** Id of the user's program (`Sub`) that is shown, if it isn't the default one. */
            id?: number;
            /** A workout to resume at once. */
            workoutDetails?: WorkoutDetails;
          }
        | undefined;
      WorkoutOverView: OverviewParams;
    }
  }
}
