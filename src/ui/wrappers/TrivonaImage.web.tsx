import { Image, type ImageProps, StyleSheet, View, type ViewProps } from 'react-native';
import type { TrivonaImageProps } from './TrivonaImage';

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  // Without a size, a built-in picture would have that of its file.
  filling: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
});

/** A browser caches remote pictures itself. */
export function TrivonaImage({ children, ref, style, ...picture }: TrivonaImageProps) {
  const image = picture as ImageProps;
  if (!children) return <Image {...image} ref={ref as never} style={style as ImageProps['style']} />;
  return (
    <View ref={ref} style={[styles.box, style as ViewProps['style']]}>
      <Image {...image} style={styles.filling} />
      {children}
    </View>
  );
}
