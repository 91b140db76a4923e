import { toEnDigit } from '../i18n/digits';

/** `icon` is the key of the flag's picture, `key` the dialling code. */
export const COUNTRIES = [{ id: 'SA', icon: 'saudi', key: '+966' }] as const;

/** The key of the picture of a country's flag; "" if there is none. */
export const userFlags = (countryId: string): string =>
  COUNTRIES.find(({ id }) => id === countryId)?.icon ?? '';

const MOBILE_NUMBERS = new Map([
  ['SA', /^0?5[0-9]{8}$/],
  ['EG', /^0?1[0125][0-9]{8}$/],
]);

/** Whether this is a mobile number as it is written inside the country, without the dialling code. */
export const validatePhone = (number?: string | null, countryId = 'SA'): boolean =>
  MOBILE_NUMBERS.get(countryId)?.test(toEnDigit(number) ?? '') ?? false;
