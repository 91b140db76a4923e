import { counted, type Noun, nounAfter } from '../i18n/counting';
import { getIndianNumber, shownNumber } from '../i18n/digits';
import type { ParsedGran } from '../store/state/gran';

const MAX = 'MAX';

/** By the unit of a dose or of food. Grams have no noun, since they aren't counted. */
const NOUNS = new Map<string | undefined, Noun>([
  ['pill', 'pill'],
  ['pills', 'pill'],
  ['scoops', 'scoop'],
  ['slice', 'slice'],
  ['teaspoon', 'teaspoon'],
  ['tablespoon', 'tablespoon'],
  ['cup', 'cup'],
  ['whole', 'piece'],
]);

/** The number and the noun of an amount. Undefined for measures such as grams, free texts and "as many as possible". */
function countOf({ type, min = 0, sec = 0, rep, amount, key }: ParsedGran): [number, Noun] | undefined {
  if (type === 'period') {
    const seconds = min * 60 + sec;
    if (seconds < 60) return [seconds, 'second'];
    return seconds % 60 ? undefined : [seconds / 60, 'minute'];
  }
  if (rep) return [rep, 'rep'];
  const noun = NOUNS.get(key);
  return noun && typeof amount === 'number' ? [amount, noun] : undefined;
}

/** Times such as "1:30" need no unit. */
const unitOf = ({ type, rep, desc = '' }: ParsedGran): string => (type === 'period' || rep === 0 ? '' : desc);

/** The unit of an amount whose number is shown separately in large type. */
export function granUnit(gran: ParsedGran): string {
  const count = countOf(gran);
  return count ? nounAfter(...count) : unitOf(gran);
}

/** The number of an amount without its unit, for one set. */
export function granFigure({ type, min = 0, sec = 0, text }: ParsedGran): string {
  if (type === 'period')
    return String(getIndianNumber(`${min + Math.floor(sec / 60)}:${String(sec % 60).padStart(2, '0')}`));
  return text && Number.isFinite(Number(text)) ? shownNumber(Number(text)) : String(getIndianNumber(text));
}

/** One set of an amount, with its unit: "٣ عدات", "45 sec", "1:30", "100 g". */
export function amountWords(gran: ParsedGran): string {
  const count = countOf(gran);
  return count ? counted(...count) : [granFigure(gran), unitOf(gran)].filter(Boolean).join(' ');
}

/** The amount of an exercise in a list: "3 x 12", "45 sec". Empty for free text, except "MAX". */
export function granText(gran: ParsedGran): string {
  const { type, set = 1, text } = gran;
  if (type === 'single' && set > 1) return `${shownNumber(set)} x ${granFigure(gran)}`;
  if (type === 'text') return text === MAX ? text : '';
  return amountWords(gran);
}
