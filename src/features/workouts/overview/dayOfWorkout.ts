import type { ExerciseItem, ScheduleEntry } from '../../../api/records';
import { swapForNow } from '../../../helpers/exerciseSwap';
import { sameId } from '../../../runtime/sameId';
import { exerciseOf, type ItemPlace, plannedIdOf, withGroups } from '../../../store/state/entries';
import type { WorkoutSwap } from '../../../store/types';

const itemsAt = (day: ScheduleEntry, { section, item }: ItemPlace) =>
  day.sections?.[section]?.items?.[item]?.items ?? [];

/** Puts an exercise into an open-ended round of `dayOfWorkout`. */
export function putInRound(day: ScheduleEntry, place: ItemPlace, item: ExerciseItem): void {
  itemsAt(day, place)[place.sub_item] = item;
}

/** The exercises of open-ended rounds that were swapped for this workout only. */
export const swapsOf = (day: ScheduleEntry): WorkoutSwap[] =>
  (day.sections ?? []).flatMap(({ items }, section) =>
    (items ?? []).flatMap((group, item) =>
      (group.items ?? []).flatMap((one, sub_item) =>
        one.storedId === undefined
          ? []
          : [{ section, item, sub_item, from: plannedIdOf(one), to: exerciseOf(one)?.id }],
      ),
    ),
  );

/**
 * The day as a running workout has it. Its open-ended rounds (AMRAP) have lists of their own, since swaps there only
 * count for this workout; all else is shared with the stored day. `swaps` are those of the time before a restart.
 */
export function dayOfWorkout(entry: ScheduleEntry, swaps: WorkoutSwap[] = []): ScheduleEntry {
  const day = withGroups(entry, (group) =>
    group.mode === 'amrap' ? { ...group, items: [...(group.items ?? [])] } : group,
  );
  for (const { from, to, ...place } of swaps) {
    const item = itemsAt(day, place)[place.sub_item];
    // Meanwhile the program may have got another exercise there.
    const isSame = item && sameId(plannedIdOf(item), from);
    const swapped = isSame ? swapForNow(item, to) : undefined;
    if (swapped) putInRound(day, place, swapped);
  }
  return day;
}
