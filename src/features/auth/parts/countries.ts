import { validatePhone } from '../../../helpers/phoneNumbers';
import { type TextKey, toEnDigit } from '../../../i18n';
import { FLAGS } from '../../../ui/assets/FLAGS';

export interface Country {
  region: 'SA' | 'EG';
  /** The dialling code. */
  code: string;
  name: TextKey;
  flag: number;
}

/** Where the app sends codes to. */
export const COUNTRIES: readonly Country[] = [
  { region: 'SA', code: '966', name: 'info.mobileNumber.SA', flag: FLAGS.saudi },
  { region: 'EG', code: '20', name: 'info.mobileNumber.EG', flag: FLAGS.egypt },
];

/** The first one for a region where the app sends no codes. */
export const countryOf = (region: string): Country =>
  COUNTRIES.find((country) => country.region === region) ?? COUNTRIES[0];

/** The text of the number field and the country beside it. */
export interface TypedNumber {
  text: string;
  country: Country;
}

export const isMobile = ({ text, country }: TypedNumber): boolean => validatePhone(text, country.region);

const NO_DIGIT = /[^\d\u0660-\u0669\u06f0-\u06f9]/g;

/**
 * Takes a number as people type, paste or autofill it: spaces and dashes go, and a complete one in international
 * form ("+20 100 123 4567") chooses its country and stands without the code.
 */
export function readTyped(typed: string, country: Country): TypedNumber {
  const text = typed.replace(NO_DIGIT, '');
  if (isMobile({ text, country })) return { text, country };
  const dialled = toEnDigit(text).replace(/^0+/, '');
  const abroad = COUNTRIES.filter(({ code }) => dialled.startsWith(code))
    .map((other) => ({ text: dialled.slice(other.code.length), country: other }))
    .find(isMobile);
  return abroad ?? { text, country };
}

const NATIONAL_ZERO = /^[0\u0660\u06f0]/;

/** The number as the service knows it: the dialling code and the number without the zero that is only dialled inland. */
export const internationalForm = ({ text, country }: TypedNumber): string =>
  text && country.code + text.replace(NATIONAL_ZERO, '');
