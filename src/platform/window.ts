import { Dimensions, useWindowDimensions } from 'react-native';

export interface WindowSize {
  width: number;
  height: number;
}

/** The space that the app has: the one source of width and height. */
export const windowSize = (): WindowSize => {
  const { width, height } = Dimensions.get('window');
  return { width, height };
};

export const useWindowSize = (): WindowSize => {
  const { width, height } = useWindowDimensions();
  return { width, height };
};
