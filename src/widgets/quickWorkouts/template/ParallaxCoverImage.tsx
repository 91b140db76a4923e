import { Animated, StyleSheet } from 'react-native';
import { AppColors, TrivonaImage, TrivonaLoading, TrivonaView } from '../../../ui';

const BLUR = 20;

const styles = StyleSheet.create({
  cover: { position: 'absolute', top: 0, start: 0, end: 0, overflow: 'hidden', backgroundColor: '#eee' },
  fill: { position: 'absolute', inset: 0, width: '100%', height: '100%' },
  busy: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
});

interface ParallaxCoverImageProps {
  /** How far the content has scrolled up. Negative while it is pulled down. */
  y: Animated.Value;
  source?: string;
  height: number;
  /** While false, the picture is blurred and a loading indicator is shown. */
  didLoadImage?: boolean;
}

/**
 * A cover that scrolls with the content. When the content is pulled down, the cover stays at the top and grows to fill
 * the gap.
 */
export function ParallaxCoverImage({ y, source, height, didLoadImage }: ParallaxCoverImageProps) {
  const whenPulled = (outputRange: number[]) =>
    y.interpolate({ inputRange: [-height, 0], outputRange, extrapolateRight: 'clamp' });
  const stretch = [{ translateY: whenPulled([-height / 2, 0]) }, { scale: whenPulled([2, 1]) }];
  return (
    <Animated.View style={[styles.cover, { height, transform: stretch }]}>
      {Boolean(source) && (
        <TrivonaImage
          source={{ uri: source }}
          blurRadius={didLoadImage ? undefined : BLUR}
          style={styles.fill}
        />
      )}
      {!didLoadImage && (
        <TrivonaView style={styles.busy}>
          <TrivonaLoading size="large" color={AppColors.pumpkinOrange} />
        </TrivonaView>
      )}
    </Animated.View>
  );
}
