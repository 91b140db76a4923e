/*
 * Draws a picture with expo-image, translating the resize mode and the cache choice into that
 * library's terms. Without children the image stands alone and takes the caller's ref and style;
 * with children, a clipping box takes both and the image fills it.
 */
import { Image, type ImageProps, type ImageSource } from 'expo-image';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';

export type PictureSource = number | { uri?: string; cache?: 'web' };

export interface TrivonaImageProps
  extends Pick<
    ImageProps,
    'style' | 'tintColor' | 'blurRadius' | 'onLoadEnd' | 'accessibilityLabel' | 'testID'
  > {
  ref?: Ref<View>;
  source?: PictureSource;
  resizeMode?: 'contain' | 'cover' | 'stretch';
  /** Shown while a remote picture loads. */
  defaultSource?: PictureSource;
  /** Drawn over the picture. */
  children?: ReactNode;
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
/**
 * Only `stretch` has another name in expo-image: `fill`.
 */
const FIT = { contain: 'contain', cover: 'cover', stretch: 'fill' } as const;

/** Remote pictures are cached on the device. With `cache` "web" they may change, so they are only cached in memory. */
export function TrivonaImage({
  source,
  resizeMode = 'cover',
  defaultSource,
  children,
  ref,
  ...others
}: TrivonaImageProps) {
  const fit = FIT[resizeMode];
  // A built-in picture is a number and a missing source is undefined, so neither has a `cache` to
  // read; both get the disk policy.
  const keepsShortly = typeof source === 'object' && source.cache === 'web';
  const picture = (
    <Image
      {...others}
      ref={children ? undefined : (ref as Ref<Image>)}
      source={source as ImageSource}
      placeholder={defaultSource as ImageSource}
      contentFit={fit}
      placeholderContentFit={fit}
      cachePolicy={keepsShortly ? 'memory' : 'disk'}
      style={children ? StyleSheet.absoluteFill : others.style}
    />
  );
  // A falsy child, such as `false` from a condition, counts as none, just as in the choice of ref
  // and style above.
  if (!children) return picture;
  return (
    <View ref={ref} style={[styles.box, others.style]}>
      {picture}
      {children}
    </View>
  );
}
