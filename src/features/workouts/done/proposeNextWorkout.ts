import { State } from '../../../store/state';
import { titleOf } from '../../../store/state/entries';

/** 8 in the morning of the workout day after the one being closed; tomorrow if the program has none. */
export function proposeNextWorkout(): { title: string; date: Date } {
  const closing = State.getWhichDayTheUserIsClosing();
  const next = closing && State.findWorkoutAfter(closing);
  const date = new Date();
  date.setDate(date.getDate() + (next?.daysAhead ?? 1));
  date.setHours(8, 0, 0, 0);
  return { title: titleOf(next?.entry), date };
}
