import type { FastWorkoutCard, QuickWorkoutDay, ScheduleEntry } from '../../api/records';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** One quick workout, or one day of a challenge, before it is done. */
      SingleWorkout:
        | {
            /** The feed's own object, not a copy: a swapped exercise shows everywhere. */
            entry?: QuickWorkoutDay | ScheduleEntry;
            card?: Partial<FastWorkoutCard>;
            fastWorkoutType?: string;
            /** How long it takes, as text. */
            gran?: string;
            /** "challenges" for the day of a challenge. */
            category?: string;
            challengeId?: number;
            /** From 1, over the whole challenge. */
            dayOfChallenge?: number;
          }
        | undefined;
      /** A quick-workout challenge and its days. */
      Singleworkouts:
        | {
            card?: Partial<FastWorkoutCard>;
            type?: string;
            /** Set when the user returns from a workout. */
            showCelebrationModal?: boolean;
            challengeDayFinished?: boolean;
            /** How long that workout took. */
            seconds?: number;
          }
        | undefined;
    }
  }
}
