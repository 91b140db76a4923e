/*
 * Runs the move to the next week, and a saved swap, against a service whose log of requests can be
 * counted. The tests check that one confirmation leads to one move, even if answers are lost, late
 * or refused or the user changes meanwhile. Each test starts with a fresh store and a reset
 * service, then uses `settle` to let the reload after a move finish before it counts or ends.
 */
import { createService } from '../../../service';
import { replaceFetch } from '../../platform/http';
import { runtime } from '../../runtime/values';
import { resetStore } from '../testing';
import { loadSubs, moveToNextWeek, subUpdateInfo } from '.';
import { fakeTime, settle } from './testing';

const service = createService();
const MOVE = '/api/sub/moveweek';
const PROFILE = '/api/get_profile';

let store: ReturnType<typeof resetStore>;
const requests = (path: string) => service.log.filter((request) => request.path === path);
/**
 * These ids come back in the body of the move request, as `sub_id` 7 and `program_id` 203.
 */
const subs = [{ id: 7, program_id: 203, program: { id: 203 } }];

beforeEach(() => {
  // The reloads leave timers behind, which these tests don't wait for.
  fakeTime();
  service.reset();
  replaceFetch(service.fetch);
  store = resetStore({ appState: { ac: service.tokenOf('member') }, subsState: { subs } });
  // Every move is accepted with a fixed answer, so the tests before the `describe` count requests
  // and don't look at the week.
  service.fault({ path: MOVE, status: 200, body: { status: true } });
});
afterEach(() => jest.useRealTimers());
afterAll(() => replaceFetch());

test('the next week: one confirmation, one request, one reload', async () => {
  // Both are dispatched before either has an answer, so the second has to join the first.
  const outcomes = await Promise.all([store.dispatch(moveToNextWeek()), store.dispatch(moveToNextWeek())]);
  expect(outcomes).toEqual([true, true]);
  expect(requests(MOVE).map(({ body }) => body)).toEqual([{ sub_id: 7, program_id: 203, feedback: null }]);
  await settle();
  expect(requests(PROFILE)).toHaveLength(1);

  // Once the reload is through, a confirmation counts as a new move.
  await store.dispatch(moveToNextWeek());
  expect(requests(MOVE)).toHaveLength(2);
  await settle();
});

// The move is accepted, but the reload fails. The second confirmation therefore asks for the
// profile again (2 requests) and sends no second move (still 1).
test('until the moved program is there, another confirmation only reloads', async () => {
  const reconnect = service.fault({ path: PROFILE, drop: true });
  await store.dispatch(moveToNextWeek());
  await settle();
  expect(await store.dispatch(moveToNextWeek())).toBe(false);
  await settle();
  expect(requests(MOVE)).toHaveLength(1);
  expect(requests(PROFILE)).toHaveLength(2);

  // Any load that began after the move will do.
  reconnect();
  await store.dispatch(loadSubs());
  await store.dispatch(moveToNextWeek());
  expect(requests(MOVE)).toHaveLength(2);
  await settle();
});

test('an app that ended before the moved program was there remembers the move', async () => {
  await store.dispatch(moveToNextWeek());
  await settle();
  expect(store.getState().appState.isWeekMoved).toBe(false);

  // Sets the mark by hand, as an app would find it that ended between the move and the reload. The
  // next confirmation only reloads, which clears the mark, and the one after it moves again.
  store.dispatch({ type: 'RESET_SINGLE_STATE_VALUE', data: { key: 'isWeekMoved', resetValue: true } });
  await store.dispatch(moveToNextWeek());
  expect(requests(MOVE)).toHaveLength(1);
  await settle();
  await store.dispatch(moveToNextWeek());
  expect(requests(MOVE)).toHaveLength(2);
  await settle();
});

/** The stand-in answers, but the first answer for a path is lost or late. */
function spoilFirst(path: string, spoil: (answer: Response) => Promise<Response>) {
  let isFirst = true;
  replaceFetch(async (url, init) => {
    // The service handles the request before its answer is spoilt. A rejection from `spoil` thus
    // means a move that was carried out without the app knowing.
    const answer = await service.fetch(url, init);
    if (!isFirst || !url.includes(path)) return answer;
    // Cleared before `spoil` runs, so that later requests for the path get their answers while the
    // first is still held.
    isFirst = false;
    return spoil(answer);
  });
}

describe('with a service that really moves', () => {
  const week = () => store.getState().subsState.subs?.[0].range?.follow?.week;
  let before = 0;

  beforeEach(async () => {
    // Takes away the fixed answer to moves, so that the service changes the week itself.
    service.reset();
    await store.dispatch(loadSubs());
    before = week() ?? 0;
  });

  test('a load that began before the move is asked again: the old week must not come back', async () => {
    let release = () => {};
    const held = new Promise<void>((resolve) => {
      release = resolve;
    });
    // The first profile answer is made before the move, with the old week, but arrives only after
    // `release`. The load must then ask again and end at `before + 1`.
    spoilFirst(PROFILE, (answer) => held.then(() => answer));
    const earlier = store.dispatch(loadSubs());
    await settle();
    await store.dispatch(moveToNextWeek());
    await settle();
    release();
    expect(await earlier).toBe(true);
    expect(week()).toBe(before + 1);
    await settle();
  });

  test.each([
    ['carried out', true],
    ['not carried out', false],
  ])('a move whose answer was lost is looked up before another is sent: %s', async (_, isCarriedOut) => {
    // Here the service has moved and only the answer is lost. In the other case the request is
    // dropped once and nothing has moved.
    if (isCarriedOut) spoilFirst(MOVE, () => Promise.reject(new TypeError('Failed to fetch')));
    else service.fault({ path: MOVE, drop: true, times: 1 });
    expect(await store.dispatch(moveToNextWeek())).toBe(false);
    expect(store.getState().appState).toMatchObject({
      global_message: { body: expect.stringContaining('بالانترنت') },
      isServerScheduleDue: true,
    });

    expect(await store.dispatch(moveToNextWeek())).toBe(true);
    await settle();
    expect(week()).toBe(before + 1);
    // Both cases end one week further. The second confirmation finds the finished move and sends
    // nothing, or finds none and sends the second request.
    expect(requests(MOVE)).toHaveLength(isCarriedOut ? 1 : 2);
  });
});

test("a refused move shows the server's words and may be tried again", async () => {
  const refusal = { error: 'no_week', error_description: 'No week left' };
  const end = service.fault({ path: MOVE, status: 400, body: refusal });
  expect(await store.dispatch(moveToNextWeek())).toBe(false);
  expect(store.getState().appState.global_message?.body).toBe('No week left');
  // A refusal means that nothing has changed, so no reload follows.
  expect(requests(PROFILE)).toHaveLength(0);
  end();
  expect(await store.dispatch(moveToNextWeek())).toBe(true);
  await settle();
});

test('a move goes only for the user who has asked for it', async () => {
  // The user changes while the program is being loaded, before the move is sent. The confirmation
  // must not then move the new user's program.
  spoilFirst('/workout_program', async (answer) => {
    store.dispatch({ type: 'Logout' });
    store.dispatch({ type: 'LoginSucc', data: { ac: service.tokenOf('free'), user: { id: 2, info: {} } } });
    return answer;
  });
  expect(await store.dispatch(moveToNextWeek())).toBe(false);
  expect(requests(MOVE)).toEqual([]);
  await settle();
});

test('a swap is saved for the program of the last load, and ends with the reload', async () => {
  store = resetStore({ appState: { ac: service.tokenOf('member') } });
  // The store has no subscriptions here, so the `sub_id` of the request can only come from this
  // value.
  runtime.currentSubId = 7;
  service.fault({ path: '/api/sub/info', status: 200, body: { status: true } });
  const swap = store.dispatch(subUpdateInfo({ swaps: [] }));
  // Checked before the first `await`: the swap is shown as started before any answer is there.
  expect(store.getState().subsState.startWorkoutSwap).toBe('START');
  expect(await swap).toBe(true);
  expect(requests('/api/sub/info')[0].body).toEqual({ sub_id: 7, info: { swaps: [] } });
  await settle();
  expect(store.getState().subsState.startWorkoutSwap).toBe('FINISHED');
});
