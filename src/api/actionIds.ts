/** The service's own numbers of what earns points and badges. */
export const ACTION_IDS = {
  WORKOUT: 1,
  MEAL: 2,
  ALL_DAY_WATER: 3,
  BODY_MEASURE: 4,
  /** A whole week of workouts, or of meals. */
  WORKOUT_STREAK: 5,
  MEAL_STREAK: 6,
  FIRST_WATER_CUP: 7,
  WORKOUT_RECORDS: 8,
  WATER_CUP: 9,
  ALL_DAY_MEALS: 10,
  /** A day with a workout and all meals: on another day it would be one of that day. */
  ALL_DAY_ACTIONS: 11,
} as const;

/** Both kinds earn the same badges, and show as one count. */
export const STREAKS: number[] = [ACTION_IDS.WORKOUT_STREAK, ACTION_IDS.MEAL_STREAK];
