import { type ReactNode, useLayoutEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { translate } from '../../i18n';
import { windowSize } from '../../platform/window';
import { rw } from '../Responsive';
import { TrivonaPressable } from '../wrappers/plain';
import { useNativeDriver } from './animations';
import { Covered } from './Covered';
import { useBackKey } from './useBackKey';
import { useEntered } from './useEntered';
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

const SLIDE_MS = 300;

interface SheetProps {
  /** The title, which screen readers say when the sheet has opened. */
  label?: string;
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

function Sheet({ label, onClose, style, children }: SheetProps) {
  const [offset] = useState(() => new Animated.Value(windowSize().height + 50));
  const isSecondTap = useSecondTap();
  // Otherwise the back key would close the page, and with it everything that was chosen there.
  useBackKey(() => {
    onClose?.();
    return true;
  });
  useLayoutEffect(() => {
    const run = Animated.timing(offset, {
      toValue: 0,
      duration: SLIDE_MS,
      easing: Easing.linear,
      useNativeDriver,
    });
    run.start();
    return () => run.stop();
  }, [offset]);
  const { ref, collapsable } = useEntered({ isOpen: true, duration: SLIDE_MS, label }, false);
  return (
    <Covered isCovered={false} takesFocus style={styles.layer}>
      <TrivonaPressable
        accessibilityRole="button"
        accessibilityLabel={translate('screen.close')}
        // Otherwise VoiceOver touches the middle of the backdrop, where the panel lies over it.
        onAccessibilityTap={onClose}
        style={styles.backdrop}
        onPress={() => isSecondTap() || onClose?.()}
      />
      <Animated.View
        ref={ref}
        collapsable={collapsable}
        style={[styles.panel, { transform: [{ translateY: offset }] }, style]}
      >
        {children}
      </Animated.View>
    </Covered>
  );
}

/**
 * A bottom sheet over its parent, not over the whole screen. It slides up, but closes without an animation. Its siblings
 * have to be in a `Covered` meanwhile, to keep keyboards and screen readers from them.
 */
export const OverlaySheet = ({ isShown, ...sheet }: SheetProps & { isShown: boolean }) =>
  isShown && <Sheet {...sheet} />;
