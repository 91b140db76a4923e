import { NavigationContainerRefContext, NavigationContext } from '@react-navigation/native';
import { use, useCallback, useSyncExternalStore } from 'react';

const always = () => true;

/** Whether the component's screen is the one that is shown. Always true outside of screens. */
export function useIsInFront(): boolean {
  const navigation = use(NavigationContext);
  const container = use(NavigationContainerRefContext);
  const watch = useCallback(
    (listener: () => void) => {
      const ends = [
        navigation?.addListener('focus', listener),
        navigation?.addListener('blur', listener),
        // A tab isn't told that it is left if the next one opens a page over the tabs at once.
        container?.addListener('state', listener),
      ];
      return () => {
        for (const end of ends) end?.();
      };
    },
    [navigation, container],
  );
  const isFocused = navigation?.isFocused ?? always;
  return useSyncExternalStore(watch, isFocused, isFocused);
}
