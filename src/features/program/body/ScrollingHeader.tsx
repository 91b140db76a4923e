/*
 * Draws the picture at the top of the program page under two colour gradients. The caller owns the
 * scroll offset and writes it, and opacity, position and size are derived from it here, so
 * scrolling needs no state in this component.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Animated, StyleSheet } from 'react-native';
import type { ContentPath } from '../../../api/records';
import { Dict } from '../../../i18n';
import { AppColors, ImageWithCaching, Responsive } from '../../../ui';

const { rh } = Responsive;

/**
 * Stretches a layer over the whole header. The picture and the glow add their own opacity to it.
 */
const fill = { position: 'absolute', top: 0, bottom: 0, start: 0, end: 0 } as const;

const styles = StyleSheet.create({
  header: { height: rh(285) },
  picture: { ...fill, opacity: 0.8 },
  glow: { ...fill, opacity: 0.5 },
  fill,
});

const GLOW = [AppColors.pumpkinOrange, AppColors.lipstick25] as const;
/**
 * Ends in the background colour of the program screen, so the header's lower edge blends into the
 * page.
 */
const SHADE = ['transparent', AppColors.purplishBrown] as const;

interface ScrollingHeaderProps {
  picture?: ContentPath;
  /** How far the page is scrolled. */
  offset: Animated.Value;
}

/** Fades out while the page scrolls up. Stays in place, slightly enlarged, while the page is pulled down. */
export function ScrollingHeader({ picture, offset }: ScrollingHeaderProps) {
  // Half visible at an offset of 150 and gone from 300 on. Clamping keeps it fully visible while
  // the page is pulled down.
  const opacity = offset.interpolate({ inputRange: [0, 300], outputRange: [1, 0], extrapolate: 'clamp' });
  // Pulling down by 50 gives an offset of -50, and moving the header by -50 cancels that. Above 0
  // the clamp leaves it to scroll away with the content.
  const translateY = offset.interpolate({
    inputRange: [-100, 0],
    outputRange: [-100, 0],
    extrapolateLeft: 'extend',
    extrapolateRight: 'clamp',
  });
  // An offset of -50 gives 1.05, and -200 gives 1.2 because the line is extended.
  const scale = offset.interpolate({
    inputRange: [-100, 0],
    outputRange: [1.1, 1],
    extrapolateLeft: 'extend',
    extrapolateRight: 'clamp',
  });
  return (
    <Animated.View style={[styles.header, { opacity, transform: [{ translateY }, { scale }] }]}>
      {picture && (
        <ImageWithCaching
          withoutDefault
          resizeMode="cover"
          source={Dict.Image(picture)}
          style={styles.picture}
        />
      )}
      <LinearGradient colors={GLOW} style={styles.glow} />
      <LinearGradient colors={SHADE} style={styles.fill} />
    </Animated.View>
  );
}
