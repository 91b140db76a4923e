import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { device } from '../platform/device';

// A browser goes by `dir`, and its style sheets refuse the other.
const styles = StyleSheet.create({ root: device.isBrowser ? {} : { direction: 'ltr' } });

/** A phone would place it by the direction of what it lies in, a browser by its own: place something inside it. */
type Unplaced = ViewStyle & Partial<Record<'start' | 'end' | 'marginStart' | 'marginEnd', undefined>>;

export interface LeftToRightProps extends ViewProps {
  style?: StyleProp<Unplaced>;
}

/** For what really lies left or right in every language: inside, start is left. */
export const LeftToRight = ({ style, ...others }: LeftToRightProps) => (
  <View {...others} {...{ dir: 'ltr' }} style={[styles.root, style]} />
);
