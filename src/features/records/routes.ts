import type { RecordedExercise } from '../../api/records';
import type { BodySide } from '../../widgets/bodyMap';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** What the workouts of a period have done for each muscle. */
      WeightLoggingPerformance: undefined;
      /** The exercises logged for one muscle; the colours are those in which the map has shown it. */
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
