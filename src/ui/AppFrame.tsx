import type { ReactNode } from 'react';
import { Frame } from './Frame';
import { useFontsReady } from './fonts';

/** The app's root view. Its children are rendered once the fonts are ready. */
export function AppFrame({ children }: { children?: ReactNode }) {
  return useFontsReady() ? <Frame>{children}</Frame> : null;
}
