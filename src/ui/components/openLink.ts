import { placeOf } from '../../api/serviceAddress';
import { openAddress } from '../../platform/links';

/** Beside pages, a text may lead to mail and calls. */
const MAIL_OR_CALL = /^(mailto|tel):/i;

/** Nothing happens where no app takes the address. */
export function openLink(url: string): void {
  const address = url.trim();
  if (placeOf(address) || MAIL_OR_CALL.test(address)) openAddress(address).catch(() => undefined);
}
