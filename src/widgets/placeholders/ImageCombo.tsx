/*
 * Shows a waiting frame until `useLoadedPicture` returns a result, then the picture with either a
 * calorie badge or the caller's children on it. Both states share the same frame style, so the
 * minimum height and the rounded corners hold from the start.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { counted } from '../../i18n';
import { Responsive, TrivonaText, TrivonaView } from '../../ui';
import { IMAGES } from '../../ui/assets';
import { FastImageBackground, letters } from '../../ui/components';
import { Sweep } from './Sweep';
import { addressOf, useLoadedPicture } from './useLoadedPicture';

const { rh, rw } = Responsive;

/**
 * Shared by the logo and the sweep over it, so that the two cover the same space.
 */
const LOGO = { width: rw(60), height: rh(18) };

const styles = StyleSheet.create({
  frame: { minHeight: rh(115), borderRadius: rw(5), overflow: 'hidden', backgroundColor: '#f5f5f5' },
  waiting: { alignItems: 'center', justifyContent: 'center' },
  rounded: { borderRadius: rw(5) },
  badge: {
    alignSelf: 'flex-start',
    minWidth: rw(45),
    margin: rw(8),
    paddingHorizontal: rw(10),
    paddingVertical: rh(2),
    borderRadius: rw(25),
    backgroundColor: '#ff6d38',
  },
  sum: { ...letters('Bold', 12, 'white'), textAlign: 'center' },
});

interface ImageComboProps {
  /** The picture's address. By default a built-in picture of a meal. */
  src?: string | null;
  /** Calories for the badge; none or 0 shows no badge. */
  sum?: number;
  /**
   * Comes after the frame's own style in both states, so it can override the height or the
   * background.
   */
  style?: StyleProp<ViewStyle>;
  /** Drawn over the picture where there is no badge. */
  children?: ReactNode;
}

/** The picture of a dish, with its calories on it. */
export function ImageCombo({ src, sum, style, children }: ImageComboProps) {
  // A falsy result means that the picture isn't ready. In that state neither the badge nor the
  // children are drawn.
  const loaded = useLoadedPicture(addressOf(src));
  if (!loaded) {
    return (
      <TrivonaView style={[styles.frame, styles.waiting, style]}>
        <FastImageBackground source={IMAGES.placeHolderImage} style={LOGO}>
          <Sweep width={rw(15)} height={LOGO.height} start={-15} end={60} style={LOGO} />
        </FastImageBackground>
      </TrivonaView>
    );
  }
  // A result without a `uri` leads to the built-in meal picture, so a finished load is told apart
  // from a missing address. The styles are flattened into one object here.
  return (
    <FastImageBackground
      source={loaded.uri ? { uri: loaded.uri } : IMAGES.defaultNutr}
      resizeMode="cover"
      style={StyleSheet.flatten([styles.frame, style])}
      imageStyle={styles.rounded}
    >
      {sum ? (
        <TrivonaView style={styles.badge}>
          <TrivonaText style={styles.sum}>{counted(sum, 'calorie')}</TrivonaText>
        </TrivonaView>
      ) : (
        children
      )}
    </FastImageBackground>
  );
}
