import { StyleSheet, View, type ViewProps } from 'react-native';

const styles = StyleSheet.create({ root: { flex: 1 } });

/** The space that the app fills: on a phone all there is. */
export const Frame = ({ style, ...others }: ViewProps) => <View {...others} style={[styles.root, style]} />;
