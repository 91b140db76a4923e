import { useEffect } from 'react';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import {
  appleRegister,
  error,
  fbRegister,
  googleRegister,
  mobileRegistration,
  setInfo,
  twitterRegistration,
} from '../../../store/actions';
import { failures } from '../../../store/failures';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import type { Outcome } from '../../../store/waitForStore';
import { resetTo } from '../../../widgets/screen';
import { isSignedIn, useAttempt } from '../attempt';
import type { OnCode } from '../codeUses';
import { withApple, withGoogle, withTwitter } from '../outsideAccounts';
import { welcomeNewAccount } from './newAccount';

const nothingToDo = () => undefined;

/** The account exists, but the service refuses the sign-in. */
const reportFailure = () => void root.dispatch(error(translate('general.error')));

/**
 * All ways to sign up. E-mail and password have a screen of their own. `place` is added to the event of a new account.
 */
export function useSignUp({ navigation, route }: ScreenProps<'Register'>, place: object = {}) {
  const { allowNotificationPermissionLater, ...params } = route.params ?? {};
  const attempt = useAttempt();

  useEffect(() => services.FacebookManager.event('init_signup'), []);

  const noteTrainer = () => root.dispatch(setInfo({ fav_trainer: params.profile?.id }));

  /** `type` names the way to sign up for the analytics. `refused` gives the outcome if the user isn't signed in. */
  function begin(type: string, refused: (isKnown: boolean) => Outcome): void {
    noteTrainer();
    attempt(() => {
      if (!isSignedIn()) {
        // Not `IsSocialUserAlreadyRegistered`, which is true for the account of a guest who is signed in.
        const isKnown = Boolean(State.getAppState().alreadySocialRegistered);
        return refused(isKnown) || (!State.IsSocialUser() && reportFailure);
      }
      // A user whose first attempt was interrupted has an account, but no program yet.
      if (State.IsSocialUserAlreadyRegistered() && State.getUserInfo().finish_wizard)
        return () => resetTo(navigation, 'Tabbed');
      return () => {
        welcomeNewAccount(navigation, params);
        services.FacebookManager.event('signup', { type, ...place });
      };
    });
  }

  const toSignIn = () =>
    navigation.navigate('Login', { failure: translate('failure.alreadyRegistered', true) });
  const social = (type: string, ask: () => void) => () => {
    // Another company's page is opening, or open.
    if (State.getBusy()) return;
    begin(type, (isKnown) => isKnown && toSignIn);
    ask();
  };

  const byMobile: OnCode = (mobile, code, reset) => {
    // The code screen shows that a code was refused. The next code is a new attempt.
    begin('mobilenumber', (isKnown) => (isKnown || State.IsOPTError()) && nothingToDo);
    root.dispatch(mobileRegistration(mobile, code, reset));
  };

  return {
    byMobile,
    byGoogle: social('gmail', () =>
      withGoogle((account) => root.dispatch(googleRegister(account)), failures.cancelled),
    ),
    byApple: social('apple', () =>
      withApple((account) => root.dispatch(appleRegister(account)), failures.apple),
    ),
    byFacebook: social('facebook', () => root.dispatch(fbRegister())),
    byTwitter: social('twitter', () => withTwitter((account) => root.dispatch(twitterRegistration(account)))),
    byEmail() {
      noteTrainer();
      navigation.navigate('RegisterEmail', params);
    },
    signIn: () => navigation.navigate('Login'),
  };
}
