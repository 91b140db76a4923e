import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { translate } from '../../i18n';
import { services } from '../../runtime/services';
import { errorMessages, sendOTP, updateUserMobile } from '../../store/actions';
import { failureWords } from '../../store/failureWords';
import { root } from '../../store/root';
import type { RootState } from '../../store/types';
import type { CodeUse } from './codeUses';
import type { CodeHandle } from './parts/CodeInputs';
import { useCountdown } from './useCountdown';

const wordsFor = (reason: unknown): string => {
  const code = (reason as { error?: unknown } | null | undefined)?.error;
  return typeof code === 'string' && code ? errorMessages(code) : translate('otp.code.error');
};

function forgetStoreError(): void {
  if (root.state.appState.error) root.dispatch({ type: 'Refresh' });
}

interface Options {
  mobile: string;
  use: CodeUse;
  from?: string;
}

export function useCode({ mobile, use, from }: Options) {
  const storeError = useSelector(({ appState }: RootState) => appState.error);
  const [error, setError] = useState('');
  const [isSentAgain, setSentAgain] = useState(false);
  const cells = useRef<CodeHandle>(null);
  const isSending = useRef(false);
  const { secondsLeft, startAgain } = useCountdown();

  function clearErrors(): void {
    setError('');
    forgetStoreError();
  }
  // Cleared when the screen opens, since an older error would look like an answer to this code, and when it closes, so
  // that the next screen doesn't show this one's.
  useLayoutEffect(() => {
    forgetStoreError();
    return forgetStoreError;
  }, []);
  useEffect(() => {
    // After any failure the next try starts with empty cells.
    if (storeError) cells.current?.reset();
  }, [storeError]);

  function report(isChanged: boolean): void {
    services.FacebookManager.event('changemobilenumber', { type: isChanged });
    services.FacebookManager.event('mobileotp', { from, state: isChanged });
  }

  async function updateNumber(code: string, onSuccess: (CodeUse & { type: 'update' })['onSuccess']) {
    root.dispatch({ type: 'Busy' });
    try {
      const answer = await updateUserMobile(mobile, code);
      report(answer.status === true);
      if (answer.status === true) onSuccess?.(answer);
      else setError(wordsFor(answer));
    } catch (reason) {
      report(false);
      cells.current?.reset();
      setError(wordsFor(reason));
    }
    root.dispatch({ type: 'Refresh' });
  }

  function check(code: string): void {
    clearErrors();
    if (use.type === 'update') void updateNumber(code, use.onSuccess);
    else if (use.type === 'login' || use.type === 'register')
      use.onSuccess?.(mobile, code, () => cells.current?.reset());
  }

  async function sendAgain(): Promise<void> {
    if (isSending.current) return;
    isSending.current = true;
    clearErrors();
    const answer = await sendOTP(mobile).catch(() => undefined);
    isSending.current = false;
    if (answer?.status !== true) return setError(translate('general.error'));
    setSentAgain(true);
    startAgain();
    cells.current?.reset();
  }

  return {
    cells,
    error: error || failureWords(storeError ?? ''),
    secondsLeft,
    check,
    sendAgain,
    isSentAgain,
    hideSentAgain: () => setSentAgain(false),
  };
}
