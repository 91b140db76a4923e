/*
 * Checks that swapping exercises of a day back and forth ends with the exercises and amounts it
 * began with. A case writes the day as short texts, which are built into an entry with a single
 * section, changed by the listed swaps and read back as texts. The swaps change the entry in
 * place, so their order counts and each run needs a day of its own.
 */
import type { ExerciseElement, ScheduleEntry } from '../../api/records';
import { replaceWorkoutElement } from '../../helpers/exerciseSwap';
import { copyOf } from '../../runtime/copyOf';
import { exerciseOf, replaceWorkoutItem } from './entries';

/** A day of such exercises as "1 5x", the id and the amount. */
function dayOf(exercises: string[]): ScheduleEntry {
  const items = exercises.map((text) => {
    const [id, gran] = text.split(' ');
    // Exercise 1 offers 2, 3 and 4, so the cases can move between these four ids only.
    const others = ['1', '2', '3', '4'].filter((other) => other !== id);
    return { gran, element: { id: Number(id), replaces: others.map((other) => ({ id: Number(other) })) } };
  });
  return { sections: [{ items: [{ items }] }] } as Partial<ScheduleEntry> as ScheduleEntry;
}
const itemsOf = (day: ScheduleEntry) => day.sections?.[0].items?.[0].items ?? [];
/**
 * A missing amount is filtered out, so "1" reads back as "1", without a trailing space.
 */
const textsOf = (day: ScheduleEntry) =>
  itemsOf(day).map((item) => [exerciseOf(item)?.id, item.gran].filter(Boolean).join(' '));

function swap(day: ScheduleEntry, index: number, id: number, isInPlayer: boolean): void {
  const own = itemsOf(day)[index];
  const item = isInPlayer ? copyOf(own) : own;
  // The cast hides an undefined result, so a case must name an id that the item's current exercise
  // offers.
  const alternative = exerciseOf(item)?.replaces?.find((one) => one.id === id) as ExerciseElement;
  const { newModel, sourceId } = replaceWorkoutElement(item, alternative);
  // With a place the swap is aimed at one item; without it only the source id tells which items to
  // replace.
  const place = isInPlayer ? { section: 0, item: 0, sub_item: index } : undefined;
  if (newModel) replaceWorkoutItem(day, sourceId, newModel, place);
}

/** Each swap is the index of an item and the id of its new exercise; the last ones lead back to the start. */
test.each<[string, string[], [number, number][]]>([
  [
    'without amounts',
    ['1', '2'],
    [
      [0, 2],
      [0, 1],
    ],
  ],
  [
    'after its neighbour went there and back',
    ['1 5x', '2 9x'],
    [
      [0, 2],
      [0, 1],
      [1, 1],
      [1, 2],
    ],
  ],
  [
    'in two places, with an amount in one',
    ['1 5x', '1'],
    [
      [0, 2],
      [0, 1],
    ],
  ],
  [
    'in two places, in a chain',
    ['1 5x', '1 9x'],
    [
      [0, 3],
      [1, 4],
      [0, 1],
    ],
  ],
  [
    'with its neighbour for the same one',
    ['1 5x', '2 9x'],
    [
      [0, 3],
      [1, 3],
      [0, 1],
      [1, 2],
    ],
  ],
])('an exercise that is swapped and back, %s, leaves the day as it was', (_, exercises, swaps) => {
  for (const isInPlayer of [false, true]) {
    const day = dayOf(exercises);
    for (const [index, id] of swaps) swap(day, index, id, isInPlayer);
    expect(textsOf(day)).toEqual(exercises);
  }
});
