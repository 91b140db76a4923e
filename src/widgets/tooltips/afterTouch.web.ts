import type { ViewProps } from 'react-native';

/** Of the mouse too. */
export const afterTouch = (listener: () => void): ViewProps => ({ onPointerUp: listener });
