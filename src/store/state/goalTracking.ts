import type { GoalTrackingPrefs } from '../../api/records';
import { getAppState } from './access';
import { getUserInfo } from './user';

/** For when nobody is signed in. Users without preferences get others, from `getUserInfo`. */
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

export const isStepsPermitted = (): boolean => getAppState().isStepsPermitted || false;
export const isGoalTrackingBusy = () => getAppState().isGoalTrackingBusy;

export const getLocalDailyMetrics = () => getAppState().localDailyMetrics || {};

/** Always empty: the older progress screens get their values from the metrics service now. */
export const getGraphWeights = (): Record<string, number> => ({});
export const getGraphFats = (): Record<string, number> => ({});
export const getGraphData = () => null;
