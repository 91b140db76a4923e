import { memo } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { translate } from '../../i18n';
import { AppColors } from '../AppColors';
import { IMAGES } from '../assets/IMAGES';
import { rh } from '../Responsive';
import { Window } from '../windows/Window';
import { TrivonaView } from '../wrappers/plain';
import { TrivonaImage } from '../wrappers/TrivonaImage';
import { TrivonaText } from '../wrappers/TrivonaText';
import { letters } from './letters';
import { LOADING_PICTURES, useFlippingPicture } from './useFlippingPicture';

const styles = StyleSheet.create({
  window: { alignItems: 'center', justifyContent: 'center' },
  card: {
    width: rh(90),
    height: rh(90),
    borderRadius: rh(8),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppColors.fullwhite,
  },
  picture: { width: rh(50), height: rh(50) },
  inside: { position: 'absolute' },
  away: { opacity: 0 },
  text: {
    ...letters('SemiBold', 15, AppColors.fullwhite),
    textAlign: 'center',
    marginTop: rh(12),
    marginHorizontal: rh(24),
  },
});

interface LoadingProps {
  active?: boolean;
  /** The opacity of the backdrop, from 0 to 1. */
  trans?: number | string;
  textUnderLoader?: string;
}

/**
 * Covers the screen or window that renders it with a spinner, so that the user can't press anything there while
 * `active` is set. Windows above stay usable.
 */
export const Loading = memo(({ active = false, trans, textUnderLoader }: LoadingProps) => {
  const { picture, angle } = useFlippingPicture(active);
  if (!active) return null;
  const rotateY = angle.interpolate({ inputRange: [0, 90], outputRange: ['0deg', '90deg'] });
  return (
    <Window isOverOwner duration={200} backdrop={`rgba(0, 0, 0, ${trans || '.7'})`} style={styles.window}>
      <TrivonaView
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={textUnderLoader || translate('screen.loading')}
        style={styles.card}
      >
        <Animated.View style={[styles.picture, { transform: [{ perspective: 1000 }, { rotateY }] }]}>
          {/* All pictures are rendered from the start, so that none has to load when its turn comes. */}
          {LOADING_PICTURES.map((one) => (
            <TrivonaImage
              key={one}
              source={IMAGES[one] as number}
              resizeMode="contain"
              style={[styles.picture, styles.inside, one !== picture && styles.away]}
            />
          ))}
        </Animated.View>
      </TrivonaView>
      {Boolean(textUnderLoader) && <TrivonaText style={styles.text}>{textUnderLoader}</TrivonaText>}
    </Window>
  );
});
