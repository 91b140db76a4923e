import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useWindowSize } from '../../../platform/window';
import {
  CloseButton,
  type PictureSource,
  Responsive,
  TrivonaImage,
  TrivonaPressable,
  TrivonaView,
} from '../../../ui';

const { rh, rw } = Responsive;
/** Of all banner pictures. */
const SHAPE = 398 / 185;
/** The words stand in this part of a picture, from its top. */
const WORDS = 0.75;

/** A phone on its side leaves little height, but the words stay. */
function sizesIn(width: number) {
  const height = Math.max(rh(185), (WORDS * width) / SHAPE);
  const whole = Math.min(width, height * SHAPE);
  const covering = Math.max(width, height * SHAPE);
  return {
    banner: { height },
    whole: { width: whole, height: whole / SHAPE },
    covering: { width: covering, height: covering / SHAPE },
  };
}

const styles = StyleSheet.create({
  banner: { alignItems: 'center', justifyContent: 'center' },
  full: { width: '100%', height: '100%', overflow: 'hidden' },
  // What doesn't fit is cut off at the foot, where nobody's head is.
  covering: { alignSelf: 'center' },
  fill: { position: 'absolute', inset: 0, width: '100%', height: '100%' },
  pressed: { opacity: 0.9 },
  close: {
    position: 'absolute',
    top: rh(12),
    end: rw(12),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#c5c5c5',
  },
});

interface ClosableBannerProps {
  picture: PictureSource;
  /** From edge to edge; or else the whole picture, as large as fits. */
  isFull?: boolean;
  /** What the picture says. */
  label?: string;
  onPress?: () => void;
  /** Without it there is no cross. */
  onClose?: () => void;
  /** Of the circle with the cross. */
  closeSize: number;
  closeColor: string;
  /** Lies over the picture. */
  children?: ReactNode;
}

/** A picture as wide as the screen, which the user may close for good. */
export function ClosableBanner(props: ClosableBannerProps) {
  const { picture, isFull, label, onPress, onClose, closeColor, children } = props;
  const size = rw(props.closeSize);
  const sizes = sizesIn(useWindowSize().width);
  const image = (
    <TrivonaImage
      source={picture}
      accessibilityLabel={onPress ? undefined : label}
      style={isFull ? [styles.covering, sizes.covering] : styles.fill}
    />
  );
  return (
    <TrivonaView style={[styles.banner, sizes.banner]}>
      <TrivonaView style={isFull ? styles.full : sizes.whole}>
        {onPress ? (
          <TrivonaPressable
            // Where a button lies on the picture, that one is what can be pressed.
            accessible={!children}
            focusable={!children}
            accessibilityRole={children ? undefined : 'button'}
            accessibilityLabel={label}
            style={({ pressed }) => [styles.fill, pressed && styles.pressed]}
            onPress={onPress}
          >
            {image}
          </TrivonaPressable>
        ) : (
          image
        )}
        {children}
        {onClose && (
          <CloseButton
            size={size * 0.56}
            color={closeColor}
            hitSlop={15}
            style={[styles.close, { width: size, height: size, borderRadius: size / 2 }]}
            onPress={onClose}
          />
        )}
      </TrivonaView>
    </TrivonaView>
  );
}
