import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useSyncExternalStore } from 'react';

const always = () => true;

/** Whether the screen that the component belongs to is the one in sight. What belongs to none always is. */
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
