import type { ReactNode } from 'react';
import { Window } from '../../../ui';

/** Shows a banner above popups that may still be open. */
export const BannerOverWindows = ({ children }: { children: ReactNode }) => (
  <Window isModal={false} motion="none">
    {children}
  </Window>
);
