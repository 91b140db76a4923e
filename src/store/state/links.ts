import { isServiceAddress } from '../../api/serviceAddress';
import { settings } from '../../api/settings';
import { runtime } from '../../runtime/values';
import type { DynamicContent } from '../types';
import { getAppState } from './access';
import { getAC } from './signIn';
import { getUserInfo } from './user';

/** Adds the user's token as "u", for a page of the service that doesn't have one yet. */
export function withToken(address: string): string {
  if (!isServiceAddress(address) || /[?&]u=/.test(address)) return address;
  const [page, ...anchor] = address.split('#');
  const query = `${page.includes('?') ? '&' : '?'}u=${encodeURIComponent(getAC())}`;
  return [page + query, ...anchor].join('#');
}

/** The content that a link or a push wants opened, ready to open. */
export function getDynamicContent(): DynamicContent {
  const stored = getAppState().dynamicContent;
  const content = stored && Object.keys(stored).length ? stored : runtime.dynamicContent || {};
  return content.signedIn && content.link ? { ...content, link: withToken(content.link) } : content;
}

/** The parameters of the link that opened the app; they go out with the sign-up. */
export const getDynamicURLInfo = (): Record<string, unknown> => getAppState().dynamicURLInfo || {};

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
