/*
 * Sends the sign-in to the store and turns its outcome into either a call of `onDone` or a text
 * for the user. While offline, the returned problem is the connection text, whatever the last
 * attempt left; that earlier text shows again once the connection is back.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { translate } from '../../i18n';
import { store } from '../../store';
import { Login } from '../../store/actions';
import { State } from '../../store/state';
import type { RootState } from '../../store/types';

/** Signs in by address and password; `problem` is what the user reads of a failure. */
export function useSignIn(onDone: () => void) {
  const isConnected = useSelector(({ network }: RootState) => network.isConnected);
  const [isBusy, setBusy] = useState(false);
  const [problem, setProblem] = useState('');

  const signIn = async (address: string, password: string) => {
    setBusy(true);
    // Clears the last failure first, so it isn't read as the answer to the new attempt.
    setProblem('');
    const isDone = await store.dispatch(Login(address.trim(), password));
    setBusy(false);
    // A falsy result is a failure: the store's own error text is preferred, and the generic one
    // covers an empty one.
    if (isDone) onDone();
    else setProblem(State.getError() || translate('Generic.Error.Message.text'));
  };

  return {
    signIn,
    isBusy,
    problem: isConnected ? problem : translate('internet.not.connected.desc.text', true),
  };
}
