import { join } from 'node:path';
import { type Font, openSync } from 'fontkit';

const FONTS = join(__dirname, '../../node_modules/@expo-google-fonts/cairo');
const weights = {
  400: '400Regular',
  600: '600SemiBold',
  700: '700Bold',
  800: '800ExtraBold',
  900: '900Black',
};
export type Weight = keyof typeof weights;
const opened = new Map<Weight, Font>();

function font(weight: Weight): Font {
  const name = weights[weight];
  const found = opened.get(weight) ?? (openSync(join(FONTS, name, `Cairo_${name}.ttf`)) as Font);
  opened.set(weight, found);
  return found;
}

export interface Lettering {
  size: number;
  weight?: Weight;
  x?: number;
  /** The base line. */
  y?: number;
  anchor?: 'start' | 'middle' | 'end';
}

/**
 * The outline of a line of text, so that showing it needs no font. Joins Arabic letters. The text must have a single
 * writing direction.
 */
export function lettering(text: string, { size, weight = 700, x = 0, y = 0, anchor = 'start' }: Lettering) {
  const face = font(weight);
  const run = face.layout(text);
  const scale = size / face.unitsPerEm;
  const width = run.advanceWidth * scale;
  let pen = x - (anchor === 'middle' ? width / 2 : anchor === 'end' ? width : 0);
  let d = '';
  run.glyphs.forEach((glyph, i) => {
    const { xAdvance, xOffset, yOffset } = run.positions[i];
    d += glyph.path
      .scale(scale, -scale)
      .translate(pen + xOffset * scale, y - yOffset * scale)
      .toSVG();
    pen += xAdvance * scale;
  });
  return { d: d.replace(/-?\d+\.\d+/g, (number) => String(Number(Number(number).toFixed(2)))), width };
}
