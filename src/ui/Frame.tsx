import { StyleSheet, View, type ViewProps } from 'react-native';

const styles = StyleSheet.create({ root: { flex: 1 } });

/** The area that the app fills: on a phone the whole screen. */
export const Frame = ({ style, ...others }: ViewProps) => <View {...others} style={[styles.root, style]} />;
