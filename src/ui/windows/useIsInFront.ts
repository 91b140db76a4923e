import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useSyncExternalStore } from 'react';

const always = () => true;

/** Whether the component's screen is the one that is shown. Always true outside of screens. */
export function useIsInFront(): boolean {
  const navigation = use(NavigationContext);
  const watch = useCallback(
    (listener: () => void) => {
      const ends = [navigation?.addListener('focus', listener), navigation?.addListener('blur', listener)];
      return () => {
        for (const end of ends) end?.();
      };
    },
    [navigation],
  );
  const isFocused = navigation?.isFocused ?? always;
  return useSyncExternalStore(watch, isFocused, isFocused);
}
