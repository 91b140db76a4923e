import { placeOf } from '../../api/serviceAddress';
import { openAddress } from '../../platform/links';

/** Texts can also link to e-mail addresses and phone numbers. */
const MAIL_OR_CALL = /^(mailto|tel):/i;

/** Does nothing if no app can open the address. */
export function openLink(url: string): void {
  const address = url.trim();
  if (placeOf(address) || MAIL_OR_CALL.test(address)) openAddress(address).catch(() => undefined);
}
