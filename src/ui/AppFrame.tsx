import type { ReactNode } from 'react';
import { Frame } from './Frame';
import { useFontsReady } from './fonts';

/** The app's root view: everything lies inside, once texts can be drawn in their fonts. */
export function AppFrame({ children }: { children?: ReactNode }) {
  return useFontsReady() ? <Frame>{children}</Frame> : null;
}
