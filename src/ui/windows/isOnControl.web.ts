import type { GestureResponderEvent } from 'react-native';

const CONTROLS = 'a[href],button,input,select,textarea,[role=slider]';

/** A browser reports a click on a control to everything around it, too. */
export const isOnControl = ({ target }: GestureResponderEvent): boolean =>
  (target as unknown as Element).closest(CONTROLS) !== null;
