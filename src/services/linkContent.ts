import { Cache } from '../api/Cache';
import { path } from '../api/paths';
import { placeOf, siteOrigins } from '../api/serviceAddress';
import { settings } from '../api/settings';
import type { RouteName } from '../runtime/routes';
import type { DynamicContent } from '../store/types';

/**
 * Pages of the site that links don't open in the app: invitations, the download page, and what is meant for the phone's
 * browser.
 */
const NOT_FOR_THE_APP = ['invite/', '/getapp', 'disableexternal', 'GBReferral'];

/** Screens that need a certain situation, or that do something just by being opened. */
const CLOSED_TO_LINKS: readonly string[] = [
  'WorkoutOverView',
  'AllowNotifications',
  'Prepare',
  'Home',
  'Intro',
  'SelectAppLanguage',
  'Chat',
  'Element',
  'LoadingVideos',
  'ProfileDeletionConfirmation',
] satisfies RouteName[];

const OWN_LINK = new RegExp(`^${Cache.getUrlScheme()}://appaction/?(\\?[^#]*)?(#|$)`, 'i');

const parse = (link: string): URL | undefined => {
  try {
    return new URL(link);
  } catch {
    return undefined;
  }
};

const site = new URL(settings.site);

const isOnSubDomain = ({ protocol, host }: URL): boolean =>
  protocol === site.protocol && host.endsWith(`.${site.host}`);

const decode = (text: string): string => decodeURIComponent(text.replace(/\+/g, ' '));

/** Parses a query. A value ends at a second "=", if it contains one. */
export function parseQueryStringToDictionary(text: string): Record<string, string> {
  const pairs = text.replace(/^\?/, '').split('&');
  return Object.fromEntries(
    pairs.map((pair) => {
      const [name, value = ''] = pair.split('=');
      return [name, decode(value)];
    }),
  );
}

/** Title and summary come at the end of the video's address: "...mp4?t=Title&s=Summary". */
function video(text: string): DynamicContent {
  const [link, query = ''] = text.split('?');
  const named = (name: string) => texts.find((part) => part.startsWith(`${name}=`))?.slice(name.length + 1);
  let texts: string[] = [];
  try {
    texts = decodeURIComponent(query).replace(/\+/g, ' ').split('&');
  } catch {
    // The video still opens if its title can't be decoded.
  }
  const title = named('t');
  return { type: 'video', link, title: title ?? '', summary: (title !== undefined && named('s')) || '' };
}

const article = (link: string): DynamicContent => ({
  type: 'article',
  link: link.includes('://') ? link : Cache.BaseURL() + path`/post/${link}`,
});

/** Reads "https://site/app/open/video/...": the kind of content, then its address. */
function fromPath(text: string): DynamicContent | undefined {
  const [, kind, rest = ''] = /^\/app\/open\/([^/]+)\/(.*)$/.exec(text) ?? [];
  if (kind === 'video') return video(rest);
  const link = decodeURIComponent(rest.split('?')[0]);
  if (kind === 'article') return article(link);
  return kind === 'screen' ? { type: 'screen', link } : undefined;
}

/** Reads "?action=open&type=...&link=...". */
export function contentOfQuery(query: Record<string, string>): DynamicContent | undefined {
  const { action = '', type = '', link = '', title = '', summary = '' } = query;
  if (!action.startsWith('open') || !type) return undefined;
  if (type.startsWith('video')) {
    const content = video(link);
    return { ...content, title: content.title || title, summary: content.summary || summary };
  }
  const kind = ['screen', 'nav'].find((known) => type.startsWith(known)) ?? type;
  const content = type.startsWith('article') ? article(link) : { type: kind, link };
  return { ...content, title, summary };
}

/** Whether content of the type "nav" may open this route. It can name a screen within it after a ";". */
export const mayNavigateTo = (link: string): boolean =>
  !link.split(';').some((route) => CLOSED_TO_LINKS.includes(route.trim()));

function isAllowed({ type, link = '' }: DynamicContent): boolean {
  if (type === 'video' || type === 'article' || type === 'web_url') return placeOf(link) !== undefined;
  if (type === 'nav') return mayNavigateTo(link);
  // A notice needs the record of its post, which links don't carry.
  return type !== 'social';
}

/**
 * 'path' is "/app/open/...", 'query' is "/app?action=open&..." or the app's own scheme, the others are pages of the
 * site.
 */
export type LinkForm = 'path' | 'query' | 'page' | 'pageOfSubDomain';

function formOf(url: URL): LinkForm | undefined {
  if (!siteOrigins.includes(url.origin)) return isOnSubDomain(url) ? 'pageOfSubDomain' : undefined;
  if (url.pathname === '/app') return 'query';
  return url.pathname.startsWith('/app/') ? 'path' : 'page';
}

function read(link: string, forms: readonly LinkForm[]): DynamicContent | undefined {
  const own = OWN_LINK.exec(link);
  const url = own ? undefined : parse(link);
  const form = own ? 'query' : url && formOf(url);
  if (!form || !forms.includes(form)) return undefined;
  const query = url ? url.search : (own?.[1] ?? '');
  if (form === 'query') return contentOfQuery(parseQueryStringToDictionary(query));
  if (form === 'path') return fromPath(url!.pathname + query);
  if (NOT_FOR_THE_APP.some((part) => link.includes(part))) return undefined;
  return { type: 'web_url', link, signedIn: true };
}

/** What a link opens in the app; undefined if it isn't ours. */
export function contentOfLink(
  link: string,
  forms: readonly LinkForm[] = ['path', 'query', 'page'],
): DynamicContent | undefined {
  try {
    const content = read(link, forms);
    return content && isAllowed(content) ? content : undefined;
  } catch {
    return undefined;
  }
}
