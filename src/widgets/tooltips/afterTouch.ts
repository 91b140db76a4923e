import type { ViewProps } from 'react-native';

/** Hears of each touch that ends on a view, whatever inside it answers the touch. */
export const afterTouch = (listener: () => void): ViewProps => ({ onTouchEnd: listener });
