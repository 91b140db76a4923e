import type { ExerciseElement, ExerciseItem } from '../../../api/records';
import { replaceWorkoutElement } from '../../../helpers/exerciseSwap';
import { State } from '../../../store/state';

export interface SwapDay {
  activeDay?: number;
  activeWeek?: number;
  isDemoDay?: boolean;
}

/** Keeps a swapped exercise in the program. The demo day's number is that of a real day. */
export function keepSwap(
  { activeDay, activeWeek, isDemoDay }: SwapDay,
  sourceId: number,
  item: ExerciseItem,
) {
  if (activeDay && activeWeek && !isDemoDay) State.replaceWorkout(activeDay, activeWeek, sourceId, item);
}

/** Puts an alternative in the place of an exercise, in the day's own record. False where there is none. */
export function swapExercise(item: ExerciseItem, alternative: ExerciseElement, day: SwapDay): boolean {
  const { newModel, sourceId } = replaceWorkoutElement(item, alternative);
  if (!newModel) return false;
  keepSwap(day, sourceId, newModel);
  return true;
}
