import { services } from '../../../runtime/services';
import type { PlayerStore } from '../contract';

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
