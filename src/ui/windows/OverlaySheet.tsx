import { type ReactNode, useLayoutEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { translate } from '../../i18n';
import { windowSize } from '../../platform/window';
import { rw } from '../Responsive';
import { TrivonaPressable } from '../wrappers/plain';
import { useNativeDriver } from './animations';
import { useBackKey } from './useBackKey';
import { useSecondTap } from './useSecondTap';

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, zIndex: 9999, justifyContent: 'flex-end' },
  backdrop: { position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, .2)' },
  panel: {
    flexShrink: 1,
    width: '100%',
    overflow: 'hidden',
    borderTopStartRadius: rw(15),
    borderTopEndRadius: rw(15),
    backgroundColor: '#fff',
  },
});

interface OverlaySheetProps {
  isShown: boolean;
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A bottom sheet over its parent, not over the whole screen. It slides up, but closes without an animation. */
export function OverlaySheet({ isShown, onClose, style, children }: OverlaySheetProps) {
  const [below] = useState(() => windowSize().height + 50);
  const [offset] = useState(() => new Animated.Value(below));
  const isSecondTap = useSecondTap(isShown);
  // Otherwise the back key would close the page, and with it everything that was chosen there.
  useBackKey(() => {
    if (isShown) onClose?.();
    return isShown;
  });
  useLayoutEffect(() => {
    if (!isShown) return undefined;
    const run = Animated.timing(offset, {
      toValue: 0,
      duration: 300,
      easing: Easing.linear,
      useNativeDriver,
    });
    run.start();
    return () => {
      run.stop();
      offset.setValue(below);
    };
  }, [isShown, below, offset]);
  if (!isShown) return null;
  return (
    <View style={styles.layer}>
      <TrivonaPressable
        accessibilityRole="button"
        accessibilityLabel={translate('screen.close')}
        style={styles.backdrop}
        onPress={() => isSecondTap() || onClose?.()}
      />
      <Animated.View style={[styles.panel, { transform: [{ translateY: offset }] }, style]}>
        {children}
      </Animated.View>
    </View>
  );
}
