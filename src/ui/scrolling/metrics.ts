import type { NativeScrollEvent } from 'react-native';
import { direction } from '../../platform/direction';

type Metrics = Pick<NativeScrollEvent, 'contentOffset' | 'contentSize' | 'layoutMeasurement'>;

/**
 * How far a row is scrolled from its first item. `contentOffset.x` counts from the left edge, which is the end of a
 * right-to-left row.
 */
export const offsetFromStart = ({ contentOffset, contentSize, layoutMeasurement }: Metrics): number =>
  direction.isRightToLeft() ? contentSize.width - layoutMeasurement.width - contentOffset.x : contentOffset.x;
