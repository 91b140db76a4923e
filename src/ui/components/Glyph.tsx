import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { SVG } from '../assets/SVG';

const GLYPHS = {
  check: SVG.CheckMark,
  'chevron-down': SVG.ArrowDown,
  'chevron-left': SVG.ChevronLeftSVG,
  'chevron-right': SVG.ChevronRightSVG,
  'chevron-up': SVG.ArrowUp,
} as const;

export type GlyphName = keyof typeof GLYPHS;

interface GlyphProps {
  name: GlyphName;
  /** `fontSize` and `color` are the icon's size and colour. */
  style?: StyleProp<TextStyle>;
}

/** An icon that is styled like the text beside it. */
export function Glyph({ name, style }: GlyphProps) {
  const { fontSize = 24, color, ...box } = StyleSheet.flatten(style) ?? {};
  const Icon = GLYPHS[name];
  return <Icon width={fontSize} height={fontSize} fill={color as string} style={box as ViewStyle} />;
}
