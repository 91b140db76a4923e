import { API } from '../../api/API';
import type { Action, Deferred } from '../types';
import { request, showError } from './protocol';

const send =
  (call: () => Promise<unknown>, success: Action): Deferred<Promise<boolean>> =>
  (dispatch) =>
    request(dispatch, {
      busy: 'Busy',
      call,
      onSuccess: () => dispatch(success),
      onFailure: showError(dispatch),
    });

/** Has a code sent to the address. The store only learns that it was sent. */
export const UserResetPassword = (username: string) =>
  send(() => API.UserResetPassword(username), { type: 'ResetPasswordCode' });
export const userResetPassword = UserResetPassword;

export const UserChangePasswordByCode = (username: string, code: string, password: string) =>
  send(() => API.UserChangePasswordByCode(username, code, password), { type: 'Refresh' });
export const userChangePasswordByCode = UserChangePasswordByCode;

export const UserChangePassword = (current: string, password: string) =>
  send(() => API.UserChangePassword(current, password), { type: 'Refresh' });
export const userChangePassword = UserChangePassword;
