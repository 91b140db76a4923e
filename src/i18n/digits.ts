const ZEROS = { arabicIndic: 0x660, extendedArabicIndic: 0x6f0 };
const DECIMAL_SEPARATOR = /\u066b/g;

/** Writes Arabic and Persian digits in Latin ones, as the service expects numbers and codes. */
export function toEnDigit(text: string): string;
export function toEnDigit(text?: string | null): string | undefined;
export function toEnDigit(text?: string | null): string | undefined {
  return text
    ?.replace(/[\u0660-\u0669]/g, (digit) => String(digit.charCodeAt(0) - ZEROS.arabicIndic))
    .replace(/[\u06f0-\u06f9]/g, (digit) => String(digit.charCodeAt(0) - ZEROS.extendedArabicIndic))
    .replace(DECIMAL_SEPARATOR, '.');
}
