import { useEffect, useRef, useState } from 'react';
import { services } from '../../../runtime/services';
import { error, fbRegister, googleRegister, loadSubs } from '../../../store/actions';
import { failures } from '../../../store/failures';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { resetTo, type ScreenNavigation } from '../../../widgets/screen';
import { isSignedIn, startAttempt } from '../attempt';
import { withGoogle } from '../outsideAccounts';
import { faultIn } from './emailFaults';
import { useEmailSignUp } from './useEmailSignUp';

/** The new account takes over what the guest has done. */
const IMPORT = { import_guest: true };

const record = (type: string) => services.FacebookManager.event('signup', { type });

/** The ways for a guest to sign up. They do nothing while `success` is shown. */
export function useGuestSignup(navigation: ScreenNavigation) {
  const [success, setSuccess] = useState(false);
  const isOtherUser = useRef(false);

  useEffect(
    () => () => {
      // The screens below still show the guest's program.
      if (isOtherUser.current) root.dispatch(loadSubs(true, false));
    },
    [],
  );

  const enter = (act: () => void) => () => {
    isOtherUser.current = true;
    act();
  };
  const succeed = enter(() => setSuccess(true));
  const refuse = () => void root.dispatch(error(failures.accountTaken));

  const signUp = useEmailSignUp({
    onRegistered: () => record('email'),
    onSignedIn: succeed,
    onUnverified: (email) => resetTo(navigation, 'RegisterVerify', { email }),
  });

  return {
    success,
    hideSuccess: () => setSuccess(false),
    byEmail(address: string, password: string) {
      if (success) return;
      const email = address.trim();
      const form = { name: State.getUserName(), email, password };
      signUp(form, IMPORT, () => faultIn({ email, password }));
    },
    byFacebook() {
      if (success) return;
      record('facebook');
      startAttempt(() => {
        if (isSignedIn()) return State.IsSocialUserAlreadyRegistered() ? enter(refuse) : succeed;
        // Not `IsSocialUserAlreadyRegistered`: that also reads the guest's profile, which may tell of an earlier
        // registration.
        return State.getAppState().alreadySocialRegistered === true && refuse;
      });
      root.dispatch(fbRegister(IMPORT));
    },
    byGoogle() {
      record('gmail');
      if (success) return;
      startAttempt(() => isSignedIn() && succeed);
      withGoogle((account) => root.dispatch(googleRegister(account, IMPORT)));
    },
  };
}
