/*
 * Passes results about challenges on to the store. The functions send no request and check
 * nothing: each wraps its argument, if it has one, in an action, dispatches it and returns it, so
 * the caller must have the service's answer first.
 */
import type { ChallengeDetails, ChallengeSubscription } from '../../api/records';
import type { Action, Deferred } from '../types';

/** What the user may join, has joined, and the subscriptions that say so. */
export interface ChallengeLists {
  challenges: ChallengeDetails[];
  subscriptionsChallenges: ChallengeDetails[];
  user_subscriptions: ChallengeSubscription[];
}

export const storeAllChallenges =
  (data: ChallengeLists): Deferred<Action> =>
  (dispatch) =>
    dispatch({ type: 'GET_CHALLENGES', data });

/**
 * Takes a list of subscriptions together with the one challenge they are stored with.
 */
export const updateChallenges =
  (data: { data: ChallengeSubscription[]; challenge: ChallengeDetails }): Deferred<Action> =>
  (dispatch) =>
    dispatch({ type: 'UPDATE_CHALLENGES', data });

export const unsubscribeChallenges =
  (data: ChallengeDetails): Deferred<Action> =>
  (dispatch) =>
    dispatch({ type: 'UNSUBSCRIBE_CHALLENGES', data });

export const scoreSchema =
  (data: Record<string, number>): Deferred<Action> =>
  (dispatch) =>
    dispatch({ type: 'SCORE_SCHEMA', data });

/** Makes the screens that show challenges look again. */
export const changeStatus = (): Deferred<Action> => (dispatch) => dispatch({ type: 'CHANGE__USER_STATUS' });
