import { sleep } from '../../helpers/asyncSteps';
import { services } from '../../runtime/services';
import { async_subFollow } from '../../store/actions';
import { root } from '../../store/root';
import { State } from '../../store/state';
import { goBack, type ScreenNavigation } from '../../widgets/screen';
import type { PlayerExits, PlayerMoves, PlayerStore } from './contract';
import { keepPlace } from './resumeRecord';

/** The request's type for a day of a quick-workout challenge. */
const CHALLENGE_DAY = 8;
/** The day screen celebrates once the player is gone. */
const CELEBRATION_DELAY = 500;

/** Challenges count their days on, the service by weeks. */
export const placeOfChallengeDay = (day: number) => ({ week: Math.ceil(day / 7) || 1, day: day % 7 || 7 });

/** The ways out of the player. */
export function createExits(
  store: PlayerStore,
  { closeAllPopup }: PlayerMoves,
  navigation: ScreenNavigation,
): PlayerExits {
  const { params } = store;
  let sending: Promise<boolean> | undefined;

  // Below a player that came through the download lies the download.
  const leave = (below = 0) => goBack(navigation, (params.fromLoadingVideos ? 2 : 1) + below);

  async function sendChallengeDay(): Promise<boolean> {
    const { challengeId, dayOfChallenge = 1 } = params;
    if (!challengeId || !State.checkForNetwork()) return false;
    const { key } = State.getChallenge(challengeId);
    services.FacebookManager.event('finishworkout', { type: 'Challenges', key: key || 'N/A' });
    const { day, week } = placeOfChallengeDay(dayOfChallenge);
    return root.dispatch(async_subFollow(null, challengeId, day, week, CHALLENGE_DAY, navigation));
  }

  return {
    leave,

    async backButtonAction() {
      if (store.getState().isLeaving) return;
      // Nothing may end or move while the overview takes over.
      store.set({ isLeaving: true, pause: true });
      try {
        services.FacebookManager.event('Backtooverview');
        keepPlace(store, false);
        params.resumeTimer?.();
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

    onFWFollowBtnPress() {
      // However often it is pressed, the day is sent once; after a refusal it can be tried again.
      sending ??= sendChallengeDay().finally(() => {
        sending = undefined;
      });
      return sending;
    },
  };
}
