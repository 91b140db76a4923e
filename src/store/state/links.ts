import { isServiceAddress, siteOrigins } from '../../api/serviceAddress';
import { runtime } from '../../runtime/values';
import type { DynamicContent } from '../types';
import { getAppState } from './access';
import { getAC } from './signIn';
import { getUserInfo } from './user';

/**
 * The address from a link or push, ready to open. A token that came with it ("u") is removed. With `signedIn`, pages of
 * the service get the user's own.
 */
export function addressToOpen(address: string, signedIn?: boolean): string {
  const [, page, query, anchor] = /^([^?#]*)\??([^#]*)(.*)$/s.exec(address)!;
  const fields = query.split('&').filter((field) => field && !new URLSearchParams(field).has('u'));
  if (signedIn && isServiceAddress(address)) fields.push(`u=${encodeURIComponent(getAC())}`);
  return page + (fields.length ? `?${fields.join('&')}` : '') + anchor;
}

export function getDynamicContent(): DynamicContent {
  const stored = getAppState().dynamicContent;
  const content = stored && Object.keys(stored).length ? stored : runtime.dynamicContent || {};
  return content.link ? { ...content, link: addressToOpen(content.link, content.signedIn) } : content;
}

/** The parameters of the link that opened the app. They are sent with the sign-up. */
export const getDynamicURLInfo = () => getAppState().dynamicURLInfo || {};

export const getUnsupportedDeepLink = () => getAppState().unsupportedDeepLink;
export const getDidOpeniLink = (): boolean => getAppState().didOpeniLink || false;
export const getGBReferral = () => getAppState().GBReferral;

/** The link with which the app was installed or first opened. */
export const getSetupParams = () => getUserInfo().setup_params || '';

/** Whether a link is a friend's invitation: "https://site/invite/token" or "https://site/invite/token/code". */
export const isInvitation = (link: unknown): link is string =>
  typeof link === 'string' && siteOrigins.some((origin) => link.startsWith(`${origin}/invite/`));

/** Token and code of each invitation link that brought the user, the oldest first. */
function invitations(): string[][] {
  const { setup_params, link_params } = getUserInfo();
  return (
    [setup_params, link_params]
      .filter(isInvitation)
      // Messengers add a query to the links that they pass on.
      .map((link) => link.split(/[?#]/)[0].split('/').slice(4))
  );
}

export const getInviteToken = (): string => invitations()[0]?.[0] ?? '';
export const getInvitePromo = (): string | null =>
  invitations().find((parts) => parts.length === 2)?.[1] ?? null;

export const getInviteMylist = () => getAppState().inviteMylist || [];
/** False until the invitation was activated. */
export const getInviteFriendName = (): string | false => getAppState().invitefriendname || false;
