import type { AppState } from '../../store/types';
import { openOnline, service } from '../../widgets/screen/testing';
import { ChangePassword } from '../profile/password/ChangePassword';
import { OtpScreen } from './OtpScreen';
import { MainLoginScreen } from './signIn/MainLoginScreen';
import { GuestSignup } from './signUp/GuestSignup';
import { Register } from './signUp/Register';
import { RegisterEmail } from './signUp/RegisterEmail';
import { RegisterVerify } from './signUp/RegisterVerify';

const screens = {
  Login: MainLoginScreen,
  Register,
  RegisterEmail,
  RegisterVerify,
  GuestSignup,
  OtpScreen,
  ChangePassword,
};
const others = ['Start', 'Wizard', 'Chat', 'Prepare'];

let opened: Awaited<ReturnType<typeof openOnline>>;

/** For tests: opens a route over one called "Start", with the real screens of signing in and up around it. */
export async function open(name: string, params: object = {}, appState: AppState = {}) {
  service.reset();
  opened = await openOnline(() => null, {
    routes: ['Start', name],
    params,
    others,
    screens,
    state: { appState },
  });
  return opened.store;
}

/** The names of the open routes, the visible one last. */
export const stack = () => opened.stack();
/** The visible route with its parameters. */
export const shown = () => opened.shown();
