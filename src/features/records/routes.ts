import type { RecordedExercise } from '../../api/records';
import type { BodySide } from '../../widgets/bodyMap';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** How much each muscle was trained in a period. */
      WeightLoggingPerformance: undefined;
      /** The exercises logged for one muscle. `muscleColor` is its colour on the map. */
      MuscleDetails: {
        muscleId: number;
        muscleName: string;
        muscleColor: [string, string];
        musclePosition: BodySide;
      };
      /** How the user's performance in one exercise has developed. */
      WorkoutDetails: { recordedWorkout?: RecordedExercise };
    }
  }
}
