import { useLayoutEffect, useRef } from 'react';
import { type TextKey, translate } from '../../../i18n';
import { error, refresh, resetSingleStateValue } from '../../../store/actions';
import { root } from '../../../store/root';
import type { Deferred } from '../../../store/types';

/**
 * For a form that shows the store's error text: says what is wrong with it, or else sends it, one request at a
 * time. What comes after a success doesn't happen any more once the form has gone away.
 */
export function useRequest() {
  const isOpen = useRef(false);
  const isUnderWay = useRef(false);

  useLayoutEffect(() => {
    isOpen.current = true;
    root.dispatch(refresh());
    return () => {
      isOpen.current = false;
      root.dispatch(resetSingleStateValue('error', ''));
    };
  }, []);

  return async (
    fault: TextKey | undefined,
    request: Deferred<Promise<boolean>>,
    onSuccess: () => void,
  ): Promise<void> => {
    // A second press would send the password that the first one is replacing.
    if (isUnderWay.current) return;
    root.dispatch(refresh());
    if (fault) {
      root.dispatch(error(translate(fault)));
      return;
    }
    isUnderWay.current = true;
    const isDone = await root.dispatch(request);
    isUnderWay.current = false;
    if (isDone && isOpen.current) onSuccess();
  };
}
