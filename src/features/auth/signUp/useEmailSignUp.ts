import { useRef } from 'react';
import type { RegistrationForm } from '../../../api/endPoints/SignInCalls';
import type { UserInfo } from '../../../api/records';
import { type GenderedKey, translate } from '../../../i18n';
import { error, login, refresh, registerByMail } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { isSignedIn, startAttempt } from '../attempt';

interface Outcomes {
  /** The account exists. */
  onRegistered: () => void;
  onSignedIn: () => void;
  /** The service wants the address to be verified first. */
  onUnverified: (email: string) => void;
  /** Milliseconds between the registration and the sign-in. */
  pause?: number;
}

/**
 * Registers by e-mail address and password, and signs in with them. It goes on when its screen goes away, until
 * another attempt to sign in or up takes over.
 */
export function useEmailSignUp({ onRegistered, onSignedIn, onUnverified, pause }: Outcomes) {
  const isChecking = useRef(false);
  /**
   * The form whose account exists, or may exist: an answer got lost. The same form only has to sign in, also after a
   * refusal: the service may not have known the account yet.
   */
  const registered = useRef<RegistrationForm>(undefined);

  function signIn({ email, password }: RegistrationForm, onRefused?: () => void): void {
    startAttempt(() => {
      if (isSignedIn()) return onSignedIn;
      return State.IsUserNotActivated() && (() => onUnverified(email));
    });
    root.dispatch(login(email, password, onRefused));
  }

  function register(form: RegistrationForm, extra: UserInfo): void {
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

  /** `check` finds what is wrong with the form. */
  return async (
    form: RegistrationForm,
    extra: UserInfo,
    check: () => Promise<GenderedKey | undefined>,
  ): Promise<void> => {
    if (isChecking.current) return;
    isChecking.current = true;
    root.dispatch(refresh());
    const fault = await check();
    isChecking.current = false;
    const { email, password } = registered.current ?? {};
    if (fault) root.dispatch(error(translate(fault, true)));
    // Not everything that answers is the service: a refusal may mean that there is no account after all.
    else if (email === form.email && password === form.password) signIn(form, () => register(form, extra));
    else register(form, extra);
  };
}
