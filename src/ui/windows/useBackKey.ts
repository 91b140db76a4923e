import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';
import { onBackKey } from '../../platform/backKey';
import { frontWindow } from './openWindows';
import { OwnerContext } from './Window';

/**
 * Listens to the back key, Escape and the browser's back button, but only while the component is in front: its screen
 * is shown, and no window covers it. The listener returns whether it has handled the press. Being covered or uncovered
 * causes no render, since whole pages use this.
 */
export function useBackKey(listener: () => boolean): void {
  const owner = use(OwnerContext)?.id;
  const navigation = use(NavigationContext);
  const latest = useRef(listener);
  useEffect(() => {
    latest.current = listener;
  });
  useEffect(() => {
    const isInSight = () => navigation?.isFocused() !== false;
    return onBackKey(() => isInSight() && frontWindow()?.id === owner && latest.current());
  }, [navigation, owner]);
}
