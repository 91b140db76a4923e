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
import { withGoogle, withTwitter } from '../outsideAccounts';
import { requestAppleCredentials } from '../parts';
import { guestId } from './guestId';

const GOOGLE_FAILED = {
  cancelled: failures.cancelled,
  inProgress: 'sign in is in progress already',
  noServices: 'play services not available or outdated',
  /** As the kit gives it, for the support team. Many errors have nothing to give. */
  other: (reason: unknown) => JSON.stringify(reason)?.replace(/^\{\}$/, '') ?? '',
};

/** Every way to sign in. Each one moves the app on by itself; what fails stands in the store's error text. */
export function useSignIn(navigation: ScreenNavigation) {
  const attempt = useAttempt();

  // What other screens have left isn't about this one.
  useLayoutEffect(() => void root.dispatch(refresh()), []);

  /** `type` is the way's name in the analytics. */
  const enter = (type?: string) => () => {
    if (type) services.FacebookManager.event('login', { type });
    resetTo(navigation, 'Tabbed');
  };

  /** Somebody whom the service doesn't know is new, and begins with the quiz. */
  const attemptSocial = (type: string) =>
    attempt(() => {
      if (isSignedIn()) return enter(type);
      if (State.IsSocialUser()) return undefined;
      return () => {
        services.FacebookManager.event('signup', { type, from: 'login' });
        resetTo(navigation, 'Wizard');
      };
    });

  const byMobile: OnCode = (mobile, code, reset) => {
    attempt(() => isSignedIn() && enter('mobilenumber'));
    root.dispatch(mobileLogin(mobile, code, reset));
  };

  return {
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
    byGoogle() {
      attemptSocial('gmail');
      withGoogle((account) => root.dispatch(googleLogin(account)), GOOGLE_FAILED);
    },
    async byApple() {
      attemptSocial('apple');
      const profile = await requestAppleCredentials();
      if (profile?.user) root.dispatch(appleLogin(profile));
    },
    byFacebook() {
      attemptSocial('facebook');
      root.dispatch(fblogin());
    },
    byTwitter() {
      attemptSocial('twitter');
      withTwitter((account) => root.dispatch(twitterLogin(account)));
    },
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
