/*
 * Checks that a post opened from a notification is the right one, and that cheers, comments and a
 * deletion made there also reach the timeline underneath. Posts are read from or stored at the
 * service, a push or a notice is pressed by calling its handler directly, and the texts on the
 * newest page are compared.
 */
import type { FeedPost } from '../api/records';
import { act, ask, isThere, killApp, newPhone, press, startApp, texts, type, wait } from './testing';

const SOCIAL = '/social/api/v1/social';

beforeEach(async () => {
  newPhone(new Date(2027, 0, 5, 18));
  await startApp();
});
afterAll(killApp);

/** Presses a push notification about a post. */
async function pressPush({ id, timeline_id }: FeedPost): Promise<void> {
  const { openContent } = require('../services/dynamicLinks');
  // A push carries the id of the post as a string, whereas the notice below passes it as it is in
  // the feed.
  const details = { timeline_id, postid: String(id) };
  await act(() => openContent(() => ({ type: 'social', details })));
  await wait(3);
}

/** Presses a notice of the service. */
async function pressNotice({ id, timeline_id }: FeedPost): Promise<void> {
  const { openPost } = require('../features/notices/notice');
  const { navigationRef } = require('./navigation/navigationRef');
  const notice = { id: 1, type: 'PostComment', details: { timeline_id, postid: id } };
  await act(() => openPost(notice, navigationRef));
  await wait(3);
}

/** What the newest page shows: the post whose comments can be written. */
const opened = () => texts().slice(texts().lastIndexOf('Add a post') + 1);

it.each([
  ['push notification', pressPush],
  ['notice of the app', pressNotice],
])('a %s opens its post, also while another one is open', async (_, pressIt) => {
  const { data } = await ask<{ data: FeedPost[] }>(`GET ${SOCIAL}/post/t-1/index?limit=100`);
  // Skips the first post that has a text. Two of the rest are opened in turn, so the second
  // arrives while the first is still in front.
  const [, ...others] = data.filter(({ description }) => description);
  await press(/^Spring challenge/, 3);
  await press(/^2\d comments/);
  for (const post of others.slice(0, 2)) {
    await pressIt(post);
    expect(opened()).toContain(post.description);
  }
  await press('Back');
  expect(isThere('Add a post')).toBe(true);
});

it('what is done to a post that a notification has opened shows in the timeline below, too', async () => {
  const { data } = await ask<{ data: FeedPost[] }>(`GET ${SOCIAL}/post/t-1/index?limit=100`);
  await press(/^Spring challenge/, 3);
  // The counts are read before anything is pressed, since the card is expected to show exactly one
  // more of each.
  const { stat, description, ...post } = data[1];
  const likes = stat?.interactions?.likes ?? 0;
  const comments = stat?.comments ?? 0;
  await pressPush(post);
  await press('Well done');
  await type('Write a comment', 'Bravo');
  await press('Send comment', 3);
  await press('Back');
  // The two texts that follow the description on the card are its cheers and its comments.
  const card = texts().slice(texts().indexOf(String(description)));
  expect(card.slice(1, 3)).toEqual([`${likes + 1} cheers`, `${comments + 1} comments`]);
});

it('a post that is deleted on the page of a notification leaves the timeline below, too', async () => {
  // Stored before the challenge is opened, so the timeline lists the post from its first load.
  const { item } = await ask<{ item: FeedPost }>(`POST ${SOCIAL}/post/t-1/store`, { description: 'My own' });
  await press(/^Spring challenge/, 3);
  const isListed = () => texts().includes('My own');
  expect(isListed()).toBe(true);
  await pressPush(item);
  for (const name of ['Post options', 'Delete post', 'Delete']) await press(name, 2);
  expect([isThere('Add a post'), isListed()]).toEqual([true, false]);
});
