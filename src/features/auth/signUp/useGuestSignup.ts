import { useState } from 'react';
import { services } from '../../../runtime/services';
import { fbRegister, getAllChallenges, googleRegister, loadSubs } from '../../../store/actions';
import { failures } from '../../../store/failures';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { resetTo, type ScreenNavigation } from '../../../widgets/screen';
import { isSignedIn, startAttempt } from '../attempt';
import { withGoogle } from '../outsideAccounts';
import { faultIn } from './emailFaults';
import { useEmailSignUp } from './useEmailSignUp';

const record = (type: string) => services.FacebookManager.event('signup', { type });

/** The ways for a guest to sign up. They do nothing while `success` is shown. */
export function useGuestSignup(navigation: ScreenNavigation) {
  const [success, setSuccess] = useState(false);
  /** Not in the store's `error`, which the reports after a sign-in clear. */
  const [failure, setFailure] = useState<string>();

  /** The home below still shows what the guest had. */
  const enter = (act: () => void) => () => {
    void root.dispatch(loadSubs(true, false, 'home'));
    void root.dispatch(getAllChallenges());
    act();
  };
  const succeed = enter(() => setSuccess(true));
  const refuse = enter(() => setFailure(failures.accountTaken));
  /** Returns whether another attempt may start. */
  const begin = () => {
    const isFree = !success && !State.getBusy();
    if (isFree) setFailure(undefined);
    return isFree;
  };

  const signUp = useEmailSignUp({
    onRegistered: () => record('email'),
    onSignedIn: succeed,
    onUnverified: (email) => resetTo(navigation, 'RegisterVerify', { email }),
  });

  return {
    success,
    failure,
    hideSuccess: () => setSuccess(false),
    byEmail(address: string, password: string) {
      if (!begin()) return;
      const email = address.trim();
      const form = { name: State.getUserName(), email, password };
      signUp(form, () => faultIn({ email, password }));
    },
    byFacebook() {
      if (!begin()) return;
      record('facebook');
      startAttempt(() => isSignedIn() && (State.IsSocialUserAlreadyRegistered() ? refuse : succeed));
      root.dispatch(fbRegister());
    },
    byGoogle() {
      if (State.getBusy()) return;
      record('gmail');
      if (!begin()) return;
      startAttempt(() => isSignedIn() && succeed);
      withGoogle((account) => root.dispatch(googleRegister(account)));
    },
  };
}
