import { API } from '../../api/API';
import { toEnDigit } from '../../i18n/digits';
import { services } from '../../runtime/services';
import { State } from '../state';
import type { Action, Deferred, Dispatch } from '../types';
import { isAccountRefused, request, showError } from './protocol';

const send =
  (
    call: () => Promise<unknown>,
    success: Action,
    onFailure: (dispatch: Dispatch) => (reason: unknown) => void = showError,
  ): Deferred<Promise<boolean>> =>
  (dispatch) =>
    request(dispatch, {
      busy: 'Busy',
      call,
      onSuccess: () => dispatch(success),
      onFailure: onFailure(dispatch),
    });

/** Has a code sent to the address. */
export const userResetPassword = (username: string) =>
  send(() => API.UserResetPassword(username), { type: 'ResetPasswordCode' });

/**
 * If the answer was lost, the service may have changed the password. The user has to know that the old one may be wrong
 * now.
 */
const showUnclear = (dispatch: Dispatch) => {
  const wasOnline = State.getNetworkState().isConnected;
  return (reason: unknown) => {
    const isUnclear = wasOnline && !isAccountRefused(reason);
    showError(dispatch, isUnclear ? services.translate('ChangePassword.errors.unclear') : undefined)(reason);
  };
};

export const userChangePasswordByCode = (username: string, code: string, password: string) =>
  send(
    () => API.UserChangePasswordByCode(username, toEnDigit(code), password),
    { type: 'Refresh' },
    showUnclear,
  );

export const userChangePassword = (current: string, password: string) =>
  send(() => API.UserChangePassword(current, password), { type: 'Refresh' }, showUnclear);
