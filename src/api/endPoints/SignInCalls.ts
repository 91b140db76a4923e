/*
 * Obtains access tokens and registers accounts, by password, social network or as a guest. Each
 * login ends in `token`, which sends a form to `/oauth/token`; registrations send JSON. The
 * functions per network are fields, made while an instance is constructed, and share two private
 * methods with `SocialLogin` and `SocialRegister`. Answers are checked inside the inherited
 * `call`, so a failed check rejects the promise.
 */
import type { SignInNetwork, User, UserInfo } from '../records';
import { recordOf, userOf } from './answers';
import { formOf, MainCatalogue, type StatusAnswer } from './MainCatalogue';

type Text = string | null | undefined;
type Id = string | number | null | undefined;

export interface RegisterAnswer {
  info?: { already_registered?: boolean };
  error?: string;
}

export interface RegistrationForm {
  name: string;
  email: string;
  password: string;
}

/** Absent, not empty, without a token. */
const proofOf = (subject_token: Text) => (subject_token ? { subject_token } : undefined);

/**
 * Sign-in calls resolve with the access token, or with "NOT_ACTIVATED" while the e-mail address isn't confirmed. By
 * `subject_token` the service can check with another company that the user has that account.
 */
export class SignInCalls extends MainCatalogue {
  Login(username: string, password: string) {
    return this.token({ username, password, grant_type: 'password' });
  }

  /**
   * Initialisers run during construction in the order written, so `loginBy` must stay a method: as
   * a field further down it would still be undefined here.
   */
  FacebookLogin = this.loginBy('facebook');
  GoogleLogin = this.loginBy('google');
  GuestLogin = this.loginBy('guest');

  SocialLogin(
    network: SignInNetwork,
    user_id: Id,
    email?: Text,
    name?: Text,
    photo?: Text,
    code = '',
    channel = 'sms',
    subject_token?: Text,
  ) {
    const more = { code, channel, ...proofOf(subject_token) };
    return this.socialToken(network, user_id, email, name, photo, more);
  }

  FacebookRegister = this.registrationBy('facebook');
  GoogleRegister = this.registrationBy('google');
  GuestRegister = this.registrationBy('guest');

  SocialRegister(
    network: SignInNetwork,
    user_id: Id,
    email: Text,
    name: Text,
    photo: Text,
    info: UserInfo = {},
    code = '',
    channel = 'sms',
    subject_token?: Text,
  ) {
    const more = { code, channel, ...proofOf(subject_token) };
    return this.socialRegister(network, user_id, email, name, photo, info, more);
  }

  UserRegister(form: RegistrationForm & { info: UserInfo }) {
    return this.call<StatusAnswer>('POST', '/user/register', { json: { form: this.Sanitize(form) } });
  }

  UserVerify(username: string, code: string) {
    return this.call(
      'PUT',
      '/user/verify',
      { json: { username, code } },
      (answer: { ac: string; user: User }) => {
        // The answer is passed on whole once `ac` is a non-empty text and the user's id is a
        // number or a non-empty text.
        requireToken(answer.ac);
        userOf(answer.user);
        return answer;
      },
    );
  }

  private token(fields: object): Promise<string> {
    return this.call('POST', '/oauth/token', { form: formOf(fields) }, (answer: { access_token: string }) =>
      requireToken(answer.access_token),
    );
  }

  /**
   * `subject_token` comes fifth here but sixth in the functions of `registrationBy`, after `info`.
   */
  private loginBy(network: SignInNetwork) {
    return (user_id: Id, email: Text, name: Text, photo: Text, subject_token?: Text) =>
      this.socialToken(network, user_id, email, name, photo, proofOf(subject_token));
  }

  private registrationBy(network: SignInNetwork) {
    return (user_id: Id, email: Text, name: Text, photo: Text, info: UserInfo = {}, subject_token?: Text) =>
      this.socialRegister(network, user_id, email, name, photo, info, proofOf(subject_token));
  }

  private socialToken(
    network: SignInNetwork,
    user_id: Id,
    email: Text,
    name: Text,
    photo: Text,
    more?: object,
  ) {
    // `formOf` turns null and undefined into empty texts: a guest with id 7 and no e-mail address
    // is sent as `user_id` 7 and `email` "". `more` comes last, so it would win over a field of
    // the same name.
    return this.token({ user_id, email, name, photo, grant_type: 'social', network, ...more });
  }

  private socialRegister(
    network: SignInNetwork,
    user_id: Id,
    email: Text,
    name: Text,
    photo: Text,
    info: UserInfo,
    more?: object,
  ) {
    const form = this.Sanitize({ user_id, email, name, photo, network, info });
    // `more` stands beside `form` in the body, not inside it. A record with `error` set resolves
    // too, so the caller has to look at the fields.
    return this.call<RegisterAnswer>('POST', '/user/social_register', { json: { form, ...more } }, recordOf);
  }
}

/** Without this check, the app would go on with the previous account after an answer without a token. */
function requireToken(token: unknown): string {
  // "NOT_ACTIVATED" passes as a non-empty text, so callers must compare for it before they use the
  // result as a token.
  if (typeof token !== 'string' || !token) throw new Error('The answer holds no token');
  return token;
}
