/*
 * Adds the signed-in user's account calls to the sign-in calls it extends: profile, passwords,
 * mobile number, picture, rating and messages. Each method passes the HTTP method, the path and
 * the options to the inherited `call`, some with a function that converts the answer.
 */
import { UPLOAD_TIMEOUT } from '../../platform/http';
import type { User, UserInfo } from '../records';
import { isEmpty, recordOf, userOf } from './answers';
import { formOf, type StatusAnswer } from './MainCatalogue';
import { SignInCalls } from './SignInCalls';

export interface ContactMessage {
  name?: string;
  email?: string;
  mobile?: string;
  message?: string;
}

export class AccountCalls extends SignInCalls {
  UserMe() {
    return this.call<User>('GET', '/user/me', {}, userOf);
  }

  /** Sends the changed fields of `user.info`. Resolves with undefined if the answer is empty. */
  UserUpdateInfo(info: UserInfo) {
    // The check for an empty answer must come before `userOf`, so that callers can tell "nothing
    // returned" from a user record.
    return this.call('PATCH', '/user/info', { json: { info } }, (answer: User) =>
      isEmpty(answer) ? undefined : userOf(answer),
    );
  }

  UserChangePassword(currentPassword: string, password: string) {
    return this.call<StatusAnswer>('PATCH', '/user/password', { json: { currentPassword, password } });
  }

  /**
   * Takes the username and a code instead of the current password, so it doesn't depend on knowing
   * the old one.
   */
  UserChangePasswordByCode(username: string, code: string, password: string) {
    return this.call<StatusAnswer>('PATCH', '/user/password_by_code', { json: { username, code, password } });
  }

  UserResetPassword(username: string) {
    return this.call<StatusAnswer>('POST', '/user/reset_password', { json: { username } });
  }

  sendOTP(mobile: string, channel = 'sms') {
    return this.call<StatusAnswer>('POST', '/user/send_otp', { json: { mobile, channel } });
  }

  /**
   * The new number only goes through together with a code; `channel` has the same default as in
   * `sendOTP`.
   */
  updateUserMobile(mobile: string, code: string, channel = 'sms') {
    return this.call<StatusAnswer>('PATCH', '/user/updateMobile', { json: { mobile, code, channel } });
  }

  /** `data` is the picture as Base64 text. */
  UserChangeAvatar(data: string) {
    // Sent as a form field, not as JSON, and with the longer time limit because the picture is in
    // the body.
    const options = { form: { data }, timeout: UPLOAD_TIMEOUT };
    return this.call<{ image: string }>('POST', '/update_user_photo', options, recordOf);
  }

  deleteMe() {
    return this.call<StatusAnswer>('DELETE', '/user/delete');
  }

  RateApp(rate: number, message = '') {
    return this.call<{ rate?: number }>('POST', '/user/rate_app', { form: formOf({ rate, message }) });
  }

  UserSendMessage(message: ContactMessage) {
    return this.call<StatusAnswer>('POST', '/user/send_message', { json: message });
  }
}
