import { memo, type ReactNode } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, TouchableOpacity } from 'react-native';
import { IMAGES } from '../assets/IMAGES';
import { TrivonaImage, type TrivonaImageProps } from '../wrappers/TrivonaImage';
import { FastImageBackground } from './FastImageBackground';
import type { AnyPicture } from './pictureSource';
import { useCachedPicture } from './useCachedPicture';

const styles = StyleSheet.create({ frame: { flex: 1 }, touch: { flex: 1 } });

export interface ImageWithCachingProps extends Omit<TrivonaImageProps, 'source' | 'style'> {
  source?: AnyPicture;
  /** Draws the children over the picture, in a frame that fills the parent. */
  background?: boolean;
  /** Uses the address directly, without downloading the picture first. */
  withoutCaching?: boolean;
  /** Shows nothing, instead of the default picture, while the picture loads. */
  withoutDefault?: boolean;
  imgStyle?: StyleProp<ImageStyle>;
  style?: StyleProp<ImageStyle>;
  /** Called for a press on the children of a `background`. */
  onPress?: () => void;
  children?: ReactNode;
}

/** Shows any picture. A remote one is downloaded once and stored on the phone. */
export const ImageWithCaching = memo((props: ImageWithCachingProps) => {
  const {
    source,
    background = false,
    withoutCaching = false,
    withoutDefault = false,
    imgStyle,
    style,
    onPress,
    children,
    ...others
  } = props;
  const standIn = background ? IMAGES.defaultNutrImage : IMAGES.defaultProfile;
  const { picture, turn } = useCachedPicture(source, { standIn, withoutCaching, withoutDefault });
  if (picture === undefined) return null;

  const drawn = {
    ...(!withoutDefault && { defaultSource: standIn as TrivonaImageProps['defaultSource'] }),
    ...others,
    source: picture,
  };
  if (!background)
    return <TrivonaImage key={turn} {...drawn} style={(style ?? imgStyle) as TrivonaImageProps['style']} />;
  return (
    <FastImageBackground {...drawn} turn={turn} style={styles.frame} imageStyle={imgStyle}>
      {onPress ? (
        <TouchableOpacity accessibilityRole="button" style={styles.touch} onPress={onPress}>
          {children}
        </TouchableOpacity>
      ) : (
        children
      )}
    </FastImageBackground>
  );
});
