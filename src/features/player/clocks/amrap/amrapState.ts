import type { StepModel } from '../../../../helpers/plan/models';
import type { PlayerStore } from '../../contract';
import { onChangeWorkoutBtnClick, otherWay, toggleExerciseInfo } from '../../exercise/toggles';

/** A touch inside the ring: start, pause, go on. */
export const togglePlay = ({ getState, set }: PlayerStore) =>
  set({ amrapPlaying: otherWay(getState().amrapPlaying) ?? 'running' });

/** Something opens over the exercises, or closes again. Nothing of this starts the time. */
export const holdTime = ({ getState, set }: PlayerStore, isHeld: boolean) =>
  set({ amrapPlaying: getState().amrapPlaying && (isHeld ? 'paused' : 'running') });

/** What AMRAP means. */
export const toggleModeInfo = ({ getState, set }: PlayerStore) =>
  set({
    showCurrentItemInfo: !getState().showCurrentItemInfo,
    amrapPlaying: otherWay(getState().amrapPlaying),
  });

export function showExerciseInfo(player: PlayerStore, currentAmrapModel: StepModel): void {
  player.set({ currentAmrapModel });
  toggleExerciseInfo(player);
}

/** Opens the alternatives of one of the exercises. */
export function chooseAlternative(
  player: PlayerStore,
  currentAmrapModel: StepModel,
  currentAmRapIndex: number,
): void {
  player.set({ currentAmrapModel, currentAmRapIndex });
  onChangeWorkoutBtnClick(player);
}
