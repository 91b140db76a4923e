/*
 * Loads the quick-workout feed and the days of its challenges, and ends a challenge. The two
 * loaders answer from the store if they can; otherwise they go through `request`, which shows the
 * loader and turns a failure into an error text and `false`. The feed and the preview cards are
 * linked: a reloaded feed empties the cards, so they have to be loaded again after it.
 */
import { API } from '../../api/API';
import type { ChallengePreviewCard, FastWorkoutCategory } from '../../api/records';
import { sameId } from '../../runtime/sameId';
import { State } from '../state';
import type { Deferred } from '../types';
import { noteProgramChange } from './programChanges';
import { GENERAL_ERROR, request, showError } from './protocol';

type Id = string | number;

const feedAction = (feed: FastWorkoutCategory[]) => ({ type: 'SET_WORKOUTS_FEED', data: { feed } }) as const;
const previews = (previewCards: ChallengePreviewCard[]) =>
  ({ type: 'GET_CURRENT_CARD_PREVIEW', previewCards }) as const;

/**
 * Loads the quick-workout feed if there is none yet or `reload` is set. The stored one stays until the new one has
 * come.
 */
export const getWorkoutsFeedCategories =
  (reload = false, showBusy = true): Deferred<Promise<boolean>> =>
  async (dispatch) => {
    const stored = State.getWorkoutsFeedCategories();
    if (!reload && stored.length) {
      dispatch(feedAction(stored));
      dispatch({ type: 'RefreshAll' });
      return true;
    }
    return request(dispatch, {
      busy: reload && !showBusy ? 'SilentBusy' : 'Busy',
      call: () => API.GetWorkoutFeedData(),
      onSuccess: (data) => {
        dispatch({ type: 'SET_WORKOUTS_FEED', data });
        if (reload) dispatch(previews([]));
        dispatch({ type: 'RefreshAll' });
      },
      onFailure: showError(dispatch, GENERAL_ERROR),
    });
  };

/** The feed is loaded with the program. Pages that need it call this, in case that has failed. */
export const getMissingFeed = (): Deferred<Promise<boolean>> => async (dispatch, getState) => {
  // A silent load that is still running counts as well, so that no second one starts beside it.
  // `true` therefore doesn't promise that the feed has come.
  const isThere = State.getWorkoutsFeedCategories().length > 0 || Boolean(getState().appState.silentBusy);
  return isThere || dispatch(getWorkoutsFeedCategories(true, false));
};

/** Loads the days of a quick-workout challenge. */
export const getWorkoutsPreviewCard =
  (type: string, id: Id, force = false): Deferred<Promise<boolean>> =>
  async (dispatch) => {
    const stored = State.getWorkoutsPreviewCards();
    if (!force && stored.some((card) => sameId(card.id, id))) {
      dispatch({ type: 'Busy' });
      dispatch(previews(stored));
      dispatch({ type: 'RefreshAll' });
      return true;
    }
    return request(dispatch, {
      busy: 'Busy',
      call: () => API.GetWorkoutsPreviewCard(type, id),
      onSuccess: (card) => {
        // Throwing inside `onSuccess` makes the request fail, so an empty answer shows the error
        // and leaves the stored cards alone.
        if (!Object.keys(card).length) throw new Error('There is no such card');
        // The cards are read again here, since others may have been stored while the request ran.
        // With 41 and 42 stored, a forced 41 gives 42, 41.
        const others = State.getWorkoutsPreviewCards().filter((other) => !sameId(other.id, id));
        dispatch(previews([...others, card]));
        dispatch({ type: 'RefreshAll' });
      },
      onFailure: showError(dispatch, GENERAL_ERROR),
    });
  };

/** Ends a quick-workout challenge that the user has begun. */
export const clearChallenge =
  (id: Id): Deferred<Promise<boolean>> =>
  (dispatch) =>
    request(dispatch, {
      busy: 'Busy',
      call: () => API.ClearChallenge(id),
      onSuccess: ({ status }) => {
        // This runs whatever `status` says, whereas the challenge leaves the store only if
        // `status` is set.
        noteProgramChange();
        if (status) dispatch({ type: 'ClearChallenge', data: id });
        dispatch({ type: 'RefreshAll' });
      },
      // An answer without `status` is no failure for `request`, so it resolves `false` here
      // without an error text.
      next: async ({ status }) => Boolean(status),
      onFailure: showError(dispatch, GENERAL_ERROR),
    });
