import { lazy } from 'react';

export { Landing } from './Landing';
/** The card of the user's program, for pages with other workouts. */
export const TodayWorkoutsFeed = lazy(async () => ({
  default: (await import('./today/program/TodayWorkoutsFeed')).TodayWorkoutsFeed,
}));
