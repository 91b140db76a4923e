import type { FastWorkoutCard, FastWorkoutCategory } from '../../../api/records';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** The cards of one category of the quick-workout feed. */
      DetailedFastWorkouts: { item?: FastWorkoutCategory } | undefined;
      /** The workouts of one card. The end of one brings the user back with `showCelebrationModal`. */
      WorkoutsGroup:
        | {
            card?: Partial<FastWorkoutCard>;
            type?: string;
            showCelebrationModal?: boolean;
            /** The points that the workout has brought. */
            earned?: number;
            /** Duration of the workout. */
            seconds?: number;
          }
        | undefined;
    }
  }
}
