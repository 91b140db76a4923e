import type { ReactNode, Ref } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, type View, type ViewStyle } from 'react-native';
import { TrivonaView } from '../wrappers/plain';
import { TrivonaImage, type TrivonaImageProps } from '../wrappers/TrivonaImage';

const styles = StyleSheet.create({
  // Without a size, a built-in picture would have that of its file.
  picture: { position: 'absolute', top: 0, start: 0, width: '100%', height: '100%' },
});

interface FastImageBackgroundProps extends Omit<TrivonaImageProps, 'style' | 'ref'> {
  /** Of the frame. */
  style?: StyleProp<ViewStyle>;
  /** Of the picture. */
  imageStyle?: StyleProp<ImageStyle>;
  imageRef?: Ref<View>;
  /** A new value creates a new picture view; the children stay. */
  turn?: number;
  children?: ReactNode;
}

/** Draws its children over a picture. */
export function FastImageBackground(props: FastImageBackgroundProps) {
  const { style, imageStyle, imageRef, turn, resizeMode = 'contain', children, ...others } = props;
  const { width, height } = (Array.isArray(style) ? {} : style || {}) as ImageStyle;
  const size = { ...(width !== undefined && { width }), ...(height !== undefined && { height }) };
  return (
    <TrivonaView style={style}>
      <TrivonaImage
        key={turn}
        {...others}
        ref={imageRef}
        resizeMode={resizeMode}
        style={[styles.picture, size, imageStyle]}
      />
      {children}
    </TrivonaView>
  );
}
