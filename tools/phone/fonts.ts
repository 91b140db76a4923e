// The app's own fonts, and how large texts are in them.
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { type Font, openSync } from 'fontkit';
import { ROOT } from './project';

export interface Face {
  font: Font;
  file: string;
  family: string;
  weight: number;
}

const opened = new Map<string, Face>();
const widths = new Map<string, number>();
const reaches = new Map<string, { minY: number; maxY: number }>();

function open(family: string, weight: string): Face {
  const folder = join(ROOT, 'node_modules/@expo-google-fonts', family.toLowerCase());
  // The folder "600SemiBold" has the file "Cairo_600SemiBold.ttf".
  const face = readdirSync(folder).find((entry) => /^\d/.test(entry) && entry.replace(/^\d+/, '') === weight);
  if (!face) throw new Error(`There is no font ${family}-${weight}`);
  const file = join(folder, face, `${family}_${face}.ttf`);
  return { font: openSync(file) as Font, file, family, weight: Number.parseInt(face, 10) };
}

/** Names such as "Cairo-SemiBold" have a file of their own. Every other font is drawn as Cairo-Regular. */
export function faceOf(name = ''): Face {
  const key = /^Cairo-\w+$/.test(name) ? name : 'Cairo-Regular';
  const [family, weight] = key.split('-');
  const face = opened.get(key) ?? open(family, weight);
  opened.set(key, face);
  return face;
}

export interface FontStyle {
  fontFamily?: string;
  fontSize?: number;
  lineHeight?: number;
  letterSpacing?: number;
}

export const USUAL_SIZE = 14;

export function widthOf(text: string, { fontFamily, fontSize = USUAL_SIZE, letterSpacing = 0 }: FontStyle) {
  const { font, file } = faceOf(fontFamily);
  const key = `${file} ${text}`;
  const width = widths.get(key) ?? font.layout(text).advanceWidth / font.unitsPerEm;
  widths.set(key, width);
  return width * fontSize + letterSpacing * text.length;
}

/** How far the letters themselves reach above and below their base line. */
export function reachOf(text: string, { fontFamily, fontSize = USUAL_SIZE }: FontStyle) {
  const { font, file } = faceOf(fontFamily);
  const key = `${file} ${text}`;
  const { minY, maxY } = reaches.get(key) ?? font.layout(text).bbox;
  reaches.set(key, { minY, maxY });
  const scale = fontSize / font.unitsPerEm;
  return { above: maxY * scale, below: -minY * scale };
}

export function measuresOf({ fontFamily, fontSize = USUAL_SIZE, lineHeight }: FontStyle) {
  const { font } = faceOf(fontFamily);
  const ascent = (font.hhea.ascent / font.unitsPerEm) * fontSize;
  const descent = (-font.hhea.descent / font.unitsPerEm) * fontSize;
  return { ascent, descent, height: lineHeight ?? ascent + descent };
}
