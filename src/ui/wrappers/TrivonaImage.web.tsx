import { Image, type ImageProps, StyleSheet, View, type ViewProps } from 'react-native';
import type { TrivonaImageProps } from './TrivonaImage';

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });

/** A browser keeps remote pictures itself. */
export function TrivonaImage({ children, ref, style, ...picture }: TrivonaImageProps) {
  const image = picture as ImageProps;
  if (!children) return <Image {...image} ref={ref as never} style={style as ImageProps['style']} />;
  return (
    <View ref={ref} style={[styles.box, style as ViewProps['style']]}>
      <Image {...image} style={StyleSheet.absoluteFill} />
      {children}
    </View>
  );
}
