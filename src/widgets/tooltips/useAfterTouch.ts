import type { RefObject } from 'react';
import type { View, ViewProps } from 'react-native';

/**
 * Calls back after each touch on a view, once the controls inside have handled it. The view needs the returned
 * properties.
 */
export const useAfterTouch = (_view: RefObject<View | null>, listener?: () => void): ViewProps =>
  listener ? { onTouchEnd: () => listener() } : {};
