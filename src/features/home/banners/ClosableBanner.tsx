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
/** Width to height of all banner pictures. */
const SHAPE = 398 / 185;
/** The upper part of a picture, which contains its text. */
const WORDS = 0.75;

/** In landscape there is little height, but the text has to stay visible. */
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
  // A picture that is too high is cut off at the bottom, so that heads stay visible.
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
  /** Fills the width, even if the picture is cut off. Otherwise the whole picture is shown, as large as it fits. */
  isFull?: boolean;
  /** The text in the picture, for screen readers. */
  label?: string;
  onPress?: () => void;
  /** Without this there is no close button. */
  onClose?: () => void;
  /** The diameter of the close button. */
  closeSize: number;
  closeColor: string;
  /** Drawn over the picture. */
  children?: ReactNode;
}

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
            // If there is a button on the picture, screen readers and keyboards use that instead.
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
