import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { device } from '../platform/device';

// A browser uses the `dir` property below: react-native-web refuses `direction` in styles.
const styles = StyleSheet.create({ root: device.isBrowser ? {} : { direction: 'ltr' } });

/**
 * No `start` or `end`: phones take their sides from the parent's direction, browsers from the view's own. Use them on a
 * view inside.
 */
type Unplaced = ViewStyle & Partial<Record<'start' | 'end' | 'marginStart' | 'marginEnd', undefined>>;

export interface LeftToRightProps extends ViewProps {
  style?: StyleProp<Unplaced>;
}

/** For content that has the same sides in every language. Inside, `start` is always left. */
export const LeftToRight = ({ style, ...others }: LeftToRightProps) => (
  <View {...others} {...{ dir: 'ltr' }} style={[styles.root, style]} />
);
