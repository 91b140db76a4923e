import { toEnDigit } from '../i18n/digits';

/** `icon` is the key of the flag among the pictures, `key` the dialling code. */
export const COUNTRIES = [{ id: 'SA', icon: 'saudi', key: '+966' }] as const;

/** The picture key of a country's flag, "" for a country without one. */
export const userFlags = (countryId: string): string =>
  COUNTRIES.find(({ id }) => id === countryId)?.icon ?? '';

const MOBILE_NUMBERS = new Map([
  ['SA', /^0?5[0-9]{8}$/],
  ['EG', /^0?1[0125][0-9]{8}$/],
]);

/** Whether this is a mobile number as people write it inside their country. */
export const validatePhone = (number?: string | null, countryId = 'SA'): boolean =>
  MOBILE_NUMBERS.get(countryId)?.test(toEnDigit(number) ?? '') ?? false;
