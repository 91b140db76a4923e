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
export interface Titled {
  title?: ScheduleEntry['title'] | null;
}

export const titleOf = (entry?: Titled | null): string =>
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

/** A copy of the day with the groups that `change` returns. */
export const withGroups = (
  day: ScheduleEntry,
  change: (group: ExerciseGroup, place: Omit<ItemPlace, 'sub_item'>) => ExerciseGroup,
): ScheduleEntry => ({
  ...day,
  sections: day.sections?.map((part, section) => ({
    ...part,
    items: part.items?.map((group, item) => change(group, { section, item })),
  })),
});

/** Changes only the exercise of an item: amount, rest and notes stay. */
function withExercise(one: ExerciseItem, element: ExerciseItem['element']): ExerciseItem {
  const former = exerciseOf(one);
  const copy = copyOf(element);
  for (const alternative of (typeof copy === 'object' && copy?.replaces) || []) {
    // When an exercise is swapped back, it gets the amount that it had here.
    if (sameId(alternative.id, former?.id)) alternative.gran = one.gran;
    else {
      const own = former?.replaces?.find(({ id }) => sameId(id, alternative.id));
      if (own) alternative.gran = own.gran;
    }
  }
  return { ...one, element: copy, plannedId: plannedIdOf(one) };
}

/** The id of the exercise that the item had before all swaps. */
export const plannedIdOf = (item: ExerciseItem) => item.plannedId ?? exerciseOf(item)?.id;

/**
 * Replaces an exercise everywhere in the entry, in place. The whole `item` only goes to `place`; other items just get
 * its exercise, if they had the same one before all swaps: an exercise that the day has elsewhere anyway stays.
 */
export function replaceWorkoutItem(
  entry: ScheduleEntry,
  elementId: number | string,
  item: ExerciseItem,
  place?: ItemPlace,
): ScheduleEntry {
  const plannedId = item.plannedId ?? elementId;
  for (const [section, { items }] of (entry.sections ?? []).entries()) {
    for (const [position, group] of (items ?? []).entries()) {
      const isPlace = (sub_item: number) =>
        place?.section === section && place.item === position && place.sub_item === sub_item;
      group.items = group.items?.map((one, index) => {
        const id = exerciseOf(one)?.id;
        if (isPlace(index)) return sameId(one.storedId ?? id, elementId) ? item : one;
        const isSame = sameId(id, elementId) && sameId(plannedIdOf(one), plannedId);
        return isSame ? withExercise(one, item.element) : one;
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
