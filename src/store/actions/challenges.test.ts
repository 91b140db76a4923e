import { createService } from '../../../service';
import { spoil } from '../../api/faults';
import type { ChallengeDetails } from '../../api/records';
import { date } from '../../platform/dates';
import { replaceFetch } from '../../platform/http';
import { resetStore } from '../testing';
import { getAllChallenges, subscribeChallenge, unsubscribeChallenge, uploadInbody } from '.';

const service = createService();
const ACTIVE = '/api/challenge/active';

const challenge = (id: string, startsIn = 1): ChallengeDetails => ({
  id,
  info: { details: { period: { from: date().add(startsIn, 'day').toISOString() } } },
});
const row = (group_id: string, status: number) => ({ id: 900, group_id, status });
const ids = (list: { id: unknown }[]) => list.map(({ id }) => id);

let store: ReturnType<typeof resetStore>;
const lists = () => store.getState().challengesState;

beforeEach(() => {
  service.reset();
  replaceFetch(service.fetch);
  store = resetStore({ appState: { ac: service.tokenOf('member') } });
});
afterAll(() => replaceFetch());

test.each([
  ['a left challenge is gone', [row('A', 5)], ['B'], [], 0],
  ['whichever row says so', [row('A', 2), row('B', 5)], [], ['A'], 1],
  ['unless the user has joined it again', [row('A', 5), row('A', 1)], ['B'], ['A'], 1],
])('loading: %s', async (_, user_subscriptions, open, joined, rows) => {
  const data = [challenge('A'), challenge('B'), challenge('started', -1)];
  service.fault({ path: ACTIVE, status: 200, body: { status: true, data, user_subscriptions } });
  const done = jest.fn();

  expect(await store.dispatch(getAllChallenges(done))).toBe(true);
  expect(ids(lists().challenges)).toEqual(open);
  expect(ids(lists().subscriptionsChallenges)).toEqual(joined);
  expect(lists().user_subscriptions).toHaveLength(rows);
  expect(done).toHaveBeenCalledTimes(1);
});

test('partner users may still join a week after the start', async () => {
  const info = { specialUser: true, entity_id: 'VELTO202308' };
  store = resetStore({ appState: { ac: 'T', user: { id: 1, info } } });
  const data = [challenge('6 days ago', -6), challenge('8 days ago', -8)];
  service.fault({ path: ACTIVE, status: 200, body: { status: true, data, user_subscriptions: [] } });

  await store.dispatch(getAllChallenges());
  expect(ids(lists().challenges)).toEqual(['6 days ago']);
});

test.each([
  ['a refusal', { status: 200, body: { status: false, errors: ['No'] } }],
  ['an answer without subscriptions', { status: 200, body: { status: true, data: [] } }],
  ['a lost connection', { drop: true }],
])('%s keeps the stored lists, and the caller hears of the end', async (_, fault) => {
  store = resetStore({ challengesState: { challenges: [challenge('A')] } });
  service.fault({ path: ACTIVE, ...fault });
  const done = jest.fn();

  expect(await store.dispatch(getAllChallenges(done))).toBe(false);
  expect(ids(lists().challenges)).toEqual(['A']);
  expect(done).toHaveBeenCalledTimes(1);
});

test('joining and leaving move the challenge between the lists', async () => {
  const own = challenge('A');
  store = resetStore({ challengesState: { challenges: [own] } });
  service.fault({
    path: '/api/challenge/subscribe/A',
    status: 200,
    body: { status: true, item: row('A', 2) },
  });
  service.fault({ path: '/api/challenge/unsubscribe/A', status: 200, body: { status: true } });
  const done = jest.fn();

  expect(await store.dispatch(subscribeChallenge(own, done, { challenge_answers: [1] }))).toBe(true);
  expect(service.log[0].body).toEqual({ challenge_answers: [1] });
  expect(lists()).toMatchObject({ challenges: [], user_subscriptions: [{ challenge_id: 'A' }] });

  expect(await store.dispatch(unsubscribeChallenge(own, done))).toBe(true);
  expect(lists()).toMatchObject({ challenges: [own], user_subscriptions: [], subscriptionsChallenges: [] });
  expect(done).toHaveBeenCalledTimes(2);
});

test('a refused join changes nothing and says so', async () => {
  service.fault({ path: '/api/challenge/subscribe/*', status: 200, body: { status: false } });
  const done = jest.fn();
  expect(await store.dispatch(subscribeChallenge(challenge('A'), done))).toBe(false);
  expect(done).not.toHaveBeenCalled();
  expect(lists().user_subscriptions).toEqual([]);
});

test('a join or a leave whose answer was lost has worked; one that never arrived has not', async () => {
  const [open] = [challenge('c-3', 12)];
  store = resetStore({
    appState: { ac: service.tokenOf('member') },
    challengesState: { challenges: [open] },
  });
  const isIn = () => lists().user_subscriptions.some(({ challenge_id }) => challenge_id === 'c-3');
  const steps = [
    [subscribeChallenge, '/api/challenge/subscribe/c-3'],
    [unsubscribeChallenge, '/api/challenge/unsubscribe/c-3'],
  ] as const;
  for (const [change, path] of steps) {
    const before = isIn();
    replaceFetch(service.fetch);
    service.fault({ path, drop: true, times: 1 });
    expect([await store.dispatch(change(open)), isIn()]).toEqual([false, before]);
    spoil(service, path, 'carried out, answer lost');
    expect([await store.dispatch(change(open)), isIn()]).toEqual([true, !before]);
  }
});

test('the upload of a body-composition sheet hands over what it got', async () => {
  const done = jest.fn();
  const path = '/social/api/v1/inbody/base64';
  service.fault({ path, status: 200, body: { status: false, errors: ['Unreadable'] } });
  service.fault({ path, status: 200, body: { status: true, user_info: { fat: 20 } }, times: 1 });

  expect(await uploadInbody('iVBOR', done)).toBe(true);
  expect(await uploadInbody('iVBOR', done)).toBe(false);
  service.fault({ path, status: 200, body: { status: false } });
  expect(await uploadInbody('iVBOR', done)).toBe(false);
  expect(done.mock.calls).toEqual([
    [{ result: { fat: 20 } }],
    [{ error: ['Unreadable'] }],
    [{ error: 'حدث خطأ!' }],
  ]);
});
