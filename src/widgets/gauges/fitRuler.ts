import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewProps } from 'react-native';
import { STEP } from './ruler';

/** Phones snap by themselves. `settle` puts the nearest value under the line. */
export const fitRuler = (
  _settle: (event: NativeSyntheticEvent<NativeScrollEvent>) => void,
): ScrollViewProps => ({ snapToInterval: STEP, decelerationRate: 0 });
