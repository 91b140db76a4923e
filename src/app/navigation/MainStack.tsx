import type { NavigationAction, NavigationState, ParamListBase, Router } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { State } from '../../store/state';
import { askedPart } from '../gallery/askedPart';
import { createStack } from './createStack';
import { returning } from './returning';
import { type RootRoute, rootRoutes } from './routes';

/** Going back never leads to the splash (`Home`). */
function leavingSplash<Own extends NavigationState<ParamListBase>, Action extends NavigationAction>(
  original: Router<Own, Action>,
): Partial<Router<Own, Action>> {
  const { getStateForAction } = { ...original, ...returning(original) };
  return {
    getStateForAction(state, action, options) {
      const next = getStateForAction(state, action, options);
      const isBack = action.type === 'GO_BACK' || action.type === 'POP';
      return isBack && next?.routes.at(-1)?.name === 'Home' ? null : next;
    },
  };
}

const RootStack = createStack(rootRoutes, leavingSplash);

/** The first route after a start. Needs the restored state. */
export function firstRoute(): RootRoute {
  if ('Gallery' in rootRoutes && askedPart() !== null) return 'Gallery' as RootRoute;
  return State.IsLoggedIn() || State.isAlreadySelectedLang() ? 'Home' : 'SelectAppLanguage';
}

/** The route to which the splash leads in most cases. */
export const routeAfterSplash = (): RootRoute => (State.IsLoggedIn() ? 'Tabbed' : 'Intro');

/** The stack with all full-screen pages. Has to be inside the `NavigationContainer`. */
export function MainStack() {
  // Only read once: later sign-ins, sign-outs and language changes navigate by themselves.
  const [first] = useState(firstRoute);
  // Without the language screen, the splash (`Home`) is needed at once.
  useEffect(() => {
    if (first !== 'SelectAppLanguage') rootRoutes.Home.preload();
  }, [first]);
  return <RootStack first={first} />;
}
