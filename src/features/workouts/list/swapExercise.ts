import type { ExerciseElement, ExerciseItem } from '../../../api/records';
import { replaceWorkoutElement } from '../../../helpers/exerciseSwap';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';

export interface SwapDay {
  activeDay?: number;
  activeWeek?: number;
  isDemoDay?: boolean;
}

/** Puts an alternative in the place of an exercise, in the day's own record. False where there is none. */
export function swapExercise(item: ExerciseItem, alternative: ExerciseElement, day: SwapDay): boolean {
  const { newModel, sourceId } = replaceWorkoutElement(item, alternative);
  if (!newModel) return false;
  const { activeDay, activeWeek, isDemoDay } = day;
  // The demo day's number is that of a real day.
  if (activeDay && activeWeek && !isDemoDay) State.replaceWorkout(activeDay, activeWeek, sourceId, newModel);
  services.FacebookManager.event('changeworkout');
  return true;
}
