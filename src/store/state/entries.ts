import type {
  ExerciseElement,
  ExerciseGroup,
  ExerciseItem,
  Position,
  ScheduleEntry,
} from '../../api/records';
import { sameId } from '../../runtime/sameId';

// What can be told from a schedule entry alone.

/** After day 7 comes day 1 of the next week. */
export const nextPosition = ({ day, week }: Position): Position =>
  Number(day) >= 7 ? { day: 1, week: Number(week) + 1 } : { day: Number(day) + 1, week: Number(week) };

/** Before day 1 lies day 7 of the week before; the program's first day has none before it. */
export function previousPosition({ day, week }: Position): Position {
  if (day > 1) return { day: day - 1, week };
  return week > 1 ? { day: 7, week: week - 1 } : { day, week };
}

/** A title comes as a text or as a record with a name. */
export const titleOf = (entry?: Pick<Partial<ScheduleEntry>, 'title'> | null): string =>
  (typeof entry?.title === 'object' ? entry.title?.name : entry?.title) ?? '';

/** Some items hold a plain value in place of their exercise: those count nowhere. */
export const exerciseOf = (item: ExerciseItem): ExerciseElement | undefined =>
  typeof item.element === 'object' && item.element ? item.element : undefined;

/** Puts the item in place of each one with that exercise, in the entry itself. */
export function replaceWorkoutItem(
  entry: ScheduleEntry,
  elementId: number | string,
  item: ExerciseItem,
): ScheduleEntry {
  for (const section of entry.sections ?? []) {
    for (const group of section.items ?? []) {
      group.items = group.items?.map((one) => (sameId(exerciseOf(one)?.id, elementId) ? item : one));
    }
  }
  return entry;
}

/** Seconds of a timed amount such as "0:45"; 0 for every other form. */
export function secondsOf(gran?: string): number {
  const [before, after] = (gran ?? '').split(':');
  // In "3x0:30" the minutes are the last number before the colon.
  const minutes = Number(before.trim().split(/\D+/).pop());
  return minutes * 60 + Number.parseInt(after, 10) || 0;
}

/** The minutes of a timed group, if it says any. A clock text such as "10:00" becomes them, in the group itself. */
export function minutesOf(group: ExerciseGroup): number {
  const minutes = Number.parseInt(String(group.duration), 10);
  if (String(group.duration).includes(':')) group.duration = minutes;
  return minutes;
}

/** Sets the rounds that follow from the mode, in the group itself. Doing it again changes nothing. */
export function setRounds(group: ExerciseGroup): void {
  if (group.mode === 'tabata') group.rep = 8;
  if (group.mode !== 'emom') return;
  const minutes = minutesOf(group);
  const exercises = group.items?.length;
  if (exercises && minutes >= 0) group.rep = Math.floor(minutes / exercises);
}
