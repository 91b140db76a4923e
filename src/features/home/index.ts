import { lazy } from 'react';

export { Landing } from './Landing';
/** The program's card, for pages with other workouts. */
export const TodayWorkoutsFeed = lazy(async () => ({
  default: (await import('./today/program/TodayWorkoutsFeed')).TodayWorkoutsFeed,
}));
