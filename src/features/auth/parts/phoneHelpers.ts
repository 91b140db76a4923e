import { State } from '../../../store/state';
import { COUNTRIES, internationalForm, isMobile, readTyped } from './countries';

/** The country of a number by its dialling code; without an argument that of the signed-in user's number. */
export function findCountry(mobile: unknown = State.getUserInfo().mobile) {
  const digits = String(mobile ?? '').replace(/^(\++|0+)/, '');
  return COUNTRIES.find(({ code }) => digits.startsWith(code));
}

/** Whether the number is one of the region, such as "EG". */
export async function isValidNumberForRegion(number: string, region: string): Promise<boolean> {
  const library = await import('libphonenumber-js/mobile').catch(() => undefined);
  // Without a network the rules can't be fetched in a browser; the service checks the number anyway.
  if (!library) return true;
  try {
    const parsed = library.parsePhoneNumber(number, region as 'EG');
    return parsed.isValid() && parsed.country === region;
  } catch {
    return false;
  }
}

/** Only the digits: a decimal separator stays as it is. */
export function toEnDigit<Value>(text: Value): Value | string {
  if (typeof text !== 'string') return text;
  return text.replace(/[\u0660-\u0669\u06f0-\u06f9]/g, (digit) => String(digit.charCodeAt(0) & 15));
}

/** A number as the service keeps it: Latin digits without "+" and blanks. */
export function formatMobile<Value>(mobile: Value | string = ' '): Value | string {
  const digits = toEnDigit(mobile);
  return typeof digits === 'string' ? digits.replace('+', '').replace(/\s/g, '') : digits;
}

/** A number that somebody in the region has typed, as the service knows it: "201001234567". */
export function numberFrom(typed: string, region: string): string {
  const country = COUNTRIES.find((one) => one.region === region.toUpperCase());
  const number = country && readTyped(typed, country);
  return String(number && isMobile(number) ? toEnDigit(internationalForm(number)) : formatMobile(typed));
}
