import type { StepModel } from '../../../../helpers/plan/models';
import type { PlayerStore } from '../../contract';
import { onChangeWorkoutBtnClick, otherWay, toggleExerciseInfo } from '../../exercise/toggles';

/** Starts, pauses or resumes the time. */
export const togglePlay = ({ getState, set }: PlayerStore) =>
  set({ amrapPlaying: otherWay(getState().amrapPlaying) ?? 'running' });

/** Pauses the time while something is open over the exercises. Doesn't start a time that hasn't begun. */
export const holdTime = ({ getState, set }: PlayerStore, isHeld: boolean) =>
  set({ amrapPlaying: getState().amrapPlaying && (isHeld ? 'paused' : 'running') });

/** Opens or closes the explanation of AMRAP. */
export const toggleModeInfo = ({ getState, set }: PlayerStore) =>
  set({
    showCurrentItemInfo: !getState().showCurrentItemInfo,
    amrapPlaying: otherWay(getState().amrapPlaying),
  });

export function showExerciseInfo(player: PlayerStore, currentAmrapModel: StepModel): void {
  player.set({ currentAmrapModel });
  toggleExerciseInfo(player);
}

/** Opens the alternatives of an exercise. */
export function chooseAlternative(
  player: PlayerStore,
  currentAmrapModel: StepModel,
  currentAmRapIndex: number,
): void {
  player.set({ currentAmrapModel, currentAmRapIndex });
  onChangeWorkoutBtnClick(player);
}
