import { validatePhone } from '../../../helpers/phoneNumbers';
import { digitsIn, type TextKey, toEnDigit } from '../../../i18n';
import { FLAGS } from '../../../ui/assets/FLAGS';

export interface Country {
  region: 'SA' | 'EG';
  /** The dialling code. */
  code: string;
  name: TextKey;
  flag: number;
}

/** The countries to whose numbers the app sends codes. */
export const COUNTRIES: readonly Country[] = [
  { region: 'SA', code: '966', name: 'info.mobileNumber.SA', flag: FLAGS.saudi },
  { region: 'EG', code: '20', name: 'info.mobileNumber.EG', flag: FLAGS.egypt },
];

/** For any other region, the first country. */
export const countryOf = (region: string): Country =>
  COUNTRIES.find((country) => country.region === region) ?? COUNTRIES[0];

/** The text of the number field and the country beside it. */
export interface TypedNumber {
  text: string;
  country: Country;
}

export const isMobile = ({ text, country }: TypedNumber): boolean => validatePhone(text, country.region);

/**
 * Reads a number as people type, paste or autofill it. Spaces and dashes are removed. A complete international number
 * ("+20 100 123 4567") selects its country and loses the dialling code.
 */
export function readTyped(typed: string, country: Country): TypedNumber {
  const text = digitsIn(typed);
  if (isMobile({ text, country })) return { text, country };
  const dialled = toEnDigit(text).replace(/^0+/, '');
  const abroad = COUNTRIES.filter(({ code }) => dialled.startsWith(code))
    .map((other) => ({ text: dialled.slice(other.code.length), country: other }))
    .find(isMobile);
  return abroad ?? { text, country };
}

const NATIONAL_ZERO = /^[0\u0660\u06f0]/;

/** The number in the service's form: the dialling code, then the number without its leading zero. */
export const internationalForm = ({ text, country }: TypedNumber): string =>
  text && country.code + text.replace(NATIONAL_ZERO, '');
