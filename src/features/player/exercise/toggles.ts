import { services } from '../../../runtime/services';
import { setDataToLocalStorage } from '../../../store/localStorage';
import type { PlayerState, PlayerStore } from '../contract';

/** An open-ended round stands where it ran, and the other way round; one that hasn't begun is left alone. */
export const otherWay = (playing: PlayerState['amrapPlaying']): PlayerState['amrapPlaying'] =>
  playing && (playing === 'running' ? 'paused' : 'running');

/** Opens or closes the how-to of the exercise. The workout then stands, or goes on, the other way round. */
export function toggleExerciseInfo({ getState, set }: PlayerStore): void {
  const { showWorkoutInfoPopup: wasOpen, pause, amrapPlaying } = getState();
  services.FacebookManager.event('checkworkoutinfo');
  set({
    showWorkoutInfoPopup: !wasOpen,
    pause: !pause,
    amrapPlaying: amrapPlaying && (wasOpen ? 'running' : 'paused'),
  });
}

/** Opens or closes what the shown mode means. From then on its label needs no hint, in later workouts either. */
export function toggleCurrentItemInfo({ getState, set }: PlayerStore): void {
  const { showCurrentItemInfo: wasOpen, amrapPlaying, plan, index, ...state } = getState();
  const { mode } = plan[index];
  const modesLabels = mode ? { ...state.modesLabels, [mode]: true } : state.modesLabels;
  set({ showCurrentItemInfo: !wasOpen, pause: !wasOpen, amrapPlaying: otherWay(amrapPlaying), modesLabels });
  // If it can't be kept, the hint only shows once more.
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
