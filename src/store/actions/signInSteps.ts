import { API } from '../../api/API';
import type { User } from '../../api/records';
import { services } from '../../runtime/services';
import { State } from '../state';
import type { Dispatch } from '../types';
import { isAccountRefused, NO_CONNECTION, quietly, request, showError, TRY_AGAIN } from './protocol';
import { internalUserUpdateInfo, timeOffset } from './userReport';

/** Comes in the place of a token while the e-mail address isn't confirmed. */
const NOT_ACTIVATED = 'NOT_ACTIVATED';

export interface SignInOptions {
  /** What the registration just before it has answered about the account. */
  registered?: { already_registered?: boolean };
  /** Tells the screens that the user comes from a registration. */
  login_?: true;
}

let signIns = 0;

/** For the steps of a sign-in: an answer that comes after another sign-in would put two people on one phone. */
export function rememberSignIns(): () => boolean {
  const token = State.getAC();
  const before = signIns;
  return () => signIns === before && State.getAC() === token;
}

export function storeSignIn(dispatch: Dispatch, ac: string, user: User, login_?: true): void {
  signIns += 1;
  dispatch({ type: 'LoginSucc', data: { ac, user }, ...(login_ && { login_ }) });
}

/** Each attempt begins without the refusal of the last one. */
export const forgetRefusal = (dispatch: Dispatch) =>
  dispatch({ type: 'RESET_SINGLE_STATE_VALUE', data: { key: 'loginError', resetValue: '' } });

/** Fetches the user that a fresh token belongs to, and only then signs in. */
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

/** The reports come last: they have to go out with the new user's token and record. */
function enter(dispatch: Dispatch, ac: string, user: User, { registered, login_ }: SignInOptions): void {
  if (registered) user.info = { ...user.info, already_registered: registered.already_registered };
  storeSignIn(dispatch, ac, user, login_);
  quietly(() => services.SentryManager.setUser({ id: user.id }));
  if (State.HaveDeviceToken()) {
    dispatch(internalUserUpdateInfo({ device_token: State.getDeviceToken(), time_offset: timeOffset() }));
  }
  quietly(() => services.AttributionManager.getTrackingUID());
}

/**
 * Signs in with the account of another service. A refusal means that no such account exists; a lost
 * connection means nothing of the kind.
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
