import { StyleSheet, View, type ViewProps } from 'react-native';
import { device } from '../platform/device';

// A browser goes by `dir`, and its style sheets refuse the other.
const styles = StyleSheet.create({ root: device.isBrowser ? {} : { direction: 'ltr' } });

/** For what really lies left or right in every language: inside, start is left. */
export const LeftToRight = ({ style, ...others }: ViewProps) => (
  <View {...others} {...{ dir: 'ltr' }} style={[styles.root, style]} />
);
