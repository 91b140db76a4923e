import { isEnglish } from '../store/state/language';
import type texts from './built/eg.json';
import { shownNumber } from './digits';
import { dynamicKey } from './keys';
import { translate } from './translate';

type Form = 'one' | 'two' | 'few' | 'many';

type Key = keyof typeof texts;
type WithForms<Name extends string> = `count.${Name}.${Form}` extends Key ? Name : never;

/** Nouns that have all of their forms in assets/texts/counting.json. */
export type Noun = { [One in Key]: One extends `count.${infer Name}.one` ? WithForms<Name> : never }[Key];

/** Arabic: 1, 2, 3 to 10 (also 103 to 110), all others and 0. English: 1 and the rest. */
const formOf = (count: number): Form => {
  if (count === 1) return 'one';
  if (isEnglish() || !Number.isInteger(count)) return 'many';
  if (count === 2) return 'two';
  return count % 100 >= 3 && count % 100 <= 10 ? 'few' : 'many';
};

/** Standard Arabic says يومًا only where the last two digits are 11 to 99: ١١ يومًا, but ١٠٠ يوم. */
const ENDING = /\u064b\u0627(?= |$)/g;

function nounOf(noun: Noun, form: Form, count: number): string {
  const text = translate(dynamicKey(`count.${noun}.${form}`));
  return form === 'many' && !(Number.isInteger(count) && count % 100 > 10) ? text.replace(ENDING, '') : text;
}

/** The whole phrase, in the reader's digits: "يومين", "٣ أيام", "١١ يوم", "1 day". */
export function counted(count: number, noun: Noun): string {
  const form = formOf(count);
  const text = nounOf(noun, form, count);
  const isWhole = !isEnglish() && (form === 'one' || form === 'two');
  return isWhole ? text : `${shownNumber(count)} ${text}`;
}

/** Only the noun, for numbers that are shown separately in large type. */
export function nounAfter(count: number, noun: Noun): string {
  const form = formOf(count);
  // The Arabic forms for 1 and 2 already contain the number.
  return nounOf(noun, isEnglish() || form === 'few' ? form : 'many', count);
}

/** "3 of 4", "٣ من ٤". With a slash, Arabic readers would start with the wrong number. */
export const outOf = (part: number, all: number): string =>
  `${shownNumber(part)} ${translate('count.of')} ${shownNumber(all)}`;
