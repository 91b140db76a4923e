/*
 * Runs the feed's routes through the service's own `fetch`, signed in as the sample member, whose
 * id is 200. Each test gets a new service, so what one posts, deletes or joins doesn't reach the
 * next. Many expected values, such as the 25 posts of a timeline or the first days of challenges,
 * come from the sample data and change with it.
 */
import type { FeedPost } from '../../src/api/records';
import { createService } from '../index';
import { setTime } from '../testing';
import type { StandIn } from '../types';

let service: StandIn;
beforeEach(() => {
  service = createService();
});
// Brings the real clock back, so that a time set in one test doesn't stay for the next.
afterEach(() => jest.useRealTimers());

const ORIGIN = 'http://localhost:4000';
const SOCIAL = '/social/api/v1/social';
const PIXEL =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8z8BQDwAEhQGAhKmMIQAAAABJRU5ErkJggg==';

/**
 * Returns the parsed answer without looking at the HTTP status, so tests of refused requests
 * compare the body. Without `body`, the request is sent with none.
 */
async function call(method: string, path: string, body?: unknown) {
  const response = await service.fetch(ORIGIN + path, {
    method,
    headers: {
      'Content-Type': 'application/json',
      lang: 'en',
      Authorization: `Bearer ${service.tokenOf('member')}`,
    },
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  return response.json();
}

// Leaving changes the row's status from 2 to 5 but keeps its id and its place at the end of the
// list. Joining again must bring back the same row and not add a second one.
it('keeps the row of a challenge that the user leaves and joins again', async () => {
  const rows = async () => (await call('GET', '/api/challenge/active')).user_subscriptions;
  const { item } = await call('POST', '/api/challenge/subscribe/c-2', {});
  expect(item).toEqual({ id: expect.any(Number), group_id: 'c-2', status: 2 });
  const joined = await rows();
  await call('POST', '/api/challenge/unsubscribe/c-2');
  expect(await rows()).toEqual([...joined.slice(0, -1), { ...item, status: 5 }]);
  expect((await call('POST', '/api/challenge/subscribe/c-2', {})).item).toEqual(item);
  expect(await rows()).toEqual(joined);
  expect(await call('POST', '/api/challenge/subscribe/c-99', {})).toEqual({
    status: false,
    errors: [expect.any(String)],
  });
});

// A page's start key is the timeline's id and the id of the last post seen, joined by a comma.
it('pages a timeline behind the last post, also when that was deleted meanwhile', async () => {
  const page = async (key = '') =>
    (await call('GET', `${SOCIAL}/post/t-1/index?limit=10&start_key=${encodeURIComponent(key)}`)).data;
  const mine = (await call('POST', `${SOCIAL}/post/t-1/store`, { description: 'Hello', title: 'tilte' }))
    .item;

  const first = await page();
  // The pinned post stays in front, so the member's new post comes second although it is the
  // latest.
  expect(first[0].pin).toBe(true);
  expect(first[1]).toMatchObject({ id: mine.id, description: 'Hello', user: { id: 200, permission: null } });

  const last = first[9];
  const second = await page(`t-1,${last.id}`);
  // Deletes the very post that the key names. The same second page must follow, so the service
  // can't depend on finding that post in the list.
  await call('POST', `${SOCIAL}/post/t-1/${last.id}/delete`);
  expect(await page(`t-1,${last.id}`)).toEqual(second);

  const third = await page(`t-1,${second[9].id}`);
  // Pages of 10, 10 and 5 posts with 25 different ids: none came twice.
  const ids = [...first, ...second, ...third].map(({ id }) => id);
  expect(third).toHaveLength(5);
  expect(new Set(ids).size).toBe(25);
});

it("deletes people's own posts and comments, and nobody else's", async () => {
  const { data } = await call('GET', `${SOCIAL}/post/t-1/index?limit=30`);
  const remove = async (path: string) => (await call('POST', `${SOCIAL}/${path}/delete`)).status;
  // One post of the member and one of somebody else, each with at least two comments, so that the
  // loop below has comments to try.
  const [mine, other] = [true, false].map((isMine) =>
    data.find(({ user, stat }: FeedPost) => (user?.id === 200) === isMine && Number(stat?.comments) > 1),
  );
  const comments = (await call('GET', `${SOCIAL}/comments/${other.id}/index?limit=10`)).data;
  // The comment's author decides, not the post's: under another person's post, the member can
  // delete just her own comments.
  for (const { id, user } of comments)
    expect(await remove(`comments/${other.id}/${id}`)).toBe(user.id === 200);
  expect(await remove(`post/t-1/${other.id}`)).toBe(false);
  expect(await remove(`post/t-1/${mine.id}`)).toBe(true);
  // The second attempt fails because the post is already gone.
  expect(await remove(`post/t-1/${mine.id}`)).toBe(false);
});

it('delivers each event once, and notices until they are dismissed', async () => {
  const event = { name: 'server_clear_cache', param: {} };
  const notice = { id: 5, type: 'regular', title: 'Hi', message: 'Hi' };
  // Without `sample` in the body, the route takes "member", the same account that `call` signs in
  // as.
  await call('POST', '/control/flashes', { events: [event], notification: [notice] });
  const fetch = () => call('GET', '/api/flash/userFlashes');
  expect(await fetch()).toEqual({ events: [event], notification: [notice], popup: [] });
  // The first request has emptied the list of events, while the notice is still there because
  // nobody has dismissed it.
  expect(await fetch()).toEqual({ events: [], notification: [notice], popup: [] });
  await call('POST', '/api/flash/deactivate/5');
  expect(await fetch()).toEqual({ events: [], notification: [], popup: [] });
});

// Ids are compared over both lists together, because the second list continues the numbering of
// the first. The last check reads the first exercise of each workout's second section and throws
// if there is none.
it('gives every quick workout an id and exercises of its own', async () => {
  const { isolation, categories } = await call('GET', '/api/program/fws');
  const workouts = [...isolation, ...categories].flatMap(({ items }) => items);
  expect(new Set(workouts.map(({ id }) => id)).size).toBe(workouts.length);
  expect(workouts.every(({ sections }) => sections[1].items[0].items[0].element.id > 0)).toBe(true);
});

it('stores photos: progress photos as sent, a profile picture under a new path', async () => {
  const data = `data:png;base64,${PIXEL}`;
  const { key } = await call('POST', '/api/user_progress', { data });
  // The text must come back unchanged, with its `data:` prefix.
  expect(await call('GET', `/api/user_progress/${key}`)).toEqual({ data });
  expect(await call('DELETE', `/api/user_progress/${key}`)).toEqual({ data: true });

  const { image } = await call('POST', '/api/update_user_photo', { data: PIXEL });
  expect((await call('GET', '/api/user/me')).info.profile_pic).toBe(image);
  // Calls `fetch` directly because the answer is a picture's bytes, which `call` would try to
  // parse as JSON.
  const picture = await service.fetch(`${ORIGIN}/cdn/${image}`);
  expect(Buffer.from(await picture.arrayBuffer()).toString('base64')).toBe(PIXEL);
  // Even the same picture gets a new path when it is sent again.
  expect((await call('POST', '/api/update_user_photo', { data: PIXEL })).image).not.toBe(image);
});

// Compares the points before and after a new weight, so the test doesn't depend on the total. A
// kilo is worth 200 points, so 81.4 has to lower the weight change of the challenge's period by
// exactly one kilo.
it('ranks the member by what the metrics know of her', async () => {
  const mine = async () => {
    const { data } = await call('GET', '/api/challenge/leaderBoard/c-1?metric=');
    return data.find(({ u_id }: { u_id: number }) => u_id === 200);
  };
  const { value } = await mine();
  await call('POST', '/metric/metric', { metric: 'current_weight', value: 81.4 });
  expect(await mine()).toMatchObject({ value: value + 200 });
});

// On 4 March, "c-2" would begin five days later, on the 9th. Having joined fixes that date, so it
// is still the 9th when the clock shows the 12th. After leaving, the date follows the clock again:
// five days after the 12th is the 17th.
it('a challenge begins on the day that it had when the user joined', async () => {
  const startOf = async (challenge: string) => {
    const { data } = await call('GET', '/api/challenge/active');
    return data.find(({ id }: { id: string }) => id === challenge).info.details.period.from;
  };
  setTime('2026-03-04T12:00');
  await call('POST', '/api/challenge/subscribe/c-2', {});
  // The second one is among those that the sample member has joined before.
  const starts = () => Promise.all([startOf('c-2'), startOf('c-5')]);
  expect(await starts()).toEqual(['2026-03-09', '2026-03-07']);
  setTime('2026-03-12T12:00');
  expect(await starts()).toEqual(['2026-03-09', '2026-03-07']);
  await call('POST', '/api/challenge/unsubscribe/c-2');
  expect(await startOf('c-2')).toBe('2026-03-17');
});

it('has quick workouts and thirty days of challenges that need no equipment, where it says so', async () => {
  const { isolation, categories } = await call('GET', '/api/program/fws');
  const { schedule } = await call('GET', '/api/program/challenge/42?data=full');
  expect(schedule.schedule).toHaveLength(30);
  // Searches the answer's JSON text, so it finds `tools` at any depth. It takes the first entry of
  // each list.
  const needed = (answer: unknown) =>
    new Set([...JSON.stringify(answer).matchAll(/"tools":\["([^"]+)"/g)].map(([, tool]) => tool));
  const nothing = ['No Equipment', 'Yoga mat'];
  // Reads the other way round from most such checks: `nothing` has to contain every tool that was
  // found.
  for (const answer of [...categories, schedule])
    expect(nothing).toEqual(expect.arrayContaining([...needed(answer)]));
  // Shows that the search does find equipment where workouts need it; if it found nothing at all,
  // the loop above would pass too.
  expect(needed(isolation)).toContain('Dumbbells');
});
