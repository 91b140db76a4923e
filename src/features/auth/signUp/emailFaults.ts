import type { GenderedKey } from '../../../i18n';
import { State } from '../../../store/state';
import { isValidNumberForRegion } from '../parts';

const ATOM = "[\\w!#$%&'*+/=?^`{|}~\\u00a1-\\uffff-]+";
const LABEL = '[a-z\\d\\u00a1-\\uffff](?:[a-z\\d\\u00a1-\\uffff-]{0,61}[a-z\\d\\u00a1-\\uffff])?';
const ADDRESS = new RegExp(
  `^${ATOM}(?:\\.${ATOM})*@(?:${LABEL}\\.)+(?:[a-z\\u00a1-\\uffff]{2,}|xn--[a-z\\d-]+)$`,
  'i',
);

export const isEmail = (text: string): boolean =>
  text.length <= 254 && text.indexOf('@') <= 64 && ADDRESS.test(text);

export const isPassword = (text: string): boolean => text.length >= 8;

interface EmailForm {
  email: string;
  password: string;
  /** Other fields that must not be empty. */
  others?: string[];
  mobile?: string;
}

/** Resolves with the text for the first mistake in a form, or undefined if there is none. */
export async function faultIn({
  email,
  password,
  others = [],
  mobile,
}: EmailForm): Promise<GenderedKey | undefined> {
  if (![email, password, ...others].every(Boolean)) return 'RegisterEmail.errors.enterAllData';
  if (!isEmail(email)) return 'RegisterEmail.errors.email';
  const country = State.getStartUpProperty('ipcountry');
  if (mobile && country && !(await isValidNumberForRegion(mobile, String(country).toUpperCase())))
    return 'info.mobileNumber.error';
  return isPassword(password) ? undefined : 'RegisterEmail.errors.password';
}
