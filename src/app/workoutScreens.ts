import type { RouteName } from '../runtime/routes';

/** The player, the list of its exercises, and the download before it. */
export const WORKOUT_SCREENS: readonly string[] = [
  'Element',
  'WorkoutOverView',
  'LoadingVideos',
] satisfies RouteName[];
