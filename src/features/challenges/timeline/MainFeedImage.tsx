/*
 * Draws the picture of a post in a frame that can be pressed. The order of the layers matters: the
 * icon is positioned absolutely and comes first, then the picture fills the same frame. Without
 * `onImagePress` the frame is disabled and announced as an image, not as a button.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { translate } from '../../../i18n';
import {
  AppColors,
  type PictureSource,
  Responsive,
  TrivonaImage,
  TrivonaPressable,
  TrivonaView,
} from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';

const SIGN = Responsive.rw(40);

const styles = StyleSheet.create({
  // A fixed size, so that nothing moves when the picture has loaded.
  frame: { width: '100%', height: Responsive.rh(410), backgroundColor: AppColors.Shadow },
  picture: { width: '100%', height: '100%' },
  sign: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});

/**
 * Used by `FeedVideo` too, so that a video takes the same space as a picture.
 */
export const mediaFrame = styles.frame;

interface MainFeedImageProps {
  containerStyle?: StyleProp<ViewStyle>;
  image: PictureSource;
  onImagePress?: () => void;
}

/**
 * `memo` compares `image` by reference, so callers need to keep the source object, as `Media`
 * does.
 */
export const MainFeedImage = memo(({ containerStyle, image, onImagePress }: MainFeedImageProps) => (
  <TrivonaPressable
    accessibilityRole={onImagePress ? 'button' : 'image'}
    accessibilityLabel={translate('feed.picture')}
    disabled={!onImagePress}
    style={[styles.frame, containerStyle]}
    onPress={onImagePress}
  >
    {/* Covered by the picture once that has loaded. */}
    <TrivonaView style={styles.sign}>
      <SVG.IMAGE_FILE width={SIGN} height={SIGN} fill={AppColors.gray} />
    </TrivonaView>
    <TrivonaImage source={image} resizeMode="contain" style={styles.picture} />
  </TrivonaPressable>
));
