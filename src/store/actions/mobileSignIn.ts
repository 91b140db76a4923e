/*
 * Signs users in or up with a mobile number and a one-time code, and changes the number of a
 * signed-in user. Typed numbers and codes pass through `toEnDigit` before they are sent. A
 * registration is followed by a login with the same number and code. Login and registration put
 * their failures into the store, while `sendOTP` and `updateUserMobile` leave them to the caller.
 */
import { API } from '../../api/API';
import type { StatusAnswer } from '../../api/endPoints/MainCatalogue';
import { toEnDigit } from '../../i18n/digits';
import type { TextKey } from '../../i18n/keys';
import { services } from '../../runtime/services';
import { root } from '../root';
import { State } from '../state';
import type { Deferred } from '../types';
import { sendOrAsk } from './lostAnswers';
import { isRefusal, NO_CONNECTION, request, showError, TRY_AGAIN } from './protocol';
import { completeSignIn, forgetRefusal, rememberSignIns, signInWithAccount } from './signInSteps';
import { signUpInfo } from './signUpInfo';
import { userMe } from './userRefresh';

const CODE_ERRORS: Record<string, TextKey> = {
  incorrect: 'otp.code.errorIncorrect',
  attempts_exceeded: 'otp.code.errorAttemptsExceeded',
  code_expired: 'otp.code.errorCodeExpired',
  already_verified: 'otp.code.errorAlreadyVerified',
  verify_error: 'otp.code.error',
  not_registered: 'otp.code.errorNotRegistered',
};

/** The text for the server's error codes for one-time codes. Anything else is returned as it is. */
export const errorMessages = <Code>(code: Code): Code | string => {
  // `Object.hasOwn` keeps inherited names out: a code such as "toString" would otherwise find a
  // function instead of a text key.
  const key = typeof code === 'string' && Object.hasOwn(CODE_ERRORS, code) ? CODE_ERRORS[code] : undefined;
  return key ? services.translate(key) : code;
};

const record = (from: 'login' | 'signup', state: boolean) => {
  services.FacebookManager.event('addmobilenumber', { type: state });
  services.FacebookManager.event('mobileotp', { from, state });
};

/**
 * Gives undefined for a reason that isn't an object, so that the callers' `||` falls back to their
 * own error.
 */
const field = (reason: unknown, name: 'error' | 'error_description'): unknown =>
  typeof reason === 'object' && reason !== null ? (reason as Record<string, unknown>)[name] : undefined;

/** `code` is the one-time code that was sent to the number. */
export const mobileLogin =
  (mobile: string, code: string, onFail?: () => void): Deferred<Promise<boolean>> =>
  (dispatch) => {
    forgetRefusal(dispatch);
    return request(dispatch, {
      busy: 'Busy',
      remember: rememberSignIns,
      call: () => API.MobileLogin(toEnDigit(mobile), toEnDigit(code)),
      // A NOT_ACTIVATED answer is no failure, but isn't recorded as a login either. `next` still
      // gets it.
      onSuccess: (ac) => ac !== 'NOT_ACTIVATED' && record('login', true),
      next: (ac) => completeSignIn(dispatch, ac),
      onFailure: (reason) => {
        // "incorrect" becomes its translated text and an unknown description is shown as it is.
        // Without a description the whole reason is stored.
        dispatch({ type: 'Error', data: errorMessages(field(reason, 'error_description')) || reason });
        record('login', false);
        onFail?.();
      },
    });
  };

export const mobileRegistration =
  (typedMobile: string, typedCode: string, onFail?: () => void): Deferred<Promise<boolean>> =>
  (dispatch) => {
    // Converted once here, because the login after the registration needs the same two values.
    const [mobile, code] = [toEnDigit(typedMobile), toEnDigit(typedCode)];
    forgetRefusal(dispatch);
    dispatch({ type: 'OTPError', data: false });
    return request(dispatch, {
      busy: 'Busy',
      remember: rememberSignIns,
      call: () => API.MobileRegister(signUpInfo({ mobile }), code),
      onSuccess: () => record('signup', true),
      next: ({ info: registered = {} }) =>
        signInWithAccount(dispatch, () => API.MobileLogin(mobile, code), { registered, login_: true }),
      onFailure: (reason) => {
        // Only a refusal says something about the code, so only then is `OTPError` set. The
        // server's code is read from `error` here, not from `error_description` as in
        // `mobileLogin`.
        if (isRefusal(reason)) {
          dispatch({ type: 'Error', data: errorMessages(field(reason, 'error')) || TRY_AGAIN });
          dispatch({ type: 'OTPError', data: true });
        } else {
          showError(dispatch, NO_CONNECTION)(reason);
        }
        onFail?.();
        record('signup', false);
      },
    });
  };

/** Rejects after a failure, which the caller has to show. */
export async function sendOTP(mobile: string, channel?: string) {
  return API.sendOTP(toEnDigit(mobile), channel);
}

/** If only the answer is lost, the profile tells: the service takes no code twice. Rejects like `sendOTP`. */
export async function updateUserMobile(typedMobile: string, code: string): Promise<StatusAnswer> {
  const mobile = toEnDigit(typedMobile);
  // The profile has to be loaded before the comparison, or the stored number would still be the
  // old one. `String` lets a number stored as a numeral match too; a missing one becomes
  // "undefined" and matches nothing.
  const findNewOne = async () => {
    const isKnown = await root.dispatch(userMe(false, false));
    return isKnown && String(State.getUserInfo().mobile) === mobile ? { status: true } : undefined;
  };
  return sendOrAsk(() => API.updateUserMobile(mobile, toEnDigit(code)), findNewOne);
}

/** The partner's programme for a scanned code, or null. */
export async function validationQRCode(code: string) {
  try {
    // Without `await` a rejection would pass by the `catch` and reach the caller.
    return await API.validationQRCode(code);
  } catch {
    // A failed request and a refused code look the same to the caller.
    return null;
  }
}
