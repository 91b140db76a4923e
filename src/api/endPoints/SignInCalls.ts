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

/** Sign-in calls resolve with the access token, or with "NOT_ACTIVATED" while the e-mail address isn't confirmed. */
export class SignInCalls extends MainCatalogue {
  Login(username: string, password: string) {
    return this.token({ username, password, grant_type: 'password' });
  }

  FacebookLogin(user_id: Id, email: Text, name: Text, photo: Text) {
    return this.socialToken('facebook', user_id, email, name, photo);
  }

  GoogleLogin(user_id: Id, email: Text, name: Text, photo: Text) {
    return this.socialToken('google', user_id, email, name, photo);
  }

  GuestLogin(user_id: Id, email: Text, name: Text, photo: Text) {
    return this.socialToken('guest', user_id, email, name, photo);
  }

  SocialLogin(
    network: SignInNetwork,
    user_id: Id,
    email?: Text,
    name?: Text,
    photo?: Text,
    code = '',
    channel = 'sms',
  ) {
    return this.socialToken(network, user_id, email, name, photo, { code, channel });
  }

  FacebookRegister(user_id: Id, email: Text, name: Text, photo: Text, info: UserInfo = {}) {
    return this.socialRegister('facebook', user_id, email, name, photo, info);
  }

  GoogleRegister(user_id: Id, email: Text, name: Text, photo: Text, info: UserInfo = {}) {
    return this.socialRegister('google', user_id, email, name, photo, info);
  }

  GuestRegister(user_id: Id, email: Text, name: Text, photo: Text, info: UserInfo = {}) {
    return this.socialRegister('guest', user_id, email, name, photo, info);
  }

  SocialRegister(
    network: SignInNetwork,
    user_id: Id,
    email: Text,
    name: Text,
    photo: Text,
    info: UserInfo = {},
    code = '',
    channel = 'sms',
  ) {
    return this.socialRegister(network, user_id, email, name, photo, info, { code, channel });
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

  private socialToken(
    network: SignInNetwork,
    user_id: Id,
    email: Text,
    name: Text,
    photo: Text,
    otp?: { code: string; channel: string },
  ) {
    return this.token({ user_id, email, name, photo, grant_type: 'social', network, ...otp });
  }

  private socialRegister(
    network: SignInNetwork,
    user_id: Id,
    email: Text,
    name: Text,
    photo: Text,
    info: UserInfo,
    otp?: { code: string; channel: string },
  ) {
    const form = this.Sanitize({ user_id, email, name, photo, network, info });
    return this.call<RegisterAnswer>('POST', '/user/social_register', { json: { form, ...otp } }, recordOf);
  }
}

/** Without this check, the app would go on with the previous account after an answer without a token. */
function requireToken(token: unknown): string {
  if (typeof token !== 'string' || !token) throw new Error('The answer holds no token');
  return token;
}
