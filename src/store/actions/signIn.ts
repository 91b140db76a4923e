/*
 * Turns credentials of several kinds into thunks that resolve to whether the user is signed in.
 * Each gets a token from the API, and completeSignIn loads that token's user before anything is
 * stored. The password sign-in handles its own refusals; the others share signInWithAccount, where
 * a refusal marks the account as unknown.
 */
import { API } from '../../api/API';
import type { Deferred } from '../types';
import { type AppleProfile, askFacebook, type Profile, type TwitterProfile } from './accountKits';
import { isAccountRefused, request, showError } from './protocol';
import {
  completeSignIn,
  forgetRefusal,
  rememberSignIns,
  type SignInOptions,
  signInWithAccount,
} from './signInSteps';

/**
 * `onRefused` is called if there is no such account. `registered` is the answer of the registration, if the sign-in
 * follows one.
 */
export const login =
  (
    username: string,
    password: string,
    onRefused?: () => void,
    registered?: SignInOptions['registered'],
  ): Deferred<Promise<boolean>> =>
  (dispatch) => {
    forgetRefusal(dispatch);
    return request(dispatch, {
      busy: 'Busy',
      remember: rememberSignIns,
      call: () => API.Login(username, password),
      next: (ac) => completeSignIn(dispatch, ac, { registered }),
      onFailure: (reason) => {
        showError(dispatch)(reason);
        // Runs after the message is shown, and just for a refusal: a lost connection doesn't prove
        // that the account is missing.
        if (isAccountRefused(reason)) onRefused?.();
      },
    });
  };

const signInBy =
  (call: () => Promise<string>): Deferred<Promise<boolean>> =>
  (dispatch) => {
    forgetRefusal(dispatch);
    // signInWithAccount passes no busy action to its request, so the loader has to be started
    // here.
    dispatch({ type: 'Busy' });
    return signInWithAccount(dispatch, call);
  };

export const googleLogin = ({ id, email, name, subjectToken }: Profile) =>
  signInBy(() => API.GoogleLogin(id, email, name, null, subjectToken));

export const appleLogin = ({ user, email, name, subjectToken }: AppleProfile) =>
  signInBy(() => API.AppleLogin(user, email, name, subjectToken));

export const twitterLogin = ({ userID, userName, email, subjectToken }: TwitterProfile) =>
  signInBy(() => API.TwitterLogin(userID, email, userName, subjectToken));

export const guestLogin = ({ id, email, name }: Profile) =>
  signInBy(() => API.GuestLogin(id, email, name, null));

export const fblogin = (): Deferred<Promise<boolean>> => async (dispatch) => {
  const me = await askFacebook(dispatch);
  // Without a Facebook profile it stops before the loader starts or a token is requested.
  if (!me) return false;
  const photo = me.picture?.data?.url;
  return dispatch(signInBy(() => API.FacebookLogin(me.id, me.email, me.name, photo, me.subjectToken)));
};
