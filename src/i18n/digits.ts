import { isEnglish } from '../store/state/language';

const ZEROS = { arabicIndic: 0x660, extendedArabicIndic: 0x6f0 };
const ARABIC_INDIC = /[\u0660-\u0669]/g;
const EXTENDED_ARABIC_INDIC = /[\u06f0-\u06f9]/g;
const DECIMAL_SEPARATOR = /\u066b/g;

const latin = (zero: number) => (digit: string) => String(digit.charCodeAt(0) - zero);

/** Converts Arabic and Persian digits to Latin ones, which the service expects in numbers and codes. */
export function toEnDigit(text: string): string;
export function toEnDigit(text?: string | null): string | undefined;
export function toEnDigit(text?: string | null): string | undefined {
  return text
    ?.replace(ARABIC_INDIC, latin(ZEROS.arabicIndic))
    .replace(EXTENDED_ARABIC_INDIC, latin(ZEROS.extendedArabicIndic))
    .replace(DECIMAL_SEPARATOR, '.');
}

/** For fields that take a code or a phone number: drops the blanks and signs that come along when it is pasted. */
export const digitsIn = (text: string): string => text.replace(/[^\d\u0660-\u0669\u06f0-\u06f9]/g, '');

/**
 * For fields that take decimals, such as kilograms: like `toEnDigit`, and a comma counts as the point. Many keyboards
 * offer nothing else.
 */
export const toEnDecimal = (text: string): string => toEnDigit(text).replace(/[,\u060c]/g, '.');

/** A number as the chosen language writes it: ١٢ in Arabic, 12 in English. */
export const getIndianNumber = <Value>(value: Value): Value | string =>
  value == null || value === '' || isEnglish()
    ? value
    : String(value).replace(/[0-9]/g, (digit) => String.fromCharCode(ZEROS.arabicIndic + Number(digit)));

/** Converts the digits of `getIndianNumber` back to Latin ones. */
export const getArabicNumber = <Value>(value: Value): Value | string =>
  value == null || value === '' ? value : String(value).replace(ARABIC_INDIC, latin(ZEROS.arabicIndic));

/** A number for display, not for input, storage or comparison: "2,500" in English, ٢٥٠٠ in Arabic. */
export function shownNumber(value: number | string): string {
  if (!isEnglish()) return String(getIndianNumber(value));
  const [whole, ...fraction] = String(value).split('.');
  return [whole.replace(/\B(?=(\d{3})+$)/g, ','), ...fraction].join('.');
}

/** Without the direction mark, browsers would put the sign on the wrong side of an Arabic number. */
export const percent = (value: number | string): string =>
  isEnglish() ? `${shownNumber(value)}%` : `\u200f${getIndianNumber(value)}\u066a`;
