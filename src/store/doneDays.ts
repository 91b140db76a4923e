import type { Position, Sub } from '../api/records';
import type { WorkoutDetails } from './types';

export interface DayFeedback {
  dailyworkoutevaluation: number;
  level: number;
}

/** What the user did of a day: measured once, at the press that ended it. */
export interface DoneWorkout {
  seconds: number;
  /** As they count in the metrics: the cool-down's don't. */
  exercises: number;
  calories: number;
  /** What the celebration calls the day, and how many exercises it counts, the cool-down's too. */
  title: string;
  dayExercises: number;
}

/** A day from the end of its workout to its reward. */
export interface DoneDay extends Position {
  /** When its workout began: tells it from another one of the same day. */
  startedAt: number;
  /** The local day on which it ended. */
  date: string;
  subId?: Sub['id'] | null;
  /** For the day of a quick-workout challenge: the challenge. */
  programId?: number;
  isChallenge?: boolean;
  workout: DoneWorkout;
  feedback?: DayFeedback | null;
  /** For the next workout: kept with a day that has to wait for the line. */
  reminder?: string;
  /** From which a refused day goes on. */
  place?: WorkoutDetails;
  /** The user is being asked how it was, or the request is on its way: as long as that process lives, it sends the day. */
  isAsked?: boolean;
  isReported?: boolean;
  isRecorded?: boolean;
  isRewarded?: boolean;
}
