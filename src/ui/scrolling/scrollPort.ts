import { createContext, type RefObject } from 'react';

/** A view that can tell its position in the window, except in unit tests. */
export interface Placed {
  getBoundingClientRect?: () => { x: number; y: number; width: number; height: number };
}

/** The nearest scroll view around a component that scrolls up and down, if any. */
export const ScrollPortContext = createContext<RefObject<Placed | null> | undefined>(undefined);
