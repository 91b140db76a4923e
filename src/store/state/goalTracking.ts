import type { GoalTrackingPrefs } from '../../api/records';
import { getAppState } from './access';
import { getUserInfo } from './user';

/** Without a user; a user without preferences has got others from `getUserInfo`. */
const strangerPrefs = (): GoalTrackingPrefs => ({
  minimizedScreens: [],
  goals: { steps: 1000, distance: 6, water: 10 },
  started_workout: false,
  started_nutration: false,
  steps_unit: 'step_distance',
});

export const getGoalTrackingPrefs = (): GoalTrackingPrefs =>
  getUserInfo().goal_tracking_prefs || strangerPrefs();
export const getStepsUnit = () => getGoalTrackingPrefs().steps_unit || 'step_count';

/** The user lets the app read the steps of the phone's health store. */
export const isStepsPermitted = (): boolean => getAppState().isStepsPermitted || false;
export const isGoalTrackingBusy = () => getAppState().isGoalTrackingBusy;

/** The day's metric values that the phone keeps. */
export const getLocalDailyMetrics = () => getAppState().localDailyMetrics || {};

/** The charts of the older progress screens: empty, their values come from the metrics service now. */
export const getGraphWeights = (): Record<string, number> => ({});
export const getGraphFats = (): Record<string, number> => ({});
export const getGraphData = () => null;
