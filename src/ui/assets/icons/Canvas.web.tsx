import { StyleSheet, View, type ViewProps } from 'react-native';
import type { CanvasProps } from './Canvas';

const styles = StyleSheet.create({ press: { cursor: 'pointer' } });

/** Plain SVG elements, so that the first screen doesn't have to load `react-native-svg`. */
export function Canvas({ shapes, width, height, viewBox, style, onPress, ...others }: CanvasProps) {
  const size = { width, height } as ViewProps['style'];
  const press = onPress && { onClick: onPress };
  return (
    <View {...(others as ViewProps)} {...press} style={[size, onPress && styles.press, style]}>
      <svg width="100%" height="100%" viewBox={viewBox} aria-hidden>
        {shapes.map((shape) => (
          <path key={shape.d} {...shape} />
        ))}
      </svg>
    </View>
  );
}
