import { sleep } from '../../helpers/asyncSteps';
import { services } from '../../runtime/services';
import { sendChallengeDay } from '../../services/challengeDay';
import { goBack, type ScreenNavigation } from '../../widgets/screen';
import type { PlayerExits, PlayerMoves, PlayerStore } from './contract';
import { keepPlace } from './resumeRecord';

/** The day screen celebrates once the player is gone. */
const CELEBRATION_DELAY = 500;

/** The ways out of the player. */
export function createExits(
  store: PlayerStore,
  { closeAllPopup }: PlayerMoves,
  navigation: ScreenNavigation,
): PlayerExits {
  const { params } = store;

  // Below a player that came through the download lies the download.
  const leave = (below = 0) => goBack(navigation, (params.fromLoadingVideos ? 2 : 1) + below);

  return {
    leave,

    async backButtonAction() {
      if (store.getState().isLeaving) return;
      // Nothing may end or move while the overview takes over.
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
      // The celebration is due even though the player is gone by then.
      if (params.onFollowBtnPress) setTimeout(params.onFollowBtnPress, CELEBRATION_DELAY);
      params.setWorkoutEndTime?.();
    },

    onFWFollowBtnPress: () => sendChallengeDay(params),
  };
}
