import type { ExerciseElement, ExerciseItem, ScheduleEntry } from '../api/records';
import { SECTION_IDS } from '../api/records';
import { copyOf } from '../runtime/copyOf';
import { sameId } from '../runtime/sameId';
import { services } from '../runtime/services';
import { State } from '../store/state';
import { exerciseOf } from '../store/state/entries';

export interface ExerciseSwap {
  /** The changed item; missing when its exercise has no alternatives. */
  newModel?: ExerciseItem;
  /** The id of the exercise that was stored there; 0 if it has no alternatives. */
  sourceId: number;
}

/** Puts the replacement into the item; the former exercise becomes one of its alternatives. */
function exchange(item: ExerciseItem, former: ExerciseElement, replacement: ExerciseElement): void {
  const replaces = former.replaces ?? [];
  delete former.replaces;
  // If it is swapped back, it gets its own amount again.
  former.gran = item.gran;
  replacement.replaces = [...replaces.filter(({ id }) => !sameId(id, replacement.id)), former];
  item.plannedId ??= former.id;
  item.element = replacement;
}

/** Replaces an item's exercise with one of its alternatives, in the item itself. */
export function replaceWorkoutElement(item: ExerciseItem, replacement: ExerciseElement): ExerciseSwap {
  const former = exerciseOf(item);
  if (!former?.replaces) return { sourceId: 0 };
  const sourceId = item.storedId ?? former.id;
  delete item.storedId;
  // A preview may have swapped it already. An exercise among its own alternatives is a cycle, which can't be saved.
  if (former !== replacement) {
    const gran = replacement.gran || item.gran;
    exchange(item, former, replacement);
    item.gran = gran;
  }
  return { newModel: item, sourceId };
}

/** A copy of the item with one of its alternatives, for the running workout only. */
export function swapForNow(item: ExerciseItem, alternativeId?: number): ExerciseItem | undefined {
  const copy = copyOf(item);
  const alternative = exerciseOf(copy)?.replaces?.find(({ id }) => sameId(id, alternativeId));
  if (!alternative) return undefined;
  const { sourceId } = replaceWorkoutElement(copy, alternative);
  return { ...copy, storedId: sourceId };
}

/** Records that the user has replaced an exercise. */
export const noteSwap = (): void =>
  services.FacebookManager.event('changeworkout', { type: State.isPremiumUser() ? 'paid' : 'free' });

const emptyElement = (id: number) => ({ id, name: '', desc: '', image: '' });

/** Wraps one exercise as a day, for screens that show days. */
export const mapElementToEntry = (item: ExerciseItem & { id: number }): ScheduleEntry => ({
  id: 1,
  day: 1,
  week: 1,
  title: '',
  phase: '',
  notes: '',
  element: emptyElement(item.id),
  sections: [
    {
      element: emptyElement(SECTION_IDS.main),
      guideline: '',
      notes: '',
      items: [{ rep: 1, sets: 0, option: 0, mode: 'single', duration: 0, rest: 0, items: [item] }],
    },
  ],
});
