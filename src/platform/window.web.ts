import { Dimensions, useWindowDimensions } from 'react-native';
import type { WindowSize } from './window';

/** A desktop browser shows the app in a phone's frame, and the frame counts as the window. */
const FRAME: WindowSize = { width: 430, height: 932 };

const framed = ({ width, height }: WindowSize): WindowSize => ({
  width: Math.min(width, FRAME.width),
  height: width > FRAME.width ? Math.min(height, FRAME.height) : height,
});

export const windowSize = (): WindowSize => framed(Dimensions.get('window'));

export const useWindowSize = (): WindowSize => framed(useWindowDimensions());
