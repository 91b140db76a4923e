import type { ExerciseElement, ExerciseItem, ScheduleEntry } from '../../../api/records';
import { noteSwap, replaceWorkoutElement, swapForNow } from '../../../helpers/exerciseSwap';
import { copyOf } from '../../../runtime/copyOf';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import { type ItemPlace, replaceWorkoutItem, withGroups } from '../../../store/state/entries';
import type { PlayerStore } from '../contract';
import { onChangeWorkoutBtnClick } from './toggles';

/**
 * A copy of the day with `item` in that place. Its groups are copied as well, so that changes of the stored day don't
 * show here.
 */
const withItem = (day: ScheduleEntry, place: ItemPlace, item: ExerciseItem): ScheduleEntry =>
  withGroups(day, (group, { section, item: position }) => ({
    ...group,
    items: group.items?.map((one, index) =>
      section === place.section && position === place.item && index === place.sub_item ? item : one,
    ),
  }));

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
  const { plan, index, payload, currentAmRapIndex } = player.getState();
  const { section, item } = plan[index];
  const place = { section, item, sub_item: currentAmRapIndex };
  const group = payload.sections?.[section]?.items?.[item];
  const former = group?.mode === 'amrap' ? group.items?.[currentAmRapIndex] : undefined;
  const swapped = former && swapForNow(former, alternative.id);
  if (!swapped) return;
  player.set({ payload: withItem(payload, place, swapped) });
  player.params.keepRoundSwap?.(place, swapped);
}
