/*
 * Runs the quick-workout actions against a local service in place of the network, and checks what
 * they leave in the store. Before each test the service is reset and takes over `fetch`; the tests
 * then build a store with the data they need, and some have the service fail, delay or replace an
 * answer. What happened is read from the resolved value, the state and, where no request may be
 * sent, the service's log.
 */
import { createService } from '../../../service';
import { replaceFetch } from '../../platform/http';
import { State } from '../state';
import { resetStore } from '../testing';
import { assignRandomFW, clearChallenge, getWorkoutsFeedCategories, getWorkoutsPreviewCard } from '.';
import { fakeTime } from './testing';

const service = createService();

let store: ReturnType<typeof resetStore>;
const types = () => store.actions.map(({ type }) => type);
const appState = () => store.getState().appState;

beforeEach(() => {
  service.reset();
  replaceFetch(service.fetch);
  store = resetStore({ appState: { ac: service.tokenOf('member') } });
});
afterEach(() => jest.useRealTimers());
afterAll(() => replaceFetch());

const feed = [{ id: 'single', type: 'single' }] as never;

test('a stored feed is offered again without a request', async () => {
  store = resetStore({ fwsState: { workoutfeed: feed } });
  expect(await store.dispatch(getWorkoutsFeedCategories())).toBe(true);
  // The empty log shows that the feed came from the store alone.
  expect(service.log).toEqual([]);
  expect(store.getState().fwsState.workoutfeed).toEqual(feed);
});

test.each([
  ['SilentBusy', true, false],
  ['Busy', true, true],
  ['Busy', false, false],
])('a feed that fails under "%s" leaves what there is, and an error', async (busy, reload, showBusy) => {
  // Without `reload`, a stored feed would be offered again and no request could fail, so that case
  // has to start with none.
  const stored = { workoutfeed: reload ? feed : null, previewCards: [{ id: 1, items: [] }] };
  store = resetStore({ appState: { ac: service.tokenOf('member') }, fwsState: stored });
  // The fault is used up by the first call, so the same action succeeds when it is repeated below.
  service.fault({ path: '/api/program/fws', drop: true, times: 1 });

  expect(await store.dispatch(getWorkoutsFeedCategories(reload, showBusy))).toBe(false);
  expect(types()).toContain(busy);
  // The preview cards are emptied only once a new feed has come, so a failed reload has to keep
  // them too.
  expect(store.getState().fwsState).toMatchObject(stored);
  expect(appState()).toMatchObject({ busy: false, silentBusy: false, error: 'حدث خطأ!' });

  // A reloaded feed drops the loaded days of its challenges.
  expect(await store.dispatch(getWorkoutsFeedCategories(reload, showBusy))).toBe(true);
  expect(State.getWorkoutsFeedCategories()).toHaveLength(3);
  expect(State.getWorkoutsPreviewCards()).toHaveLength(reload ? 0 : 1);
});

test('a preview card is fetched once, or again at the end of the list', async () => {
  const cards = [
    { id: 41, items: [] },
    { id: 42, items: [] },
  ];
  store = resetStore({ fwsState: { previewCards: cards } });
  service.fault({
    path: '/api/program/challenge/41',
    status: 200,
    body: { program: { info: {} }, schedule: { schedule: [] } },
  });

  // The id is text here and a number in the store, and the two still have to match.
  expect(await store.dispatch(getWorkoutsPreviewCard('challenges', '41'))).toBe(true);
  expect(service.log).toEqual([]);
  expect(store.getState().fwsState.previewCards).toEqual(cards);

  expect(await store.dispatch(getWorkoutsPreviewCard('challenges', 41, true))).toBe(true);
  // The old 41 is taken out of 41, 42 and the new one is put at the end. The served body names no
  // id, so the 41 has to come from the request.
  expect(store.getState().fwsState.previewCards?.map(({ id }) => id)).toEqual([42, 41]);
  expect(appState().busy).toBe(false);
});

test.each([
  [true, [42]],
  [false, [41, 42]],
])('ending a challenge with status %s ends the loader too', async (status, left) => {
  const currentChallenges = [{ challenge_id: 41 }, { challenge_id: 42 }];
  store = resetStore({ fwsState: { currentChallenges } });
  service.fault({ path: '/api/program/challenge/41', method: 'DELETE', status: 200, body: { status } });

  // With `false` the service has answered but not ended the challenge: the entry stays, and the
  // action resolves `false` although no request failed.
  expect(await store.dispatch(clearChallenge('41'))).toBe(status);
  expect(store.getState().fwsState.currentChallenges?.map((entry) => entry.challenge_id)).toEqual(left);
  expect(appState().busy).toBe(false);
});

test("today's quick workout is today's by the local clock", async () => {
  // Just after midnight in Cairo it is still yesterday in UTC.
  fakeTime(new Date(2026, 2, 1, 0, 30));
  const items = [{ title: 'Legs', items: [{ elementId: 601 }] }];
  store = resetStore({
    appState: { ac: service.tokenOf('member'), user: { id: 200, info: {} } },
    fwsState: { workoutfeed: [{ type: 'single', items }] as never, lastRandomFWId: 601 },
  });
  const assigned = store.dispatch(assignRandomFW('assign', 'dumbell', 'Legs'));
  // This is read before the request is awaited, so the assignment has to be in the store at once.
  // The feed holds a single item, which makes the random pick certain. Months count from 0 in
  // `Date`, so month 2 above is March.
  expect(appState().user?.info?.randomFW).toEqual({ id: 601, endAt: '2026-03-01 23:59:59' });
  // It was done before, but counts as open again once it is assigned.
  expect(State.isRandomFWFinished(601)).toBe(false);
  await assigned;
  await store.dispatch(assignRandomFW('reset', '', ''));
  expect(appState().user?.info?.randomFW).toEqual({});
});

test('the late answer to an assignment that was taken back changes nothing', async () => {
  fakeTime();
  store = resetStore({ appState: { ac: service.tokenOf('member'), user: { id: 200, info: {} } } });
  // Only one request is delayed. The assignment takes it, so the reset that follows is answered
  // first.
  service.fault({ path: '/api/user/info', delay: 5000, times: 1 });
  const assigned = store.dispatch(assignRandomFW('assign', 'none', ''));
  expect(appState().user?.info?.randomFW).toHaveProperty('endAt');
  await store.dispatch(assignRandomFW('reset', '', ''));
  await jest.advanceTimersByTimeAsync(5000);
  expect(await assigned).toBe(true);
  expect(appState().user?.info?.randomFW).toEqual({});
  // The user began with an empty `info`, so `gender` must have come with an answer. Answers are
  // still stored, then, and just the quick workout keeps the later choice.
  expect(appState().user?.info).toHaveProperty('gender');
});
