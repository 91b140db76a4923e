import { HttpClient, replaceFetch } from '../platform/http';
import * as network from '../platform/network';
import { root } from '../store/root';
import { resetStore } from '../store/testing';
import { watchNetwork } from './networkStatus';

jest.mock('../platform/network', () => ({ watchConnection: jest.fn(() => () => undefined) }));

const answers: ((isAnswered: boolean) => void)[] = [];
const isConnected = () => root.state.network.isConnected;
const settle = () => jest.advanceTimersByTimeAsync(0);

let end: () => void;
let tell: (hasNetwork: boolean) => void;

beforeEach(() => {
  jest.useFakeTimers();
  resetStore();
  answers.length = 0;
  replaceFetch(
    (_url, { signal }) =>
      new Promise((resolve, reject) => {
        signal?.addEventListener('abort', reject);
        answers.push((isAnswered) =>
          isAnswered ? resolve(new Response('', { status: 503 })) : reject(new Error()),
        );
      }),
  );
  end = watchNetwork();
  [[tell]] = jest.mocked(network.watchConnection).mock.calls.slice(-1) as [[typeof tell]];
});
afterEach(() => {
  end();
  jest.useRealTimers();
});

test('the service is asked every ten seconds; any answer means a connection', async () => {
  await jest.advanceTimersByTimeAsync(10_000);
  answers[0](false);
  await settle();
  expect(isConnected()).toBe(false);
  await jest.advanceTimersByTimeAsync(10_000);
  answers[1](true);
  await settle();
  expect(isConnected()).toBe(true);
});

test('a late answer says nothing about now, and one that never comes is a failure', async () => {
  await jest.advanceTimersByTimeAsync(20_000);
  answers[1](true);
  await settle();
  answers[0](false);
  await settle();
  expect(isConnected()).toBe(true);
  await jest.advanceTimersByTimeAsync(71_000);
  expect(isConnected()).toBe(false);
});

test('a phone without network is offline at once, and back only when the service answers', async () => {
  tell(false);
  expect(isConnected()).toBe(false);
  tell(true);
  expect(isConnected()).toBe(false);
  answers[0](true);
  await settle();
  expect(isConnected()).toBe(true);
});

test('a request without an answer has the connection checked at once, by a single ping', async () => {
  const load = () => new HttpClient().get('/program').catch(() => undefined);
  void load();
  void load();
  answers[0](false);
  answers[1](false);
  await settle();
  expect(answers).toHaveLength(3);
  answers[2](false);
  await settle();
  expect([isConnected(), answers.length]).toEqual([false, 3]);
});
