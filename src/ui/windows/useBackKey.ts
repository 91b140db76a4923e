import { use, useEffect, useRef } from 'react';
import { onBackKey } from '../../platform/backKey';
import { frontWindow } from './openWindows';
import { useIsInFront } from './useIsInFront';
import { OwnerContext } from './Window';

/**
 * Listens to the back key, Escape and the browser's back button, but only while the component is in front: its
 * screen is in sight and no window covers it. The listener answers whether it took the press.
 */
export function useBackKey(listener: () => boolean): void {
  const owner = use(OwnerContext)?.id;
  const isInFront = useIsInFront();
  const latest = useRef(listener);
  useEffect(() => {
    latest.current = listener;
  });
  useEffect(() => {
    if (!isInFront) return undefined;
    return onBackKey(() => frontWindow()?.id === owner && latest.current());
  }, [isInFront, owner]);
}
