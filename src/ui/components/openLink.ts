import { openAddress } from '../../platform/links';

/** What a text may lead to: pages, mail and calls. */
const ALLOWED = /^(https?|mailto|tel):/i;

/** Nothing happens where no app takes the address. */
export function openLink(url: string): void {
  const address = url.trim();
  if (ALLOWED.test(address)) openAddress(address).catch(() => undefined);
}
