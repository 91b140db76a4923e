import type { ScrollViewProps } from 'react-native';
import type { fitRuler as fitPhone } from './fitRuler';

/** A browser would snap to whole pages. Keys and screen readers use the box around the scroll view. */
export const fitRuler: typeof fitPhone = (settle) =>
  ({ tabIndex: -1, 'aria-hidden': true, onScrollEndDrag: settle }) as ScrollViewProps;
