import type { NavigationAction, NavigationState, ParamListBase, Router } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { State } from '../../store/state';
import { askedPart } from '../gallery/askedPart';
import { createStack } from './createStack';
import { returning } from './returning';
import { type RootRoute, rootRoutes } from './routes';

/** The splash has done its work once: a step back from the first screen doesn't show it again. */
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

/** Where this start begins, once the stored state is back. */
export function firstRoute(): RootRoute {
  if ('Gallery' in rootRoutes && askedPart() !== null) return 'Gallery' as RootRoute;
  return State.IsLoggedIn() || State.isAlreadySelectedLang() ? 'Home' : 'SelectAppLanguage';
}

/** Where most people go from the splash. */
export const routeAfterSplash = (): RootRoute => (State.IsLoggedIn() ? 'Tabbed' : 'Intro');

/** All pages of the app. Belongs into the navigation container. */
export function MainStack() {
  // Later sign-ins, sign-outs and language choices move the app themselves.
  const [first] = useState(firstRoute);
  // Every other start passes it at once.
  useEffect(() => {
    if (first !== 'SelectAppLanguage') rootRoutes.Home.preload();
  }, [first]);
  return <RootStack first={first} />;
}
