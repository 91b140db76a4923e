/*
 * Checks how the start-up data is loaded: what an answer changes in the state, what a failure
 * leaves alone, and when several callers share one request. Sharing ends when another user signs
 * in or when a caller has waited five seconds.
 */
import { replaceFetch } from '../../platform/http';
import { resetStore } from '../testing';
import { getStartupData } from './index';
import { fakeTime, serve } from './testing';

const navigation = { navigate: jest.fn() };

it('orders an update, and takes the order back', async () => {
  const store = resetStore();
  serve({ 'GET /startupdata': { body: { force_update: true } } });
  // Also where there is no screen yet to navigate from.
  expect(await store.dispatch(getStartupData())).toBe(true);
  expect(store.getState().appState.force_update_message).toMatchObject({
    title: 'تحديث جديد',
    goToParams: { url: expect.stringContaining('https://') },
  });
  // With a navigation object, the same answer also opens the Intro screen.
  await store.dispatch(getStartupData(navigation));
  expect(navigation.navigate).toHaveBeenCalledWith('Intro');

  serve({ 'GET /startupdata': { body: { cdn: 'https://c/' } } });
  await store.dispatch(getStartupData(navigation));
  const { appState } = store.getState();
  expect(appState).toMatchObject({ startupdata: { cdn: 'https://c/' }, startupDataCallStatus: true });
  // An answer without force_update must remove the earlier message, or the user would stay locked
  // out after the order is withdrawn.
  expect(appState.force_update_message).toBeUndefined();
});

it('ends no loader: the one that shows belongs to another request', async () => {
  for (const reply of ['no answer' as const, { body: {} }]) {
    const store = resetStore();
    serve({ 'GET /startupdata': reply });
    // The loader is started by hand, as if by another request, and must outlast both a failure and
    // a success.
    store.dispatch({ type: 'Busy' });
    await store.dispatch(getStartupData());
    expect(store.getState().appState.busy).toBe(true);
  }
});

// The columns are the connection, the number of requests and the call status. A request that fails
// sets the status to false; without a connection none is sent and the status stays undefined.
it.each([
  [true, 1, false],
  [false, 0, undefined],
])('keeps the last data when it fails; connected: %s', async (isConnected, requests, status) => {
  const store = resetStore({ appState: { startupdata: { cdn: 'https://c/' } } });
  store.dispatch({ type: 'CONNECTION_CHANGED', isConnected });
  const calls = serve({ 'GET /startupdata': 'no answer' });
  expect(await store.dispatch(getStartupData(navigation))).toBe(false);
  expect(calls).toHaveLength(requests);
  const { startupdata, startupDataCallStatus } = store.getState().appState;
  expect([startupdata, startupDataCallStatus]).toEqual([{ cdn: 'https://c/' }, status]);
});

it('is one request for all who ask meanwhile, unless another user has signed in', async () => {
  const store = resetStore({ appState: { ac: 'T1' } });
  const calls = serve({ 'GET /startupdata': { body: { cdn: 'https://c/' } } });
  const ask = () => store.dispatch(getStartupData());
  const first = [ask(), ask()];
  store.dispatch({ type: 'Logout' });
  store.dispatch({ type: 'LoginSucc', data: { ac: 'T2', user: { id: 2, info: {} } } });
  // Four callers make two requests. The first pair shares the one sent with T1, whose answer comes
  // after T2 has signed in and so counts for neither; the second pair shares the one with T2.
  expect(await Promise.all([...first, ask(), ask()])).toEqual([false, false, true, true]);
  expect(calls.map(({ token }) => token)).toEqual(['T1', 'T2']);
  expect(store.getState().appState.startupDataCallStatus).toBe(true);
});

it('is asked for anew by whoever has waited five seconds for an answer that may be lost', async () => {
  fakeTime();
  const store = resetStore();
  let count = 0;
  // The first request stays open for good, and later ones are answered at once.
  replaceFetch(() =>
    ++count === 1 ? new Promise(() => undefined) : Promise.resolve(Response.json({ cdn: 'https://c/' })),
  );
  void store.dispatch(getStartupData());
  // Joins the open request at first. After 4000 ms there is still one request; at 5000 ms this
  // caller sends a second, which succeeds.
  const later = store.dispatch(getStartupData());
  await jest.advanceTimersByTimeAsync(4000);
  expect(count).toBe(1);
  await jest.advanceTimersByTimeAsync(1000);
  expect([await later, count]).toEqual([true, 2]);
  jest.useRealTimers();
});
