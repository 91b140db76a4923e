/** The service's ids of the actions that earn points and badges. */
export const ACTION_IDS = {
  WORKOUT: 1,
  MEAL: 2,
  ALL_DAY_WATER: 3,
  BODY_MEASURE: 4,
  /** Streaks: a whole week of workouts, or of meals. */
  WORKOUT_STREAK: 5,
  MEAL_STREAK: 6,
  FIRST_WATER_CUP: 7,
  WORKOUT_RECORDS: 8,
  WATER_CUP: 9,
  ALL_DAY_MEALS: 10,
  /**
   * A workout and all meals on the same day. Only reported on that day: later it would count for the day of the report.
   */
  ALL_DAY_ACTIONS: 11,
} as const;

/** Both earn the same badges and are shown as one count. */
export const STREAKS: number[] = [ACTION_IDS.WORKOUT_STREAK, ACTION_IDS.MEAL_STREAK];
