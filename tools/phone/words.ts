// Breaks texts into lines as a phone does.
import { type FontStyle, measuresOf, widthOf } from './fonts';
import type { Props, View } from './types';

interface Style extends FontStyle {
  color?: number;
  textDecorationLine?: string;
}

/** A piece of a text that has one style. */
export interface Run extends Style {
  text: string;
}

export interface Line {
  parts: { run: Run; text: string }[];
  width: number;
  height: number;
}

/** In points. Layout and drawing round differently, and a text that just fits must not get another line. */
export const SLACK = 0.6;

const isWithin = ({ name }: View) => name === 'RCTVirtualText';

function styleOf({ props }: View, inherited: Style): Style {
  const { fontFamily, fontSize, lineHeight, letterSpacing, color, textDecorationLine } = props;
  const own = { fontFamily, fontSize, lineHeight, letterSpacing, color, textDecorationLine };
  return { ...inherited, ...Object.fromEntries(Object.entries(own).filter(([, value]) => value != null)) };
}

/** The pieces of a text, including those of the texts within it. */
export function runsOf(view: View, inherited: Style = {}): Run[] {
  const style = styleOf(view, inherited);
  return view.children.flatMap((child) => {
    if (child.name === 'RCTRawText') return [{ ...style, text: child.props.text ?? '' }];
    return isWithin(child) ? runsOf(child, style) : [];
  });
}

/** The texts within a text, which can be touched separately. */
export const linksOf = (view: View): View[] =>
  view.children.filter(isWithin).flatMap((child) => [child, ...linksOf(child)]);

export const textOf = (view: View) =>
  runsOf(view)
    .map(({ text }) => text)
    .join('');

export type Side = 'left' | 'center' | 'right';

/** React Native swaps "left" and "right" in right-to-left layouts. */
export function sideOf({ textAlign }: Props, isRTL: boolean): Side {
  if (textAlign === 'center') return 'center';
  return (textAlign === 'right') === isRTL ? 'left' : 'right';
}

/** Distance of a line's baseline from the upper edge of the line. */
export function baseOf({ parts, height }: Line): number {
  const measures = parts.map(({ run }) => measuresOf(run));
  const { ascent, descent } = measures.sort((a, b) => b.ascent - a.ascent)[0] ?? measuresOf({});
  return (height - ascent - descent) / 2 + ascent;
}

/** Breaks a text into lines of at most `most` points. `isCut`: there are more lines than `numberOfLines` allows. */
export function linesOf(view: View, most: number): { lines: Line[]; isCut: boolean } {
  const runs = runsOf(view);
  let line: Line['parts'] = [];
  const all = [line];
  let room = most;
  const begin = () => {
    line = [];
    all.push(line);
    room = most;
  };
  for (const run of runs) {
    for (const [index, paragraph] of run.text.split('\n').entries()) {
      if (index) begin();
      for (const word of paragraph.split(/(?<=\s)/)) {
        if (widthOf(word.trimEnd(), run) > room + 0.01 && line.length) begin();
        const last = line.at(-1);
        if (last?.run === run) last.text += word;
        else line.push({ run, text: word });
        room -= widthOf(word, run);
      }
    }
  }
  const shown = all.slice(0, view.props.numberOfLines || undefined);
  return {
    isCut: shown.length < all.length,
    lines: shown.map((parts) => ({
      parts,
      width: parts.reduce(
        (sum, { run, text }, place) => sum + widthOf(place + 1 < parts.length ? text : text.trimEnd(), run),
        0,
      ),
      height: parts.length
        ? Math.max(...parts.map(({ run }) => measuresOf(run).height))
        : measuresOf(runs[0] ?? {}).height,
    })),
  };
}
