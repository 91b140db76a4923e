import { useLayoutEffect } from 'react';
import { services } from '../../../runtime/services';
import {
  appleLogin,
  error,
  fblogin,
  googleLogin,
  guestLogin,
  login,
  mobileLogin,
  refresh,
  twitterLogin,
} from '../../../store/actions';
import { failures } from '../../../store/failures';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { resetTo, type ScreenNavigation } from '../../../widgets/screen';
import { isSignedIn, useAttempt } from '../attempt';
import type { OnCode } from '../codeUses';
import { withApple, withGoogle, withTwitter } from '../outsideAccounts';
import { guestId } from './guestId';

/** All ways to sign in. Each one opens the next screen itself; after a failure the store has the error text. */
export function useSignIn(navigation: ScreenNavigation) {
  const attempt = useAttempt();

  // Clears the errors of other screens.
  useLayoutEffect(() => void root.dispatch(refresh()), []);

  /** `type` names the way to sign in for the analytics. */
  const enter = (type?: string) => () => {
    if (type) services.FacebookManager.event('login', { type });
    resetTo(navigation, 'Tabbed');
  };

  /** A user whom the service doesn't know is new and starts with the quiz, unless it is a guest, who has done that. */
  const attemptSocial = (type: string) =>
    attempt(() => {
      if (isSignedIn()) return enter(type);
      if (State.IsSocialUser()) return undefined;
      return () => {
        services.FacebookManager.event('signup', { type, from: 'login' });
        if (State.IsLoggedIn()) navigation.navigate('GuestSignup', { failure: failures.unknownUser });
        else resetTo(navigation, 'Wizard');
      };
    });

  const social = (type: string, ask: () => void) => () => {
    // Another company's page is opening, or open.
    if (State.getBusy()) return;
    attemptSocial(type);
    ask();
  };

  const byMobile: OnCode = (mobile, code, reset) => {
    attempt(() => isSignedIn() && enter('mobilenumber'));
    root.dispatch(mobileLogin(mobile, code, reset));
  };

  return {
    signUp() {
      if (State.IsLoggedIn()) navigation.navigate('GuestSignup', { failure: undefined });
      else navigation.navigate('Wizard');
    },
    byMobile,
    byEmail(address: string, password: string) {
      // Keyboards put a space after a word that they complete.
      const email = address.trim();
      if (!email || !password) return;
      attempt(() => {
        if (isSignedIn()) return enter('email');
        return State.IsUserNotActivated() && (() => resetTo(navigation, 'RegisterVerify', { email }));
      });
      root.dispatch(login(email, password));
    },
    byGoogle: social('gmail', () =>
      withGoogle((account) => root.dispatch(googleLogin(account)), failures.cancelled),
    ),
    byApple: social('apple', () => withApple((account) => root.dispatch(appleLogin(account)))),
    byFacebook: social('facebook', () => root.dispatch(fblogin())),
    byTwitter: social('twitter', () => withTwitter((account) => root.dispatch(twitterLogin(account)))),
    async asGuest() {
      attempt(() => {
        if (isSignedIn()) return enter();
        return !State.IsSocialUser() && (() => root.dispatch(error(failures.unknownUser)));
      });
      const id = await guestId();
      root.dispatch(guestLogin({ id, name: 'Guest', email: id }));
    },
  };
}
