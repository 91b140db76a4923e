import { State } from '../../../store/state';
import { COUNTRIES, internationalForm, isMobile, readTyped } from './countries';

/** Finds the country by the dialling code. Without an argument, the country of the signed-in user's number. */
export function findCountry(mobile: unknown = State.getUserInfo().mobile) {
  const digits = String(mobile ?? '').replace(/^(\++|0+)/, '');
  return COUNTRIES.find(({ code }) => digits.startsWith(code));
}

/** `region` is a code such as "EG". */
export async function isValidNumberForRegion(number: string, region: string): Promise<boolean> {
  const library = await import('libphonenumber-js/mobile').catch(() => undefined);
  // In a browser the library is loaded on demand, which needs a connection. The service checks the number anyway.
  if (!library) return true;
  try {
    const parsed = library.parsePhoneNumber(number, region as 'EG');
    return parsed.isValid() && parsed.country === region;
  } catch {
    return false;
  }
}

/** Converts Arabic and Persian digits to Latin ones. A decimal separator isn't converted. */
export function toEnDigit<Value>(text: Value): Value | string {
  if (typeof text !== 'string') return text;
  return text.replace(/[\u0660-\u0669\u06f0-\u06f9]/g, (digit) => String(digit.charCodeAt(0) & 15));
}

/** The number as the service stores it: Latin digits without "+" and spaces. */
export function formatMobile<Value>(mobile: Value | string = ' '): Value | string {
  const digits = toEnDigit(mobile);
  return typeof digits === 'string' ? digits.replace('+', '').replace(/\s/g, '') : digits;
}

/** The number that a user in this region has typed, in the service's form: "201001234567". */
export function numberFrom(typed: string, region: string): string {
  const country = COUNTRIES.find((one) => one.region === region.toUpperCase());
  const number = country && readTyped(typed, country);
  return String(number && isMobile(number) ? toEnDigit(internationalForm(number)) : formatMobile(typed));
}
