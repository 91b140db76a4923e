import { settings } from './settings';

const originOf = (address: string): string => new URL(address).origin;

const site = originOf(settings.site);

/** The web site, under its plain name or "www.". */
export const siteOrigins = [site, site.replace('://', '://www.')];

const service = [settings.service, settings.longRunningService].map(originOf).concat(siteOrigins);
const framed = [...service, originOf(settings.helpCentre)];

/**
 * Where an address leads, as it is spelt. Browsers and phones read odd spellings in different ways ("https://a\@b/"),
 * so none of them is taken for one of the app's own hosts.
 */
const hostIn = (address: string): string | undefined => /^https?:\/\/[^/?#]+/i.exec(address)?.[0];

const isAmong = (origins: string[], address: string): boolean => origins.includes(hostIn(address) ?? '');

/** Whether an address lies on one of the service's own hosts. Only such an address may get the user's token. */
export const isServiceAddress = (address: string): boolean => isAmong(service, address);

/** Whether two addresses lie on one host. */
export function areNeighbours(one: string, other: string): boolean {
  const host = hostIn(one);
  return host !== undefined && host === hostIn(other);
}

/**
 * Where a page opens, whoever names it: the app's own in a frame inside the app, which doesn't show whose page it
 * is; any other in the phone's browser, which does; and what is no web page, nowhere.
 */
export function placeOf(address: string): 'frame' | 'browser' | undefined {
  if (isAmong(framed, address)) return 'frame';
  return hostIn(address) ? 'browser' : undefined;
}
