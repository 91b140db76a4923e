import { useLayoutEffect, useRef } from 'react';
import { type TextKey, translate } from '../../../i18n';
import { error, refresh, resetSingleStateValue } from '../../../store/actions';
import { root } from '../../../store/root';
import type { Deferred } from '../../../store/types';

/**
 * For forms that show the store's error text. Shows what is wrong (`fault`), or else sends the request, one at a time.
 * `onSuccess` isn't called if the form has been closed meanwhile.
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
