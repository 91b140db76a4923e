/*
 * Draws a picture with its children on top, and puts a darkening layer between them when asked.
 * The layer fills the whole picture through absolute positioning.
 */
import type { ReactNode } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import { Responsive, TrivonaImage, type TrivonaImageProps } from '../../ui';
import { IMAGES } from '../../ui/assets';
import { FastImageBackground } from '../../ui/components';

const styles = StyleSheet.create({
  rounded: { borderRadius: Responsive.rh(8), overflow: 'hidden' },
  overlay: { position: 'absolute', inset: 0 },
});

interface LoadingImageProps {
  /** The picture's address. */
  source?: string;
  /**
   * `roundedCorners` comes later in the style list, so its radius wins over one given here.
   */
  imageStyle?: StyleProp<ImageStyle>;
  resizeMode?: TrivonaImageProps['resizeMode'];
  roundedCorners?: boolean;
  /** Darkens the picture, so that what lies over it can be read. */
  withOverlay?: boolean;
  children?: ReactNode;
}

/** A remote picture that may change without getting a new address. */
export function LoadingImage(props: LoadingImageProps) {
  const { source, imageStyle, resizeMode, roundedCorners, withOverlay, children } = props;
  // Used for the picture and the overlay alike, so their corners match. When it is false or
  // undefined, the style lists ignore it.
  const corners = roundedCorners && styles.rounded;
  // The children go inside the overlay if there is one, so they are drawn above the darkening and
  // not beneath it.
  return (
    <TrivonaImage
      source={{ uri: source, cache: 'web' }}
      resizeMode={resizeMode}
      style={[imageStyle, corners] as TrivonaImageProps['style']}
    >
      {withOverlay ? (
        <FastImageBackground
          source={IMAGES.freeUserExperiment.overlay}
          resizeMode="cover"
          style={[styles.overlay, corners]}
        >
          {children}
        </FastImageBackground>
      ) : (
        children
      )}
    </TrivonaImage>
  );
}
