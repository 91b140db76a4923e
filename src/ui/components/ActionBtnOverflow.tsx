/*
 * Pins an ActionBtn to the bottom of its parent, on a gradient that darkens from transparent to
 * 30% black. `containerStyle` goes to the outer strip, and the other props reach the button
 * unchanged.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { rh, rw } from '../Responsive';
import { TrivonaView } from '../wrappers/plain';
import { ActionBtn, type ActionBtnProps } from './ActionBtn';

const styles = StyleSheet.create({
  strip: { position: 'absolute', bottom: 0, start: 0, end: 0, zIndex: 1000 },
  shade: { paddingHorizontal: rw(16), paddingTop: rh(32) },
});

interface ActionBtnOverflowProps
  extends Pick<ActionBtnProps, 'onPress' | 'text' | 'style' | 'textStyle' | 'linearGradientInfo'> {
  containerStyle?: StyleProp<ViewStyle>;
}

/** A button at the bottom edge of the screen, over a shade that sets it off from what scrolls below. */
export const ActionBtnOverflow = memo(({ containerStyle, ...button }: ActionBtnOverflowProps) => {
  // The inset is added to the padding below the button, so the shade reaches the very edge while
  // the button stays clear of the system's own bar. With an inset of 0, only rh(16) remains.
  const { bottom } = useSafeAreaInsets();
  return (
    <TrivonaView style={[styles.strip, containerStyle]}>
      <LinearGradient
        colors={['rgba(0,0,0,0)', 'rgba(0,0,0,.3)']}
        style={[styles.shade, { paddingBottom: rh(16) + bottom }]}
      >
        <ActionBtn {...button} />
      </LinearGradient>
    </TrivonaView>
  );
});
