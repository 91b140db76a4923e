import { LinearGradient } from 'expo-linear-gradient';
import type { StyleProp, ViewStyle } from 'react-native';

export interface ShadeProps {
  /** From the top to the bottom. */
  colors: readonly [string, string, ...string[]];
  style?: StyleProp<ViewStyle>;
}

/** Darkens a picture so that text over it is readable. Touches pass through. */
export const Shade = ({ colors, style }: ShadeProps) => (
  <LinearGradient colors={colors} style={[style, { pointerEvents: 'none' }]} />
);
