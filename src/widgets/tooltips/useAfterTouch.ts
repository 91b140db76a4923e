import type { RefObject } from 'react';
import type { View, ViewProps } from 'react-native';

/**
 * Hears of each touch on a view once whatever inside it has answered the touch. The view takes the returned
 * properties.
 */
export const useAfterTouch = (_view: RefObject<View | null>, listener?: () => void): ViewProps =>
  listener ? { onTouchEnd: () => listener() } : {};
