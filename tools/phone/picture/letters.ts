// Draws texts, also those in fields.
import sharp from 'sharp';
import { type Face, faceOf, measuresOf, USUAL_SIZE } from '../fonts';
import type { Box, Platform, Props, View } from '../types';
import { baseOf, type Line, linesOf, type Side, SLACK, sideOf } from '../words';
import { BLACK, colour, element, GREY, written } from './svg';

const ARABIC_LETTER = /[\u0590-\u08ff\u200f]/;
/** A letter, or a mark that sets the direction. */
const LETTER = /[\p{L}\u200e\u200f]/u;

const known = new Map<string, Promise<unknown>>();

/** Rendering a text with the font file registers the font, also for SVGs. */
const introduce = ({ file, family }: Face) => {
  const text = { text: 'a', font: family, fontfile: file };
  const done = known.get(file) ?? sharp({ text }).png().toBuffer();
  known.set(file, done);
  return done;
};

export async function introduceFonts(views: View[]): Promise<void> {
  const names = new Set<string | undefined>([undefined]);
  const collect = ({ props, children }: View) => {
    names.add(props.fontFamily);
    children.forEach(collect);
  };
  views.forEach(collect);
  await Promise.all([...names].map((name) => introduce(faceOf(name))));
}

/**
 * Whether a line is written from right to left, which depends on its first letter. Without any letter, as in "20+" with
 * Latin or Arabic digits, it is written from left to right, unlike in browsers. `wanted` is the direction from the
 * style, which only iPhones respect.
 */
function goesLeft(text: string, wanted?: string) {
  if (wanted === 'rtl' || wanted === 'ltr') return wanted === 'rtl';
  return ARABIC_LETTER.test(text.match(LETTER)?.[0] ?? '');
}

/** Position, anchor and direction of a text at one side of its box. */
function tie(side: Side, { inner: [left, , right], width }: Box, isArabic: boolean) {
  const x = { left, center: left + (width - left - right) / 2, right: width - right }[side];
  const anchor = side === 'center' ? 'middle' : (side === 'right') === isArabic ? 'start' : 'end';
  return { x, 'text-anchor': anchor, direction: isArabic ? 'rtl' : 'ltr' };
}

function fontOf({ fontFamily, fontSize = USUAL_SIZE }: Pick<Props, 'fontFamily' | 'fontSize'>) {
  const { family, weight } = faceOf(fontFamily);
  return { 'font-family': family, 'font-weight': weight, 'font-size': fontSize };
}

function spans({ parts }: Line, end: string) {
  return parts.map(({ run, text }, place) => {
    const look = {
      ...fontOf(run),
      fill: colour(run.color ?? BLACK),
      'letter-spacing': run.letterSpacing || undefined,
      'text-decoration': run.textDecorationLine === 'underline' ? 'underline' : undefined,
    };
    return element('tspan', look, written(place === parts.length - 1 ? text.trimEnd() + end : text));
  });
}

export function letters(view: View, box: Box, isRTL: boolean, platform: Platform): string {
  const { props } = view;
  const [left, top, right] = box.inner;
  const { lines, isCut } = linesOf(view, box.width - left - right + SLACK);
  const wanted = platform === 'ios' ? (props.writingDirection ?? props.baseWritingDirection) : undefined;
  let y = top;
  return lines
    .map((line, index) => {
      const isArabic = goesLeft(line.parts.map(({ text }) => text).join(''), wanted);
      const base = y + baseOf(line);
      y += line.height;
      const place = { ...tie(sideOf(props, isRTL), box, isArabic), y: base, 'xml:space': 'preserve' };
      return element('text', place, ...spans(line, isCut && index === lines.length - 1 ? '…' : ''));
    })
    .join('');
}

/** In fields, "left" and "right" aren't swapped for right to left. */
export function fieldText({ props }: View, box: Box, typed: string): string {
  const text = typed || props.placeholder || '';
  const isArabic = goesLeft(text);
  const side = (['left', 'right', 'center'] as const).find((one) => one === props.textAlign);
  const { ascent, height } = measuresOf(props);
  const look = {
    ...tie(side ?? (isArabic ? 'right' : 'left'), box, isArabic),
    ...fontOf(props),
    y: props.multiline ? box.inner[1] + ascent : (box.height - height) / 2 + ascent,
    fill: typed ? colour(props.color ?? BLACK) : colour(props.placeholderTextColor ?? GREY),
  };
  return element('text', look, written(props.secureTextEntry && typed ? '•'.repeat(text.length) : text));
}
