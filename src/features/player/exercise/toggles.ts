import { services } from '../../../runtime/services';
import { setDataToLocalStorage } from '../../../store/localStorage';
import type { PlayerState, PlayerStore } from '../contract';

/** Turns 'running' into 'paused' and back. Null, for a round that hasn't begun, stays null. */
export const otherWay = (playing: PlayerState['amrapPlaying']): PlayerState['amrapPlaying'] =>
  playing && (playing === 'running' ? 'paused' : 'running');

/** Opens or closes the how-to of the exercise. A running workout is paused by this, a paused one resumes. */
export function toggleExerciseInfo({ getState, set }: PlayerStore): void {
  const { showWorkoutInfoPopup: wasOpen, pause, amrapPlaying } = getState();
  services.FacebookManager.event('checkworkoutinfo');
  set({
    showWorkoutInfoPopup: !wasOpen,
    pause: !pause,
    amrapPlaying: amrapPlaying && (wasOpen ? 'running' : 'paused'),
  });
}

/**
 * Opens or closes the explanation of the current mode. After that its label has no hint any more, in later workouts
 * either.
 */
export function toggleCurrentItemInfo({ getState, set }: PlayerStore): void {
  const { showCurrentItemInfo: wasOpen, amrapPlaying, plan, index, ...state } = getState();
  const { mode } = plan[index];
  const modesLabels = mode ? { ...state.modesLabels, [mode]: true } : state.modesLabels;
  set({ showCurrentItemInfo: !wasOpen, pause: !wasOpen, amrapPlaying: otherWay(amrapPlaying), modesLabels });
  // If this can't be stored, the hint just appears once more.
  setDataToLocalStorage('MODES_LABELS', modesLabels).catch(() => undefined);
}

/** Opens or closes the alternatives of the exercise. */
export function onChangeWorkoutBtnClick({ getState, set }: PlayerStore): void {
  const { toggleChangeWorkoutPopupPaidUser: wasOpen, amrapPlaying } = getState();
  set({
    toggleChangeWorkoutPopupPaidUser: !wasOpen,
    pause: !wasOpen,
    amrapPlaying: otherWay(amrapPlaying),
  });
}
