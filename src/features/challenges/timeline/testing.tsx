/*
 * Lets tests act on a test service as a sample user and open a screen that runs against it.
 * `fetchAs` carries the requests: `writeAs` sends through it as any sample, while `postsOf` reads
 * as `member`. `openCommunity` fetches the user first, because the starting state needs the user
 * as well as the token.
 */
import type { SampleName } from '../../../../service/types';
import type { FeedPost, User } from '../../../api/records';
import { openOnline, service, wait } from '../../../widgets/screen/testing';

export const SOCIAL = '/social/api/v1/social';

const headersOf = (sample: SampleName) => ({
  'Content-Type': 'application/json',
  lang: 'en',
  Authorization: `Bearer ${service.tokenOf(sample)}`,
});

async function fetchAs(sample: SampleName, path: string, json?: object) {
  // Undefined without `json`. Spreading it then adds nothing, and the request remains a GET.
  const post = json && { method: 'POST', body: JSON.stringify(json) };
  const answer = await service.fetch(`http://localhost:4000${path}`, { headers: headersOf(sample), ...post });
  return answer.json();
}

/** For tests: stores something as another user. */
export const writeAs = async (sample: SampleName, path: string, json: object) =>
  (await fetchAs(sample, `${SOCIAL}/${path}`, json)).item;

export const postsOf = async (timeline: string, limit = 100): Promise<FeedPost[]> =>
  (await fetchAs('member', `${SOCIAL}/post/${timeline}/index?limit=${limit}`)).data;

/** For tests: the scroll event of a list with this length. */
export const scrolledTo = (y: number, length = 4000) => ({
  nativeEvent: { contentOffset: { y }, contentSize: { height: length }, layoutMeasurement: { height: 800 } },
});

/** For tests: opens a community screen in English, signed in as a sample user. Needs fake timers. */
export async function openCommunity(
  Tested: Parameters<typeof openOnline>[0],
  { sample = 'member', params, screens }: { sample?: SampleName; params?: object; screens?: object } = {},
) {
  const user: User = await fetchAs(sample, '/api/user/me');
  const opened = await openOnline(() => null, {
    routes: ['Tabbed', 'Day'],
    others: ['FeedDetails', 'AddFeedScreen', 'AnotherProfileScreen', 'ChallengeAccepted'],
    screens: { Community: Tested, ...screens },
    state: { appState: { ac: service.tokenOf(sample), user, selectedLanguage: 3, appLang: 'en' } },
  });
  // Has to stand between the start and `go`: it drops the requests logged so far, so that a test
  // finds those made from the opening of the screen on.
  service.log.length = 0;
  opened.go('Community', params);
  await wait(500);
  return opened;
}
