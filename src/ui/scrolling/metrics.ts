import type { NativeScrollEvent } from 'react-native';
import { direction } from '../../platform/direction';

type Metrics = Pick<NativeScrollEvent, 'contentOffset' | 'contentSize' | 'layoutMeasurement'>;

/**
 * How far a row has moved from its first item. Phones and the browser wrappers measure `contentOffset.x` from
 * the left edge, where a row that reads from right to left ends.
 */
export const offsetFromStart = ({ contentOffset, contentSize, layoutMeasurement }: Metrics): number =>
  direction.isRightToLeft() ? contentSize.width - layoutMeasurement.width - contentOffset.x : contentOffset.x;
