import type { ExerciseElement, ExerciseItem, ScheduleEntry } from '../../../api/records';
import { noteSwap, replaceWorkoutElement } from '../../../helpers/exerciseSwap';
import { copyOf } from '../../../runtime/copyOf';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import { type ItemPlace, replaceWorkoutItem } from '../../../store/state/entries';
import type { PlayerStore } from '../contract';
import { onChangeWorkoutBtnClick } from './toggles';

/** The day with its groups made anew, so that what happens to the stored day doesn't show here as well. */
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

/** Gives the day with the alternative in that place; the user's program follows. */
function swapped({ params, getState }: PlayerStore, place: ItemPlace, alternative: ExerciseElement) {
  const { payload } = getState();
  const item = payload.sections?.[place.section]?.items?.[place.item]?.items?.[place.sub_item];
  if (!item) return payload;
  // Days that are no part of the program are all there is of them: their own item changes.
  const isOwnDay = params.isDemoDay || params.isFastWorkout;
  const changed = isOwnDay ? item : copyOf(item);
  const { newModel, sourceId } = replaceWorkoutElement(changed, alternative);
  if (!newModel) return payload;
  const day = withItem(payload, place, newModel);
  if (!isOwnDay) {
    const { active_day = '', active_week = '' } = params;
    State.replaceWorkout(active_day, active_week, sourceId, newModel, place);
    // The program may have been loaded anew since: then the overview's day, with which the player opens again, is another.
    replaceWorkoutItem(params.payload, sourceId, newModel, place);
  }
  return day;
}

/** Puts an alternative in place of the exercise, during a rest of the one after it. */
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

/** Puts an alternative in place of one exercise of an open-ended round, for this workout. */
export function onAmRapWorkoutReplaceClicked(player: PlayerStore, alternative: ExerciseElement): void {
  onChangeWorkoutBtnClick(player);
  const { plan, index, payload, currentAmRapIndex, amRapItems } = player.getState();
  const { section, item: position } = plan[index];
  const group = payload.sections?.[section]?.items?.[position];
  const item = group?.items?.[currentAmRapIndex];
  if (group?.mode !== 'amrap' || !item) return;
  // What was swapped before keeps its amount.
  const shown = { ...group, items: amRapItems.length ? amRapItems : group.items };
  player.set({ amRapItems: replaceWorkoutElement(item, alternative, true, shown, currentAmRapIndex) });
}
