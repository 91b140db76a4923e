import type { GoalTrackingPrefs } from '../../api/records';
import { State } from '../state';
import type { Deferred } from '../types';
import { noteInProfile, updateUserInfo_async } from './userInfo';

type Change = (prefs: GoalTrackingPrefs, value: never) => GoalTrackingPrefs;

const CHANGES = {
  /** Folds the widget with this id, or unfolds it. */
  minimizedScreens: (prefs, id: string) => {
    const minimizedScreens = prefs.minimizedScreens ?? [];
    const others = minimizedScreens.filter((other) => other !== id);
    const isOpen = others.length === minimizedScreens.length;
    return { ...prefs, minimizedScreens: isOpen ? [...others, id] : others };
  },
  started_nutration: (prefs, started_nutration: boolean) => ({ ...prefs, started_nutration }),
  started_workout: (prefs, started_workout: boolean) => ({ ...prefs, started_workout }),
  update_steps_goal: (prefs, steps: number) => ({ ...prefs, goals: { ...prefs.goals, steps } }),
  update_distance_goal: (prefs, distance: number) => ({ ...prefs, goals: { ...prefs.goals, distance } }),
  steps_unit: (prefs, steps_unit: GoalTrackingPrefs['steps_unit']) => ({ ...prefs, steps_unit }),
} satisfies Record<string, Change>;

type Key = keyof typeof CHANGES;

/** The app notes these by itself, so the user isn't told about a failure. */
const isNote = (key: Key): boolean => key === 'started_nutration' || key === 'started_workout';

/** Changes one preference. The server gets all of them together. */
export const updateGoalTrackingPrefs =
  <Name extends Key>(key: Name, value: Parameters<(typeof CHANGES)[Name]>[1]): Deferred<Promise<boolean>> =>
  async (dispatch) => {
    if (!Object.hasOwn(CHANGES, key)) return false;
    const goal_tracking_prefs = (CHANGES[key] as Change)(State.getGoalTrackingPrefs(), value as never);
    const save = isNote(key) ? noteInProfile : updateUserInfo_async;
    return dispatch(save({ goal_tracking_prefs }));
  };
