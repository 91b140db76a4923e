import { type ReactNode, use } from 'react';
import { WindowHost } from '../ui';
import { GlobalMessage } from './GlobalMessage';
import { PhoneInsets } from './RootView';

/** The screens, and everything that lies over them. */
export const Windows = ({ children }: { children: ReactNode }) => (
  <WindowHost insets={use(PhoneInsets)}>
    {children}
    <GlobalMessage />
  </WindowHost>
);
