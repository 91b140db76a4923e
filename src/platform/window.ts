import { Dimensions, useWindowDimensions } from 'react-native';

export interface WindowSize {
  width: number;
  height: number;
}

/**
 * The space that the app has. Use this for all widths and heights: in a browser, the app may only fill a part of the
 * window.
 */
export const windowSize = (): WindowSize => {
  const { width, height } = Dimensions.get('window');
  return { width, height };
};

export const useWindowSize = (): WindowSize => {
  const { width, height } = useWindowDimensions();
  return { width, height };
};
