import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import {
  CloseButton,
  type PictureSource,
  Responsive,
  TrivonaImage,
  TrivonaPressable,
  TrivonaView,
} from '../../../ui';

const { rh, rw } = Responsive;

const { scwidth } = Responsive;
const HEIGHT = rh(185);
/** Of all banner pictures. */
const SHAPE = 398 / 185;
const WHOLE = Math.min(scwidth, HEIGHT * SHAPE);
const COVERING = Math.max(scwidth, HEIGHT * SHAPE);

const styles = StyleSheet.create({
  banner: { height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
  whole: { width: WHOLE, height: WHOLE / SHAPE },
  full: { width: '100%', height: HEIGHT, overflow: 'hidden' },
  // What doesn't fit is cut off at the foot, where nobody's head is.
  covering: { alignSelf: 'center', width: COVERING, height: COVERING / SHAPE },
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
  const image = (
    <TrivonaImage
      source={picture}
      accessibilityLabel={onPress ? undefined : label}
      style={isFull ? styles.covering : styles.fill}
    />
  );
  return (
    <TrivonaView style={styles.banner}>
      <TrivonaView style={isFull ? styles.full : styles.whole}>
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
