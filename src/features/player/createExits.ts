import { sleep } from '../../helpers/asyncSteps';
import { services } from '../../runtime/services';
import { sendChallengeDay } from '../../services/challengeDay';
import { goBack, type ScreenNavigation } from '../../widgets/screen';
import type { PlayerExits, PlayerMoves, PlayerStore } from './contract';
import { keepPlace } from './resumeRecord';

/** Milliseconds. The day screen celebrates when the player has closed. */
const CELEBRATION_DELAY = 500;

export function createExits(
  store: PlayerStore,
  { closeAllPopup }: PlayerMoves,
  navigation: ScreenNavigation,
): PlayerExits {
  const { params } = store;

  // If the player was opened by the download screen, that lies below it and has to close as well.
  const leave = (below = 0) => goBack(navigation, (params.fromLoadingVideos ? 2 : 1) + below);

  return {
    leave,

    async backButtonAction() {
      if (store.getState().isLeaving) return;
      // No step may end or change while the overview takes over.
      store.set({ isLeaving: true, pause: true });
      try {
        services.FacebookManager.event('Backtooverview');
        keepPlace(store, false);
        params.resumeTimer?.(store.getState().index);
      } catch (error) {
        services.SentryManager.logError(error);
      }
      await sleep(0.9);
      leave();
    },

    onFollowBtnPress(isAsking = false) {
      if (isAsking) return;
      closeAllPopup();
      // Not cancelled when the player closes, since the celebration comes after that.
      if (params.onFollowBtnPress) setTimeout(params.onFollowBtnPress, CELEBRATION_DELAY);
      params.setWorkoutEndTime?.();
    },

    onFWFollowBtnPress: () => sendChallengeDay(params),
  };
}
