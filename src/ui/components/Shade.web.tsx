import { View, type ViewStyle } from 'react-native';
import type { ShadeProps } from './Shade';

/**
 * Plain CSS: `LinearGradient` measures itself for its angle, which takes a browser longer than drawing the rest of a
 * page.
 */
export const Shade = ({ colors, style }: ShadeProps) => (
  <View
    style={[
      style,
      { pointerEvents: 'none', backgroundImage: `linear-gradient(${colors.join(', ')})` } as ViewStyle,
    ]}
  />
);
