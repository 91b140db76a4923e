import type { ExerciseElement, ExerciseItem, ScheduleEntry } from '../../../api/records';
import { noteSwap, replaceWorkoutElement } from '../../../helpers/exerciseSwap';
import { copyOf } from '../../../runtime/copyOf';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import { type ItemPlace, replaceWorkoutItem } from '../../../store/state/entries';
import type { PlayerStore } from '../contract';
import { onChangeWorkoutBtnClick } from './toggles';

/**
 * A copy of the day with `item` in that place. Its groups are copied as well, so that changes of the stored day don't
 * show here.
 */
const withItem = (day: ScheduleEntry, place: ItemPlace, item: ExerciseItem): ScheduleEntry => ({
  ...day,
  sections: day.sections?.map((section, position) => ({
    ...section,
    items: section.items?.map((group, groupPosition) => ({
      ...group,
      items: group.items?.map((one, itemPosition) =>
        position === place.section && groupPosition === place.item && itemPosition === place.sub_item
          ? item
          : one,
      ),
    })),
  })),
});

/** Returns the day with the alternative in that place, and changes the user's program as well. */
function swapped({ params, getState }: PlayerStore, place: ItemPlace, alternative: ExerciseElement) {
  const { payload } = getState();
  const item = payload.sections?.[place.section]?.items?.[place.item]?.items?.[place.sub_item];
  if (!item) return payload;
  // Demo days and quick workouts aren't stored in the program, so their own item is changed.
  const isOwnDay = params.isDemoDay || params.isFastWorkout;
  const changed = isOwnDay ? item : copyOf(item);
  const { newModel, sourceId } = replaceWorkoutElement(changed, alternative);
  if (!newModel) return payload;
  const day = withItem(payload, place, newModel);
  if (!isOwnDay) {
    const { active_day = '', active_week = '' } = params;
    State.replaceWorkout(active_day, active_week, sourceId, newModel, place);
    // If the program was reloaded meanwhile, the overview has another object for the day. Next time, it opens the
    // player with that one.
    replaceWorkoutItem(params.payload, sourceId, newModel, place);
  }
  return day;
}

/** Replaces the current exercise by an alternative, or during a rest the next one. */
export function onWorkoutReplaceClicked(player: PlayerStore, alternative: ExerciseElement): void {
  onChangeWorkoutBtnClick(player);
  const { plan, index, inRestMode, payload } = player.getState();
  const place = plan[inRestMode ? index + 1 : index];
  let day = payload;
  try {
    if (place) day = swapped(player, place, alternative);
  } catch (error) {
    // The workout goes on with the exercise that it had.
    services.SentryManager.logError(error);
  }
  player.set({ payload: day, startOver: !inRestMode });
  services.FacebookManager.event('workoutchanged');
  noteSwap();
}

/** Replaces one exercise of an AMRAP round by an alternative, for this workout only. */
export function onAmRapWorkoutReplaceClicked(player: PlayerStore, alternative: ExerciseElement): void {
  onChangeWorkoutBtnClick(player);
  const { plan, index, payload, currentAmRapIndex, amRapItems } = player.getState();
  const { section, item: position } = plan[index];
  const group = payload.sections?.[section]?.items?.[position];
  const item = group?.items?.[currentAmRapIndex];
  if (group?.mode !== 'amrap' || !item) return;
  // Includes earlier swaps, which keep their amounts.
  const shown = { ...group, items: amRapItems.length ? amRapItems : group.items };
  player.set({ amRapItems: replaceWorkoutElement(item, alternative, true, shown, currentAmRapIndex) });
}
