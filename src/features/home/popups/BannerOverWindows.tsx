import type { ReactNode } from 'react';
import { Window } from '../../../ui';

/** For a banner that belongs over the questions which may still be open. */
export const BannerOverWindows = ({ children }: { children: ReactNode }) => (
  <Window isModal={false} motion="none">
    {children}
  </Window>
);
