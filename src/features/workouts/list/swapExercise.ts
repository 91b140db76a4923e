import type { ExerciseElement, ExerciseItem } from '../../../api/records';
import { replaceWorkoutElement } from '../../../helpers/exerciseSwap';
import { State } from '../../../store/state';

export interface SwapDay {
  activeDay?: number;
  activeWeek?: number;
  isDemoDay?: boolean;
}

/** Stores a swapped exercise in the program. Not for the demo day, which has the number of a real day. */
export function keepSwap(
  { activeDay, activeWeek, isDemoDay }: SwapDay,
  sourceId: number,
  item: ExerciseItem,
) {
  if (activeDay && activeWeek && !isDemoDay) State.replaceWorkout(activeDay, activeWeek, sourceId, item);
}

/** Replaces an exercise by an alternative, in the day's own item. Returns false if the exercise has no alternatives. */
export function swapExercise(item: ExerciseItem, alternative: ExerciseElement, day: SwapDay): boolean {
  const { newModel, sourceId } = replaceWorkoutElement(item, alternative);
  if (!newModel) return false;
  keepSwap(day, sourceId, newModel);
  return true;
}
