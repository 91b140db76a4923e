import { API } from '../../api/API';
import type { User } from '../../api/records';
import { services } from '../../runtime/services';
import { State } from '../state';
import { isGuest } from '../takeOver';
import type { Dispatch } from '../types';
import { isAccountRefused, NO_CONNECTION, quietly, request, showError, TRY_AGAIN } from './protocol';
import { internalUserUpdateInfo, timeOffset } from './userReport';

/** Comes instead of a token while the e-mail address isn't confirmed. */
const NOT_ACTIVATED = 'NOT_ACTIVATED';

export interface SignInOptions {
  /** The answer of the registration, if the sign-in follows one. */
  registered?: { already_registered?: boolean };
  /** Tells the screens that the user has just registered. */
  login_?: true;
}

let signIns = 0;

/** Tells later whether a sign-in still counts. An answer that comes after another sign-in would mix two users. */
export function rememberSignIns(): () => boolean {
  const token = State.getAC();
  const before = signIns;
  return () => signIns === before && State.getAC() === token;
}

/** `existed` tells that the account is older than the answers on this phone. */
export function storeSignIn(
  dispatch: Dispatch,
  ac: string,
  user: User,
  { login_, existed }: { login_?: true; existed?: boolean } = {},
): void {
  signIns += 1;
  dispatch({ type: 'LoginSucc', data: { ac, user, existed }, ...(login_ && { login_ }) });
}

export const forgetRefusal = (dispatch: Dispatch) =>
  dispatch({ type: 'RESET_SINGLE_STATE_VALUE', data: { key: 'loginError', resetValue: '' } });

/** Loads the user of a new token, and only then signs in. */
export async function completeSignIn(
  dispatch: Dispatch,
  ac: string,
  options: SignInOptions = {},
): Promise<boolean> {
  if (ac === NOT_ACTIVATED) {
    dispatch({ type: 'LoginError', data: { error: NOT_ACTIVATED } });
    return false;
  }
  return request(dispatch, {
    remember: rememberSignIns,
    call: () => {
      API.Init(ac);
      const user = API.UserMe();
      API.Init();
      return user;
    },
    onSuccess: (user) => enter(dispatch, ac, user, options),
    onFailure: showError(dispatch, TRY_AGAIN),
  });
}

/**
 * Whether the guest who is signed in has made this account: then it is younger than the guest's own. The answer to the
 * registration may have been lost, so that the account counts as an existing one at the next attempt.
 */
function isOfGuest({ createdAt = '' }: User): boolean {
  const guest = State.getUser();
  return isGuest(guest) && Date.parse(createdAt) > Date.parse(guest.createdAt ?? '');
}

/** The reports come last, because they need the new user's token and profile. */
function enter(dispatch: Dispatch, ac: string, user: User, { registered, login_ }: SignInOptions): void {
  const existed = (!registered || registered.already_registered) && !isOfGuest(user);
  if (registered) user.info = { ...user.info, already_registered: existed };
  storeSignIn(dispatch, ac, user, { login_, existed });
  quietly(() => services.SentryManager.setUser({ id: user.id }));
  if (State.HaveDeviceToken()) {
    dispatch(internalUserUpdateInfo({ device_token: State.getDeviceToken(), time_offset: timeOffset() }));
  }
  quietly(() => services.AttributionManager.getTrackingUID());
}

/**
 * Signs in with another company's account. Only a refusal means that there is no such account; a lost connection
 * doesn't.
 */
export function signInWithAccount(
  dispatch: Dispatch,
  call: () => Promise<string>,
  options?: SignInOptions,
): Promise<boolean> {
  return request(dispatch, {
    remember: rememberSignIns,
    call,
    next: (ac) => completeSignIn(dispatch, ac, options),
    onFailure: (reason) => {
      if (isAccountRefused(reason))
        dispatch({ type: 'SocialUser', data: { socialId: '', alreadyRegistered: false } });
      else showError(dispatch, NO_CONNECTION)(reason);
    },
  });
}
