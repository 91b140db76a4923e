import { useLayoutEffect, useState } from 'react';
import { getParam } from '../../../helpers/routeParams';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { error, resetSingleStateValue } from '../../../store/actions';
import { root } from '../../../store/root';
import { useSignIn } from './useSignIn';

const clearError = () => root.dispatch(resetSingleStateValue('error', ''));

/** Shared by both sign-in screens: the ways to sign in, and the e-mail form over the screen. */
export function useLogin(props: ScreenProps<'Login'>) {
  const { navigation } = props;
  const signIn = useSignIn(navigation);
  const [isFormOpen, setFormOpen] = useState(() => getParam(props, 'showLoginWithEmail', false));

  // Has to come after `useSignIn`, which clears the store's error. Each visit of the screen has its own `params`.
  const { params } = props.route;
  useLayoutEffect(() => {
    if (params?.failure) root.dispatch(error(params.failure));
  }, [params]);

  const showForm = (isOpen: boolean) => () => {
    clearError();
    setFormOpen(isOpen);
  };

  return {
    ...signIn,
    openForm: showForm(true),
    form: {
      isOpen: isFormOpen,
      onClose: showForm(false),
      onSubmit: signIn.byEmail,
      onForgotten() {
        setFormOpen(false);
        navigation.navigate('ChangePassword', { sendCode: true });
        services.FacebookManager.event('Forgotpassword');
      },
    },
  };
}
