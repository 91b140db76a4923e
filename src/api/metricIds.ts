/** The ids that the metrics service uses. */
export const METRIC_IDS = {
  CALORIES: 'calories',
  CALORIES_WORKOUT: 'calories_workout',
  WORKOUT_COUNT: 'workout_count',
  WORKOUT_TIME: 'workout_time',
  CALORIES_NUT: 'calories_nut',
  WATER_LITERS: 'water_liters',
  WEIGHT: 'current_weight',
  FAT: 'current_fat',
  ARM: 'current_arm_measure',
  WAIST: 'current_waist_measure',
  THIGH: 'current_thigh_measure',
  CARB: 'carb',
  PROTIEN: 'protien',
  NUT_FAT: 'fat',
  GAME_POINTS: 'game_points',
  STEP_COUNT: 'step_count',
  STEP_DISTANCE: 'step_distance',
  CHALLENGE_POINTS: 'challenge_points',
  CHALLENGE_WEIGHT_POINTS: 'challenge_weight_points',
  CHALLENGE_WORKOUT_POINTS: 'challenge_workout_points',
  CHALLENGE_NUTRITION_POINTS: 'challenge_nutrition_points',
  CHALLENGE_WATER_POINTS: 'challenge_water_points',
  WORKOUT_DAYS: 'workout_days',
} as const;

export type MetricId = (typeof METRIC_IDS)[keyof typeof METRIC_IDS];

/** Body measures that are also stored in the profile. */
export const PROFILE_MEASURES = [METRIC_IDS.WEIGHT, METRIC_IDS.FAT] as const;
export type ProfileMeasure = (typeof PROFILE_MEASURES)[number];

export const isProfileMeasure = (id: MetricId): id is ProfileMeasure =>
  (PROFILE_MEASURES as readonly MetricId[]).includes(id);

export type BodySize = (typeof METRIC_IDS)['ARM' | 'WAIST' | 'THIGH'];
export type BodyMeasure = ProfileMeasure | BodySize;

/**
 * The goal-tracking screens. Each id is also the path under which the screen's data is loaded, except for the last one.
 */
export const SCREEN_IDS = {
  WORKOUTS: 'progress/workouts',
  NUT: 'progress/nutrition',
  WATER: 'progress/water',
  STEPS: 'progress/steps',
  DISTANCE: 'progress/distance',
  WEIGHT: 'performance/weight',
  FAT: 'performance/fat',
  PERFORMANCE_OVERVIEW: 'performance/overview',
  PROGRESS_OVERVIEW: 'progress/overview',
  METRIC_HISTORY: 'metricHistory',
} as const;

export type ScreenId = (typeof SCREEN_IDS)[keyof typeof SCREEN_IDS];
