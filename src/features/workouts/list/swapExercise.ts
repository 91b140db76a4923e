import type { ExerciseElement, ExerciseItem, ScheduleEntry } from '../../../api/records';
import { replaceWorkoutElement } from '../../../helpers/exerciseSwap';
import { State } from '../../../store/state';
import { replaceWorkoutItem } from '../../../store/state/entries';

export interface SwapDay {
  activeDay?: number;
  activeWeek?: number;
  isDemoDay?: boolean;
  /** The day as the running workout has it. */
  entry?: ScheduleEntry;
  onSwap?: () => void;
}

/** Stores a swapped exercise in the program. Not for the demo day, which has the number of a real day. */
export function keepSwap(
  { activeDay, activeWeek, isDemoDay, entry }: SwapDay,
  sourceId: number,
  item: ExerciseItem,
) {
  if (!activeDay || !activeWeek || isDemoDay) return;
  State.replaceWorkout(activeDay, activeWeek, sourceId, item);
  if (entry) replaceWorkoutItem(entry, sourceId, item);
}

/** Replaces an exercise by an alternative, in the day's own item. Returns false if the exercise has no alternatives. */
export function swapExercise(item: ExerciseItem, alternative: ExerciseElement, day: SwapDay): boolean {
  const { newModel, sourceId } = replaceWorkoutElement(item, alternative);
  if (!newModel) return false;
  keepSwap(day, sourceId, newModel);
  day.onSwap?.();
  return true;
}
