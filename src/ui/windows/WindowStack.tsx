import { Children, createContext, type ReactNode } from 'react';
import { carryIntoWindows } from './carriedContexts';

/** The order of a window inside its layer: higher ones lie on top. */
export const WindowOrder = carryIntoWindows(createContext(0));

/** Windows of a later child lie over those of an earlier one, whichever opened first. */
export const WindowStack = ({ children }: { children: ReactNode }) =>
  Children.map(children, (child, order) => <WindowOrder value={order + 1}>{child}</WindowOrder>);
