import {
  NavigationContainerRefContext,
  NavigationContext,
  NavigationRouteContext,
} from '@react-navigation/native';
import { type Context, createElement, type ReactNode, use } from 'react';

// Each has its own type of value, and none is looked at here.
// biome-ignore lint/suspicious/noExplicitAny: a list of contexts of any kind
type AnyContext = Context<any>;

const carried: AnyContext[] = [NavigationContainerRefContext, NavigationContext, NavigationRouteContext];

/**
 * Makes a context available inside windows. The `WindowHost` draws them outside of the screens, where their content
 * only finds contexts that are registered here: `const Player = carryIntoWindows(createContext(...))`.
 */
export function carryIntoWindows<Value>(context: Context<Value>): Context<Value> {
  carried.push(context);
  return context;
}

/** Returns a function that puts the caller's contexts around an element that is drawn elsewhere. */
export function useCarriedContexts(): (element: ReactNode) => ReactNode {
  const values = carried.map((context) => use(context));
  return (element) =>
    values.reduce<ReactNode>(
      (inside, value, index) => createElement(carried[index], { value }, inside),
      element,
    );
}
