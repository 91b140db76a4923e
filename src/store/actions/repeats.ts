import { changeRepeats } from '../mealWeeks';
import { State } from '../state';
import type { Action, RepeatedDays } from '../types';
import { updateShadowNutration } from './setters';

/** Changes the repeated days of one week alone. */
export const setRepeats = (days: RepeatedDays, isNextWeek = false): Action => ({
  type: 'SET_SHADOW_NUTRATION',
  ...changeRepeats(State.getAppState(), days, isNextWeek),
});

/** For a new meal plan: the days of the old one that were repeated go with it. */
export const forgetRepeats = (isFromNextWeek = false): Action =>
  isFromNextWeek ? setRepeats([], true) : updateShadowNutration([]);
