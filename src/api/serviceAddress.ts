import { settings } from './settings';

const originOf = (address: string): string => new URL(address).origin;

const site = originOf(settings.site);

export const siteOrigins = [site, site.replace('://', '://www.')];

const service = [settings.service, settings.longRunningService].map(originOf).concat(siteOrigins);
const framed = [...service, originOf(settings.helpCentre)];

/**
 * Scheme and host of an address exactly as written. Browsers and phones parse odd spellings ("https://a\@b/") in
 * different ways, so these never match one of the app's own hosts.
 */
const hostIn = (address: string): string | undefined => /^https?:\/\/[^/?#]+/i.exec(address)?.[0];

const isAmong = (origins: string[], address: string): boolean => origins.includes(hostIn(address) ?? '');

/** Whether an address is on one of the service's own hosts. Only such an address may get the user's token. */
export const isServiceAddress = (address: string): boolean => isAmong(service, address);

/** Whether two addresses have the same host. */
export function areNeighbours(one: string, other: string): boolean {
  const host = hostIn(one);
  return host !== undefined && host === hostIn(other);
}

/**
 * Where to open a page. The app's own pages open in a frame inside the app, which doesn't show the address; all others
 * in the phone's browser, which does. Undefined if it isn't a web address.
 */
export function placeOf(address: string): 'frame' | 'browser' | undefined {
  if (isAmong(framed, address)) return 'frame';
  return hostIn(address) ? 'browser' : undefined;
}
