/*
 * Creates accounts from another company's profile, for a guest, or by e-mail address. The first
 * two kinds share `registerWith`, which registers and then signs in with the same profile in one
 * action. By e-mail the steps are separate: `registerByMail` only marks the registration as done,
 * and `registerVerify` stores the sign-in that its answer brings. The requests to register or
 * verify use `rememberSignIns` to decide whether a late outcome still counts.
 */
import { API } from '../../api/API';
import type { RegistrationForm } from '../../api/endPoints/SignInCalls';
import type { UserInfo } from '../../api/records';
import { toEnDigit } from '../../i18n/digits';
import { services } from '../../runtime/services';
import { isPage } from '../errorText';
import { failures } from '../failures';
import type { Deferred } from '../types';
import { type AppleProfile, askFacebook, type Profile, type TwitterProfile } from './accountKits';
import { isAccountRefused, isRefusal, NO_CONNECTION, request, showError } from './protocol';
import {
  forgetRefusal,
  rememberSignIns,
  type SignInOptions,
  signInWithAccount,
  storeSignIn,
} from './signInSteps';
import { signUpInfo } from './signUpInfo';

/**
 * The two calls for one kind of account. Both are built from the same profile, so the login
 * concerns the account that was just registered.
 */
interface Account {
  /** If the user has told a name, `info` has it, and it replaces that of the other company's account. */
  register: (info: UserInfo) => ReturnType<typeof API.GoogleRegister>;
  login: () => Promise<string>;
}

/**
 * The sign-in runs as `next`, so its result decides the outcome. It starts only after the
 * registration was accepted, and a failure there doesn't reach the `onFailure` below.
 */
const registerWith =
  ({ register, login }: Account, options: SignInOptions = { login_: true }): Deferred<Promise<boolean>> =>
  (dispatch) => {
    forgetRefusal(dispatch);
    return request(dispatch, {
      busy: 'Busy',
      remember: rememberSignIns,
      call: () => register(signUpInfo()),
      next: ({ info: registered = {} }) => signInWithAccount(dispatch, login, { ...options, registered }),
      onFailure: (reason) => {
        // Only a rejection with `error` or `error_description` as text is taken to mean that the
        // account exists. Anything else shows the text for a missing connection.
        if (!isAccountRefused(reason)) return showError(dispatch, NO_CONNECTION)(reason);
        dispatch({ type: 'SocialUser', data: { socialId: '', alreadyRegistered: true } });
        showError(dispatch, failures.alreadyRegistered)(reason);
      },
    });
  };

export const googleRegister = ({ id, email, name, subjectToken }: Profile) =>
  registerWith({
    // A name that the user has told is registered, but the login still passes on the one from the
    // profile.
    register: (info) => API.GoogleRegister(id, email, info.name ?? name, null, info, subjectToken),
    login: () => API.GoogleLogin(id, email, name, null, subjectToken),
  });

export const appleRegister = ({ user, email, name, subjectToken }: AppleProfile) =>
  registerWith({
    register: (info) => API.AppleRegister(user, email, info.name ?? name, null, info, subjectToken),
    login: () => API.AppleLogin(user, email, name, subjectToken),
  });

/**
 * The two calls take their arguments in a different order: name, e-mail address and id to
 * register, but id, e-mail address and name to sign in.
 */
export const twitterRegistration = ({ userID, userName, email, subjectToken }: TwitterProfile) =>
  registerWith({
    register: (info) => API.TwitterRegister(info.name ?? userName, email, userID, null, info, subjectToken),
    login: () => API.TwitterLogin(userID, email, userName, subjectToken),
  });

/**
 * The empty options matter: without them the default would set `login_`, as it does for the other
 * kinds.
 */
export const guestRegister = ({ id, email, name }: Profile) =>
  registerWith(
    {
      register: (info) => API.GuestRegister(id, email, name, null, info),
      login: () => API.GuestLogin(id, email, name, null),
    },
    {},
  );

export const fbRegister = (): Deferred<Promise<boolean>> => async (dispatch) => {
  const me = await askFacebook(dispatch);
  // Without a profile nothing is sent to the service.
  if (!me) return false;
  const photo = me.picture?.data?.url;
  const account: Account = {
    register: (info) =>
      API.FacebookRegister(me.id, me.email, info.name ?? me.name, photo, info, me.subjectToken),
    login: () => API.FacebookLogin(me.id, me.email, me.name, photo, me.subjectToken),
  };
  return dispatch(registerWith(account));
};

/**
 * Registers by e-mail address; the screen signs in once `reg_status` is 1. `onLost` is called if nobody knows whether
 * the account exists now.
 */
export const registerByMail =
  (form: RegistrationForm, extra: UserInfo = {}, onLost?: () => void): Deferred<Promise<boolean>> =>
  (dispatch) =>
    request(dispatch, {
      busy: 'Busy',
      remember: rememberSignIns,
      // `info` stands after the spread, so it replaces any `info` that the form brings along.
      call: () => API.UserRegister({ ...form, info: signUpInfo(extra) }),
      onSuccess: () => dispatch({ type: 'SetInfo', data: { reg_status: 1 }, login_: true }),
      onFailure: (reason) => {
        // With `undefined`, `showError` passes on the rejection itself instead of a fixed text.
        const text = isPage(reason) ? services.translate('Generic.Error.Message.text') : undefined;
        showError(dispatch, text)(reason);
        // After a refusal it is clear that this request made no account. If the answer was lost,
        // the service may have made one all the same, so the caller is told.
        if (!isRefusal(reason)) onLost?.();
      },
    });

export const registerVerify =
  (username: string, code: string): Deferred<Promise<boolean>> =>
  (dispatch) =>
    request(dispatch, {
      busy: 'Busy',
      remember: rememberSignIns,
      call: () => API.UserVerify(username, toEnDigit(code)),
      // The answer already holds what a sign-in needs, so no login call follows as it does in
      // `registerWith`.
      onSuccess: ({ ac, user }) => storeSignIn(dispatch, ac, user),
      onFailure: showError(dispatch),
    });
