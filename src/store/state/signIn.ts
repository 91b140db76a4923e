import { randomId } from '../../platform/ids';
import { runtime } from '../../runtime/values';
import { getAppState } from './access';
import { getUserInfo } from './user';

export const IsLoggedIn = (): boolean => Boolean(getAppState().ac);
/** Whether the user has an account, but still has to answer the quiz or the trainer's questions. */
export const isInQuestionnaire = (): boolean => IsLoggedIn() && !getUserInfo().finish_wizard;
export const getAC = (): string => getAppState().ac ?? '';
export const IsUserNotActivated = (): boolean => getAppState().loginError === 'NOT_ACTIVATED';

export function IsSocialUser(): boolean {
  const { socialId } = getAppState();
  return socialId != null && socialId !== '';
}

export const IsSocialUserAlreadyRegistered = (): boolean =>
  getAppState().alreadySocialRegistered == true || getUserInfo().already_registered == true;

/** Whether the last one-time code was refused. */
export const IsOPTError = (): boolean => getAppState().isotperror == true;

export const HaveDeviceToken = (): boolean => Boolean(getAppState().deviceToken);
export const getDeviceToken = () => getAppState().deviceToken;

/** Whether the last sign-in followed a registration. */
export const getLoginStatus = () => getAppState().login_;

export const getResetCode = () => getAppState().resetPasswordCode;
export const getNewUserLogin = () => getAppState().newUserLogin;

/** A new random id at each call until the stored one has been read. */
export const getAnonymousId = (): string => runtime.anonymousId || randomId();
