import { API } from '../../api/API';
import type { Deferred } from '../types';
import { type AppleProfile, askFacebook, type Profile, type TwitterProfile } from './accountKits';
import { isAccountRefused, request, showError } from './protocol';
import { completeSignIn, forgetRefusal, rememberSignIns, signInWithAccount } from './signInSteps';

/** Signs in by e-mail address and password. `onRefused` hears that there is no such account. */
export const Login =
  (username: string, password: string, onRefused?: () => void): Deferred<Promise<boolean>> =>
  (dispatch) => {
    forgetRefusal(dispatch);
    return request(dispatch, {
      busy: 'Busy',
      remember: rememberSignIns,
      call: () => API.Login(username, password),
      next: (ac) => completeSignIn(dispatch, ac),
      onFailure: (reason) => {
        showError(dispatch)(reason);
        if (isAccountRefused(reason)) onRefused?.();
      },
    });
  };
export const login = Login;

const signInBy =
  (call: () => Promise<string>): Deferred<Promise<boolean>> =>
  (dispatch) => {
    forgetRefusal(dispatch);
    dispatch({ type: 'Busy' });
    return signInWithAccount(dispatch, call);
  };

export const GoogleLogin = ({ id, email, name }: Profile) =>
  signInBy(() => API.GoogleLogin(id, email, name, null));
export const googleLogin = GoogleLogin;

export const AppleLogin = ({ user, email, name }: AppleProfile) =>
  signInBy(() => API.AppleLogin(user, email, name));
export const appleLogin = AppleLogin;

export const TwitterLogin = ({ userID, userName, email }: TwitterProfile) =>
  signInBy(() => API.TwitterLogin(userID, email, userName));
export const twitterLogin = TwitterLogin;

export const GuestLogin = ({ id, email, name }: Profile) =>
  signInBy(() => API.GuestLogin(id, email, name, null));
export const guestLogin = GuestLogin;

export const FBLogin = (): Deferred<Promise<boolean>> => async (dispatch) => {
  const me = await askFacebook(dispatch);
  if (!me) return false;
  return dispatch(signInBy(() => API.FacebookLogin(me.id, me.email, me.name, me.picture?.data?.url)));
};
export const fblogin = FBLogin;
