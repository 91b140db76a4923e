import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { rh, rw } from '../Responsive';
import { TrivonaView } from '../wrappers/plain';
import { ActionBtn, type ActionBtnProps } from './ActionBtn';

const styles = StyleSheet.create({
  strip: { position: 'absolute', bottom: 0, start: 0, end: 0, zIndex: 1000 },
  shade: { paddingHorizontal: rw(16), paddingTop: rh(32), paddingBottom: rh(16) },
});

interface ActionBtnOverflowProps
  extends Pick<ActionBtnProps, 'onPress' | 'text' | 'style' | 'textStyle' | 'linearGradientInfo'> {
  containerStyle?: StyleProp<ViewStyle>;
}

/** A button at the bottom edge of its parent, over a shade that sets it off from what scrolls below. */
export const ActionBtnOverflow = memo(({ containerStyle, ...button }: ActionBtnOverflowProps) => (
  <TrivonaView style={[styles.strip, containerStyle]}>
    <LinearGradient colors={['rgba(0,0,0,0)', 'rgba(0,0,0,.3)']} style={styles.shade}>
      <ActionBtn {...button} />
    </LinearGradient>
  </TrivonaView>
));
