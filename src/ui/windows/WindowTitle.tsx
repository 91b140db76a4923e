import { use } from 'react';
import { TrivonaText, type TrivonaTextProps } from '../wrappers/TrivonaText';
import { OwnerContext } from './Window';

/** The title of the window around it. A phone's screen reader begins there, and not at the close button. */
export const WindowTitle = (props: TrivonaTextProps) => (
  <TrivonaText {...props} ref={use(OwnerContext)?.titleRef} accessibilityRole="header" />
);
