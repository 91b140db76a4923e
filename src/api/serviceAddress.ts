import { settings } from './settings';

const parse = (address: string): URL | undefined => {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
};

const own = [settings.service, settings.longRunningService, settings.site]
  .map(parse)
  .filter((url) => url !== undefined);

/**
 * Whether an address belongs to the service: over https on one of its hosts or their sub-domains, or exactly
 * where this build looks for it. Only such an address may get the user's token.
 */
export function isServiceAddress(address: string): boolean {
  const url = parse(address);
  // A name before the "@" only serves to make another address look like ours.
  if (!url || url.username || url.password) return false;
  // In "https://ours\@theirs/" some devices read the first name as the host, others the second.
  if (address.includes('\\')) return false;
  if (own.some(({ protocol, host }) => url.protocol === protocol && url.host === host)) return true;
  return (
    url.protocol === 'https:' &&
    own.some(({ hostname }) => url.hostname === hostname || url.hostname.endsWith(`.${hostname}`))
  );
}
