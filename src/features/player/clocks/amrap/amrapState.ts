import type { StepModel } from '../../../../helpers/plan/models';
import type { PlayerState, PlayerStore } from '../../contract';
import { toggleExerciseInfo } from '../../exercise/toggles';

type Playing = PlayerState['amrapPlaying'];

const other = (playing: Playing): Playing => playing && (playing === 'running' ? 'paused' : 'running');

/** A touch inside the ring: start, pause, go on. */
export const togglePlay = ({ getState, set }: PlayerStore) =>
  set({ amrapPlaying: other(getState().amrapPlaying) ?? 'running' });

/** Something opens over the exercises, or closes again. Nothing of this starts the time. */
export const holdTime = ({ getState, set }: PlayerStore, isHeld: boolean) =>
  set({ amrapPlaying: getState().amrapPlaying && (isHeld ? 'paused' : 'running') });

/** What AMRAP means. */
export const toggleModeInfo = ({ getState, set }: PlayerStore) =>
  set({
    showCurrentItemInfo: !getState().showCurrentItemInfo,
    amrapPlaying: other(getState().amrapPlaying),
  });

export function showExerciseInfo(player: PlayerStore, currentAmrapModel: StepModel): void {
  player.set({ currentAmrapModel });
  toggleExerciseInfo(player);
}

/** Opens the alternatives of one of the exercises. */
export function chooseAlternative(
  { getState, set }: PlayerStore,
  currentAmrapModel: StepModel,
  currentAmRapIndex: number,
): void {
  set({
    currentAmrapModel,
    currentAmRapIndex,
    toggleChangeWorkoutPopupPaidUser: true,
    pause: true,
    amrapPlaying: other(getState().amrapPlaying),
  });
}
