/*
 * Tests how `API.GetProfile` waits for a long-running operation. Answers are scripted and the
 * clock is fake, since polls are three seconds apart. An order as the answer to the start makes
 * the client poll for the result; the tests then check the outcome, the requests sent and that no
 * timer is left. Callbacks for push messages are collected in `pushes`, where a test can call
 * them.
 */
import { HttpFailure, replaceFetch } from '../platform/http';
import { quietServices, services } from '../runtime/services';
import { resetStore } from '../store/testing';
import { API } from './API';
import { givenAnswers, type SentRequest } from './testing';

const Profile = { subs: [] };
const done = { body: { status: 'done', result: { data: { Profile } } } };
const busy = { body: { status: 'inprogress' } };
/**
 * Status 202 makes the client wait; `o1` then names the order in the polls and the callback in
 * `pushes`.
 */
const order = { status: 202, body: { orderId: 'o1' } };

const isOrder = ({ url }: SentRequest) => url.includes('/operation/');
let pushes: Map<string, () => void>;

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 0, 5) });
  resetStore({ appState: { ac: 'T200', startupdata: { features: ['asyncApi'] } } });
  pushes = new Map();
  Object.assign(services.CloudMessagingManager, {
    addAsyncCallback: (id: string, callback: () => void) => pushes.set(id, callback),
    removeAsyncCallback: (id: string) => pushes.delete(id),
  });
});
afterEach(() => {
  jest.useRealTimers();
  replaceFetch();
  Object.assign(services, quietServices());
});

/** Resolves with the outcome: a rejection would count as unhandled while the clock runs. */
const load = () =>
  API.GetProfile().then(
    (value) => ({ value }),
    (reason) => ({ reason }),
  );

test('waits for the result, refuses a second start meanwhile and allows one afterwards', async () => {
  // One answer per poll: busy at 3 s, a lost one at 6 s, which doesn't end the wait, and the
  // result at 9 s. The second load finds the list empty and gets `done`.
  const results = [busy, 'no answer' as const, done];
  const sent = givenAnswers((request) => (isOrder(request) ? order : (results.shift() ?? done)));
  const first = load();
  expect(await load()).toEqual({ reason: 'Already Running' });
  await jest.advanceTimersByTimeAsync(9000);
  expect(await first).toEqual({ value: { api_type: 'async', data: { Profile } } });
  expect(sent.map(({ url }) => url.replace('http://localhost:4000/async/api', ''))).toEqual([
    '/operation/get_profile?date=2026-01-05&faqs=true',
    ...Array(3).fill('/fetchResult?orderId=o1'),
  ]);
  expect(sent.every(({ headers }) => headers.Authorization === 'Bearer T200')).toBe(true);
  expect(pushes.size).toBe(0);

  const second = load();
  await jest.advanceTimersByTimeAsync(3000);
  expect(await second).toHaveProperty('value');
  expect(jest.getTimerCount()).toBe(0);
});

test('the load of a user who has left does not stand in the way of the next one', async () => {
  givenAnswers((request) => (isOrder(request) ? order : done));
  const first = load();
  // Running operations are told apart by name and token, so the unfinished load under T200 doesn't
  // block the one under T201.
  resetStore({ appState: { ac: 'T201', startupdata: { features: ['asyncApi'] } } });
  const second = load();
  await jest.advanceTimersByTimeAsync(3000);
  expect(await Promise.all([first, second])).toEqual(Array(2).fill({ value: expect.anything() }));
});

test('a push message fetches the result at once', async () => {
  givenAnswers((request) => (isOrder(request) ? order : done));
  const outcome = load();
  await jest.advanceTimersByTimeAsync(100);
  pushes.get('o1')?.();
  // Lets pending promises finish while the clock stays at 100 ms, long before the first poll at
  // 3000 ms.
  await jest.advanceTimersByTimeAsync(0);
  expect(await outcome).toHaveProperty('value');
  expect(jest.getTimerCount()).toBe(0);
});

test.each([
  ['an unknown order', { body: { status: 'notfound' } }, '404 Profile Not found !'],
  ['a result that never comes', busy, expect.any(HttpFailure)],
  ['a result without content', { body: { status: 'done' } }, expect.any(HttpFailure)],
  ['a lost connection', 'no answer' as const, expect.any(HttpFailure)],
])('%s is a failure', async (_name, answer, reason) => {
  const sent = givenAnswers((request) => (isOrder(request) ? order : answer));
  const outcome = load();
  // Polls go out on ticks 1 to 61 and tick 62 gives up, so the endless and the lost case settle
  // only at 186,000 ms. The other two end at the first poll.
  await jest.advanceTimersByTimeAsync(62 * 3000);
  expect(await outcome).toEqual({ reason });
  expect(sent.length).toBeLessThanOrEqual(1 + 61);
});

test('a start that fails frees the name', async () => {
  const sent = givenAnswers(() => 'no answer');
  await load();
  await load();
  // If the name were still taken, the second load would be refused and only one request sent.
  expect(sent).toHaveLength(2);
});
