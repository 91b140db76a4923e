import { isServiceAddress } from '../../api/serviceAddress';
import { settings } from '../../api/settings';
import { runtime } from '../../runtime/values';
import type { DynamicContent } from '../types';
import { getAppState } from './access';
import { getAC } from './signIn';
import { getUserInfo } from './user';

/**
 * An address that a link or a push has brought, as it may open: never under the token that came with it as "u", and
 * under the user's own where the page is the service's and `signedIn` asks for it.
 */
export function addressToOpen(address: string, signedIn?: boolean): string {
  const [, page, query, anchor] = /^([^?#]*)\??([^#]*)(.*)$/s.exec(address)!;
  const fields = query.split('&').filter((field) => field && !new URLSearchParams(field).has('u'));
  if (signedIn && isServiceAddress(address)) fields.push(`u=${encodeURIComponent(getAC())}`);
  return page + (fields.length ? `?${fields.join('&')}` : '') + anchor;
}

/** The content that a link or a push wants opened, ready to open. */
export function getDynamicContent(): DynamicContent {
  const stored = getAppState().dynamicContent;
  const content = stored && Object.keys(stored).length ? stored : runtime.dynamicContent || {};
  return content.link ? { ...content, link: addressToOpen(content.link, content.signedIn) } : content;
}

/** The parameters of the link that opened the app; they go out with the sign-up. */
export const getDynamicURLInfo = () => getAppState().dynamicURLInfo || {};

/** A link that the router doesn't handle. */
export const getUnsupportedDeepLink = () => getAppState().unsupportedDeepLink;
export const getDidOpeniLink = (): boolean => getAppState().didOpeniLink || false;
export const getGBReferral = () => getAppState().GBReferral;

/** The link that the app was installed or first opened with. */
export const getSetupParams = () => getUserInfo().setup_params || '';

/** The token and the code of each invitation link that the user came by, the oldest first. */
function invitations(): string[][] {
  const prefix = `${settings.site}invite/`;
  const { setup_params, link_params } = getUserInfo();
  return [setup_params, link_params]
    .filter((link): link is string => typeof link === 'string' && link.startsWith(prefix))
    .map((link) => link.slice(prefix.length).split('/'));
}

export const getInviteToken = (): string => invitations()[0]?.[0] ?? '';
export const getInvitePromo = (): string | null =>
  invitations().find((parts) => parts.length === 2)?.[1] ?? null;

export const getInviteMylist = () => getAppState().inviteMylist || [];
/** Known once the invitation was activated. */
export const getInviteFriendName = (): string | false => getAppState().invitefriendname || false;
