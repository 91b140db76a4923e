import { createContext, type RefObject } from 'react';

/** A view that can say where it lies in the window. In unit tests none can. */
export interface Placed {
  getBoundingClientRect?: () => { x: number; y: number; width: number; height: number };
}

/** The opening through which the page around a component shows, where that page scrolls up and down. */
export const ScrollPortContext = createContext<RefObject<Placed | null> | undefined>(undefined);
