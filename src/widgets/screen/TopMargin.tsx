import { StyleSheet } from 'react-native';
import { device } from '../../platform/device';
import { Responsive, TrivonaView } from '../../ui';

const styles = StyleSheet.create({ strip: { height: Responsive.rh(35) } });

/** Keeps the top of a screen without a header clear on iOS. */
export const TopMargin = () => device.platform === 'ios' && <TrivonaView style={styles.strip} />;
