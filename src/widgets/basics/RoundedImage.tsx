/*
 * Draws a picture cut to a circle and hands on a fallback for it.
 */
import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import { type PictureSource, Responsive, TrivonaImage, type TrivonaImageProps } from '../../ui';
import { IMAGES } from '../../ui/assets';

const { rw } = Responsive;

/**
 * The radius is half the width. A caller who enlarges the picture through imageStyle has to raise
 * the radius as well: twice the size with the same radius gives a square with rounded corners.
 */
const styles = StyleSheet.create({
  picture: { width: rw(100), height: rw(100), borderRadius: rw(50), alignSelf: 'center' },
});

export interface RoundedImageProps {
  source?: PictureSource;
  /** Shown while the picture loads and when there is none. By default a person. */
  defaultSource?: PictureSource;
  imageStyle?: StyleProp<ImageStyle>;
  resizeMode?: TrivonaImageProps['resizeMode'];
}

export const RoundedImage = ({
  source,
  defaultSource = IMAGES.defaultProfile as number,
  imageStyle,
  resizeMode = 'contain',
}: RoundedImageProps) => (
  <TrivonaImage
    source={source}
    defaultSource={defaultSource}
    resizeMode={resizeMode}
    style={[styles.picture, imageStyle] as TrivonaImageProps['style']}
  />
);
