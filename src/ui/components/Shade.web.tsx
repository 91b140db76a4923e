import { View, type ViewStyle } from 'react-native';
import type { ShadeProps } from './Shade';

/** The shared gradient measures itself for its angle, which costs a page more than all else that it draws. */
export const Shade = ({ colors, style }: ShadeProps) => (
  <View
    style={[
      style,
      { pointerEvents: 'none', backgroundImage: `linear-gradient(${colors.join(', ')})` } as ViewStyle,
    ]}
  />
);
