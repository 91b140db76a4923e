import type { ExerciseItem, ScheduleEntry } from '../../../api/records';
import { swapForNow } from '../../../helpers/exerciseSwap';
import { sameId } from '../../../runtime/sameId';
import { exerciseOf, type ItemPlace, withGroups } from '../../../store/state/entries';
import type { WorkoutSwap } from '../../../store/types';

const itemsAt = (day: ScheduleEntry, { section, item }: ItemPlace) =>
  day.sections?.[section]?.items?.[item]?.items ?? [];

/** Puts an exercise into an open-ended round of `dayOfWorkout`. */
export function putInRound(day: ScheduleEntry, place: ItemPlace, item: ExerciseItem): void {
  itemsAt(day, place)[place.sub_item] = item;
}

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
    const isSame = item && sameId(item.storedId ?? exerciseOf(item)?.id, from);
    const swapped = isSame ? swapForNow(item, to) : undefined;
    if (swapped) putInRound(day, place, swapped);
  }
  return day;
}
