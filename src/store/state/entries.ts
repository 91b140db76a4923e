import type {
  ExerciseElement,
  ExerciseGroup,
  ExerciseItem,
  Position,
  ScheduleEntry,
  Sub,
} from '../../api/records';
import { copyOf } from '../../runtime/copyOf';
import { sameId } from '../../runtime/sameId';

// Functions that only need schedule entries, not the store.

export const nextPosition = ({ day, week }: Position): Position =>
  Number(day) >= 7 ? { day: 1, week: Number(week) + 1 } : { day: Number(day) + 1, week: Number(week) };

/** Before day 1 comes day 7 of the previous week. The program's first day has none before it and is returned itself. */
export function previousPosition({ day, week }: Position): Position {
  if (day > 1) return { day: day - 1, week };
  return week > 1 ? { day: 7, week: week - 1 } : { day, week };
}

/** The number of the day over all weeks, from 1. */
export const dayNumberOf = ({ day, week }: Position): number => (Number(week) - 1) * 7 + Number(day);
export const positionAt = (dayNumber: number): Position => ({
  week: Math.ceil(dayNumber / 7) || 1,
  day: dayNumber % 7 || 7,
});

export const isBefore = (one: Position, other: Position): boolean => dayNumberOf(one) < dayNumberOf(other);

type Track = NonNullable<Sub['user_info']>['track'];

/** Whether the track, which is the service's list of finished days, has this day. */
export const isInTrack = (track: Track, { day, week }: Position): boolean =>
  track?.some(({ d, w }) => d === day && w === week) ?? false;

/** The workout days of a week, without rest days and the demo day. */
export const trainingDaysOf = (schedule?: ScheduleEntry[] | null, week?: number | string): ScheduleEntry[] =>
  (schedule ?? []).filter((entry) => entry.week == week && !entry.is_rest);

/** The service sends a title as a text or as a record with a name. */
export const titleOf = (entry?: Pick<Partial<ScheduleEntry>, 'title'> | null): string =>
  (typeof entry?.title === 'object' ? entry.title?.name : entry?.title) ?? '';

/** Undefined for items that have a plain value in place of an exercise. */
export const exerciseOf = (item: ExerciseItem): ExerciseElement | undefined =>
  typeof item.element === 'object' && item.element ? item.element : undefined;

/**
 * Where an exercise stands in its day: the index of the section, of the group within it, and of the item within the
 * group.
 */
export interface ItemPlace {
  section: number;
  item: number;
  sub_item: number;
}

/** Changes only the exercise of an item: amount, rest and notes stay. */
function withExercise(one: ExerciseItem, former: number | string, element: ExerciseItem['element']) {
  const copy = copyOf(element);
  for (const alternative of (typeof copy === 'object' && copy?.replaces) || []) {
    // When it is swapped back, the exercise gets the amount that it had here.
    if (sameId(alternative.id, former)) alternative.gran = one.gran;
  }
  return { ...one, element: copy };
}

/** The exercises that were swapped out for this one: only those have an amount among the alternatives. */
const formerOnesOf = (exercise?: ExerciseElement): string[] =>
  (exercise?.replaces ?? []).filter(({ gran }) => gran !== undefined).map(({ id }) => String(id));

/**
 * Returns whether another item with the replaced exercise got that by the same swaps as `item`, or had it from the
 * start like `item`.
 */
function compareSwaps(item: ExerciseItem, elementId: number | string): (one: ExerciseItem) => boolean {
  const exercise = exerciseOf(item);
  const before = new Set(formerOnesOf(exercise));
  before.delete(String(elementId));
  if (exercise?.gran !== undefined) before.add(String(exercise.id));
  return (one) => {
    const own = formerOnesOf(exerciseOf(one));
    return own.length === before.size && own.every((id) => before.has(id));
  };
}

/**
 * Replaces an exercise everywhere in the entry, in place. The whole `item` only goes to `place`; other items just get
 * its exercise. If the user had swapped in an exercise that the day has elsewhere anyway, that one stays.
 */
export function replaceWorkoutItem(
  entry: ScheduleEntry,
  elementId: number | string,
  item: ExerciseItem,
  place?: ItemPlace,
): ScheduleEntry {
  const groups = (entry.sections ?? []).flatMap(({ items }) => items ?? []);
  // Otherwise the program was loaded again meanwhile, and its items know of no swaps.
  const isInPlace = place !== undefined || groups.some(({ items }) => items?.includes(item));
  const isSwappedAlike = isInPlace ? compareSwaps(item, elementId) : () => true;
  for (const [section, { items }] of (entry.sections ?? []).entries()) {
    for (const [position, group] of (items ?? []).entries()) {
      const isPlace = (sub_item: number) =>
        place?.section === section && place.item === position && place.sub_item === sub_item;
      group.items = group.items?.map((one, index) => {
        if (!sameId(exerciseOf(one)?.id, elementId)) return one;
        if (isPlace(index)) return item;
        return isSwappedAlike(one) ? withExercise(one, elementId, item.element) : one;
      });
    }
  }
  return entry;
}

/** The seconds of a timed amount such as "0:45"; 0 for any other amount. */
export function secondsOf(gran?: string): number {
  const [before, after] = (gran ?? '').split(':');
  // In "3x0:30" the minutes are the last number before the colon.
  const minutes = Number(before.trim().split(/\D+/).pop());
  return minutes * 60 + Number.parseInt(after, 10) || 0;
}

/**
 * The minutes of a timed group, or NaN. A clock text such as "10:00" is replaced by its minutes in the group itself.
 */
export function minutesOf(group: ExerciseGroup): number {
  const minutes = Number.parseInt(String(group.duration), 10);
  if (String(group.duration).includes(':')) group.duration = minutes;
  return minutes;
}

/** Sets the number of rounds that follows from the mode, in the group itself. Calling it again changes nothing. */
export function setRounds(group: ExerciseGroup): void {
  if (group.mode === 'tabata') group.rep = 8;
  if (group.mode !== 'emom') return;
  const minutes = minutesOf(group);
  const exercises = group.items?.length;
  if (exercises && minutes >= 0) group.rep = Math.floor(minutes / exercises);
}
