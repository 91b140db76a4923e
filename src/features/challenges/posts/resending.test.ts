/*
 * Calls `sharePost` and the delivery of comments directly, without screens, against a fake service
 * whose faults refuse a request or lose its answer. Many checks count the store requests, because
 * that tells a post or comment that was found from one that was sent twice. What both modules
 * remember lasts through all the tests, as does what the service has stored, so the tests for
 * comments begin with a fresh post whose delivery is unused.
 */
import { createService } from '../../../../service';
import { API } from '../../../api/API';
import { spoil } from '../../../api/faults';
import type { FeedComment, FeedPost } from '../../../api/records';
import { replaceFetch } from '../../../platform/http';
import { deletePost, getComments } from '../../../store/actions';
import { resetStore } from '../../../store/testing';
import { dropListed, listedPosts, loadPosts } from '../timeline/useTimeline';
import { deliveryFor } from './commentDelivery';
import { returnDraft, sharePost, takeReturned } from './sharePost';

const service = createService();
const SOCIAL = '/social/api/v1/social';
const STORE = `${SOCIAL}/post/t-1/store`;
const LOST = 'carried out, answer lost';

const signIn = (sample: 'member' | 'organizer', id: number) =>
  resetStore({ appState: { ac: service.tokenOf(sample), user: { id, info: { name: sample } } } });
const sent = () => service.log.filter(({ path }) => path.endsWith('/store')).map(({ body }) => body);
const share = (description: string) => sharePost({ timeline_id: 't-1', description }, () => {});

const quietPage = () => ({ change: jest.fn(), takeBack: jest.fn() });

beforeEach(() => {
  service.log.length = 0;
  // Also undoes the slowed fetch that one of the tests puts in.
  replaceFetch(service.fetch);
  listedPosts.clear();
  signIn('member', 200);
});
afterAll(() => replaceFetch());

/** Stores a post and returns the delivery of its comments. */
async function commentsOfNewPost() {
  let post!: FeedPost;
  await sharePost({ timeline_id: 't-1', description: 'Look' }, (stored) => {
    post = stored;
  });
  // Takes the post itself out of the log, so that `sent` starts with the first comment.
  service.log.length = 0;
  const delivery = deliveryFor(post.id);
  const write = (content: string) => delivery.send({ content, timeline_id: 't-1', post_id: post.id });
  return { post_id: post.id, delivery, write, path: `${SOCIAL}/comments/${post.id}` };
}

it('nothing is sent again in the name of a user who has signed in meanwhile', async () => {
  const { write, path } = await commentsOfNewPost();
  service.fault({ path: `${path}/store`, status: 500, times: 1 });
  await write('Mine');
  service.fault({ path: STORE, status: 500, times: 1 });
  await share('Mine');
  service.log.length = 0;
  const work = [write('Mine'), share('Mine')];
  // Both calls wait for a listing at this point, as their words have failed before; neither has
  // sent its text again when the user changes.
  signIn('organizer', 201);
  expect(await Promise.all(work)).toEqual([false, false]);
  expect(sent()).toEqual([]);
});

it('a comment that is wanted twice is not taken for the first one', async () => {
  const { write, path } = await commentsOfNewPost();
  await write('Bravo');
  service.fault({ path: `${path}/store`, status: 500, times: 1 });
  await write('Bravo');
  await write('Bravo');
  expect(sent()).toHaveLength(3);
});

it('one comment that has arrived does not stand for two that are written after it', async () => {
  const { write, path } = await commentsOfNewPost();
  await write('Hello');
  spoil(service, `${path}/store`, LOST);
  await write('Hi');
  // The first `Hi` takes over the unsure attempt and finds its comment, the second gets none and
  // is sent. Together with `Hello` and the lost one that makes 3.
  expect(await Promise.all([write('Hi'), write('Hi')])).toEqual([true, true]);
  expect(sent()).toHaveLength(3);
});

it('what was deleted after its answer was lost can be written again', async () => {
  const { post_id, delivery, write, path } = await commentsOfNewPost();
  spoil(service, `${path}/store`, LOST);
  expect(await write('Oops')).toBe(false);
  let comments: FeedComment[] = [];
  await getComments(post_id, 10, '', (page) => {
    comments = page;
  });
  delivery.list(comments);
  expect(await delivery.remove(comments[0], comments)).toBe(true);
  // `remove` has made the delivery drop the deleted comment. Were it still remembered, it would
  // pass for the lost one and nothing would be sent.
  expect(await write('Oops')).toBe(true);

  spoil(service, STORE, LOST);
  expect(await share('Oops')).toBe(false);
  await loadPosts('t-1')('', () => {});
  const post = [...listedPosts.values()].find(({ description }) => description === 'Oops') as FeedPost;
  await deletePost(post);
  dropListed(post);
  expect(await share('Oops')).toBe(true);
  expect(sent()).toHaveLength(4);
});

it('a refused deletion is noticed, also of a comment that overtook another one', async () => {
  const { delivery, write, path } = await commentsOfNewPost();
  let shown: FeedComment[] = [];
  delivery.open({
    change(how) {
      shown = how(shown);
    },
    takeBack: jest.fn(),
  });
  await write('Hello');
  replaceFetch(async (url, init) => {
    if (String(init?.body).includes('Slow')) await new Promise((later) => setTimeout(later, 20));
    return service.fetch(url, init);
  });
  await Promise.all([write('Slow'), write('Quick')]);
  service.fault({ path: `${path}/*`, method: 'POST', status: 500 });
  // The page shows Quick, Slow, Hello, but the service lists Slow first, as Quick overtook it.
  // Judged by place, Quick would be the newer one and the page after it would hold just Hello, so
  // Slow would seem deleted. By time, nothing is newer, the newest page is loaded, and Slow is
  // found in it.
  const [, slow] = shown;
  expect([slow.content, await delivery.remove(slow, shown)]).toEqual(['Slow', false]);
});

it('the same words from before the app was opened are not taken for what has failed', async () => {
  const { post_id, write, path } = await commentsOfNewPost();
  // Goes past the delivery, which therefore first sees this comment in the list it loads before
  // its own attempt begins.
  await API.addComment({ content: 'Bravo', timeline_id: 't-1', post_id });
  service.fault({ path: `${path}/store`, status: 500, times: 1 });
  expect([await write('Bravo'), await write('Bravo')]).toEqual([false, true]);

  await share('Bravo');
  listedPosts.clear();
  service.fault({ path: STORE, status: 500, times: 1 });
  expect([await share('Bravo'), await share('Bravo')]).toEqual([false, true]);
  // Three comments, with the one stored directly, and three posts.
  expect(sent()).toHaveLength(6);
});

it('a failed comment comes back to the page below, once the one above has closed', async () => {
  const { delivery, write, path } = await commentsOfNewPost();
  const below = quietPage();
  const above = quietPage();
  delivery.open(below);
  // Opens the upper page and closes it at once, which leaves the lower one as the last that is
  // open.
  delivery.open(above)();
  service.fault({ path: `${path}/store`, status: 500, times: 1 });
  await write('Lost');
  expect([below.takeBack.mock.calls, above.takeBack.mock.calls]).toEqual([[['Lost']], []]);
});

it('a post is found when it is shared again, also after another one', async () => {
  spoil(service, STORE, LOST);
  expect(await share('First')).toBe(false);
  expect(await share('Second')).toBe(true);
  expect(await share('First')).toBe(true);
  expect(sent()).toHaveLength(2);
});

it('a post that failed, but that the timeline lists by now, neither comes back nor goes out again', async () => {
  spoil(service, STORE, LOST);
  expect(await share('Look')).toBe(false);
  const draft = { timeline_id: 't-1', description: 'Look' };
  returnDraft(draft, 200);
  returnDraft({ ...draft, description: 'Other' }, 200);
  await loadPosts('t-1')('', () => {});
  // `Look` is first in line, but the loaded timeline contains it, so its attempt ends and the next
  // draft is given. Sharing `Look` afterwards is a new post, hence 2 requests.
  expect(takeReturned('t-1')?.description).toBe('Other');
  expect(await share('Look')).toBe(true);
  expect(sent()).toHaveLength(2);
});

it('all posts that have failed behind their writer come back, one by one', () => {
  const drafts = ['First', 'Second'].map((description) => ({ timeline_id: 't-1', description }));
  for (const draft of drafts) returnDraft(draft, 200);
  expect([1, 2, 3].map(() => takeReturned('t-1'))).toEqual([...drafts, undefined]);
});
