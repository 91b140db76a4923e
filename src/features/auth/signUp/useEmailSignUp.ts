import { useRef } from 'react';
import type { RegistrationForm } from '../../../api/endPoints/SignInCalls';
import type { UserInfo } from '../../../api/records';
import { type GenderedKey, translate } from '../../../i18n';
import { error, login, refresh, registerByMail } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { isSignedIn, startAttempt } from '../attempt';

interface Outcomes {
  /** Called when the account exists. */
  onRegistered: () => void;
  onSignedIn: () => void;
  /** Called if the address has to be verified first. */
  onUnverified: (email: string) => void;
  /** Milliseconds between the registration and the sign-in. */
  pause?: number;
}

/**
 * Registers with e-mail address and password, then signs in. Goes on after its screen has closed, until another attempt
 * to sign in or up starts.
 */
export function useEmailSignUp({ onRegistered, onSignedIn, onUnverified, pause }: Outcomes) {
  const isChecking = useRef(false);
  /**
   * The form for which an account was created, or may have been if the answer was lost. Sent again, it only has to sign
   * in. It stays after a refused sign-in, since the service may not have known the account yet.
   */
  const registered = useRef<RegistrationForm>(undefined);

  function signIn({ email, password }: RegistrationForm, onRefused?: () => void): void {
    startAttempt(() => {
      if (isSignedIn()) return onSignedIn;
      return State.IsUserNotActivated() && (() => onUnverified(email));
    });
    root.dispatch(login(email, password, onRefused, { already_registered: false }));
  }

  function register(form: RegistrationForm, extra?: UserInfo): void {
    const note = () => {
      registered.current = form;
    };
    startAttempt(
      () =>
        State.getUserInfo().reg_status == 1 &&
        (() => {
          note();
          onRegistered();
          if (pause) setTimeout(() => signIn(form), pause);
          else signIn(form);
        }),
    );
    root.dispatch(registerByMail(form, extra, note));
  }

  /** `check` resolves with the text for a mistake in the form. */
  return async (
    form: RegistrationForm,
    check: () => Promise<GenderedKey | undefined>,
    extra?: UserInfo,
  ): Promise<void> => {
    if (isChecking.current) return;
    isChecking.current = true;
    root.dispatch(refresh());
    const fault = await check();
    isChecking.current = false;
    const { email, password } = registered.current ?? {};
    if (fault) root.dispatch(error(translate(fault, true)));
    // If the sign-in is refused, there may be no account after all.
    else if (email === form.email && password === form.password) signIn(form, () => register(form, extra));
    else register(form, extra);
  };
}
