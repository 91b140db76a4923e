import type { NavigationProp } from '@react-navigation/native';
import { useEffect } from 'react';
import type { Routes } from '../../runtime/routes';
import { State } from '../../store/state';
import { resetTo } from '../../widgets/screen';

/** Sends those to the quiz who haven't told enough for a program, such as new guests. */
export function useSetUp(navigation: Pick<NavigationProp<Routes>, 'getParent'>): void {
  useEffect(() => {
    const { gender, finish_wizard } = State.getUserInfo();
    const stack = navigation.getParent();
    if (stack && State.IsLoggedIn() && !(gender && finish_wizard))
      resetTo(stack, 'Wizard', { hideBack: true });
  }, [navigation]);
}
