import { changeRepeats } from '../mealWeeks';
import { State } from '../state';
import type { Action, RepeatedDays } from '../types';
import { updateShadowNutration } from './setters';

/** Changes the repeated days of one week only. */
export const setRepeats = (days: RepeatedDays, isNextWeek = false): Action => ({
  type: 'SET_SHADOW_NUTRATION',
  ...changeRepeats(State.getAppState(), days, isNextWeek),
});

/** For a new meal plan, to which the repeats of the old one don't apply. */
export const forgetRepeats = (isFromNextWeek = false): Action =>
  isFromNextWeek ? setRepeats([], true) : updateShadowNutration([]);
