import { API } from '../../api/API';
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

/** Has a code sent to the address. The store only learns that it was sent. */
export const userResetPassword = (username: string) =>
  send(() => API.UserResetPassword(username), { type: 'ResetPasswordCode' });

/** Without a refusal the service may have changed the password, and would call the old one wrong from now on. */
const showUnclear = (dispatch: Dispatch) => {
  const wasOnline = State.getNetworkState().isConnected;
  return (reason: unknown) => {
    const isUnclear = wasOnline && !isAccountRefused(reason);
    showError(dispatch, isUnclear ? services.translate('ChangePassword.errors.unclear') : undefined)(reason);
  };
};

export const userChangePasswordByCode = (username: string, code: string, password: string) =>
  send(() => API.UserChangePasswordByCode(username, code, password), { type: 'Refresh' }, showUnclear);

export const userChangePassword = (current: string, password: string) =>
  send(() => API.UserChangePassword(current, password), { type: 'Refresh' }, showUnclear);
