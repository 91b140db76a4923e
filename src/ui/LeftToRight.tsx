import { StyleSheet, View, type ViewProps } from 'react-native';

const styles = StyleSheet.create({ root: { direction: 'ltr' } });

/** For what really lies left or right in every language: inside, start is left. The browser goes by `dir`. */
export const LeftToRight = ({ style, ...others }: ViewProps) => (
  <View {...others} {...{ dir: 'ltr' }} style={[styles.root, style]} />
);
