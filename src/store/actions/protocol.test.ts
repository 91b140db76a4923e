/*
 * Checks how `request` and `later` treat a user who signs out before the outcome, and how
 * `request` repeats a failed call. The tests hold an answer back or move a fake clock, change the
 * sign-in state where that matters, and then look at the result, the callbacks and the dispatched
 * actions. The store is set up before the call, because the user is remembered when the request or
 * the pause starts.
 */
import { resetStore } from '../testing';
import { later, request } from './protocol';
import { fakeTime, serve } from './testing';

/** An answer that the test gives when it wants to. */
function pending() {
  // A promise runs its executor at once, so both placeholders are replaced before `pending`
  // returns.
  let answer: (value: string) => void = () => undefined;
  let refuse: (reason: string) => void = () => undefined;
  const promise = new Promise<string>((resolve, reject) => {
    answer = resolve;
    refuse = reject;
  });
  return { call: () => promise, answer, refuse };
}

beforeEach(() => serve({}));
afterEach(() => jest.useRealTimers());

describe('a late answer', () => {
  it.each(['answer', 'refuse'] as const)(
    'is dropped when its user has signed out meanwhile: %s',
    async (end) => {
      const store = resetStore({ appState: { ac: 'T1' } });
      const late = pending();
      const heard = jest.fn();
      const call = jest.fn(late.call);
      const outcome = request(store.dispatch, { call, retries: 3, onSuccess: heard, onFailure: heard });

      store.dispatch({ type: 'Logout' });
      late[end]('x');

      expect(await outcome).toBe(false);
      expect(heard).not.toHaveBeenCalled();
      // Three retries are allowed, but a refusal after the sign-out uses none of them.
      expect(call).toHaveBeenCalledTimes(1);
    },
  );

  it('is kept when nobody was signed in at its sending', async () => {
    const store = resetStore();
    const late = pending();
    const onSuccess = jest.fn();
    const outcome = request(store.dispatch, { call: late.call, onSuccess });

    store.dispatch({ type: 'LoginSucc', data: { ac: 'T1', user: { id: 1 } } });
    late.answer('x');

    expect(await outcome).toBe(true);
    expect(onSuccess).toHaveBeenCalledWith('x');
  });
});

it('starts no postponed step for a user who has signed out', () => {
  fakeTime();
  const store = resetStore({ appState: { ac: 'T1' } });
  const step = jest.fn();
  later(500, step);
  store.dispatch({ type: 'Logout' });
  jest.advanceTimersByTime(500);
  expect(step).not.toHaveBeenCalled();
});

it('tries again after the pause, with the loader, and reports one failure', async () => {
  fakeTime();
  const store = resetStore({ appState: { ac: 'T1' } });
  const onFailure = jest.fn();
  const call = jest.fn().mockRejectedValue('no');
  const outcome = request(store.dispatch, { busy: 'Busy2', call, retries: 2, pause: 1000, onFailure });

  await jest.advanceTimersByTimeAsync(999);
  expect(call).toHaveBeenCalledTimes(1);
  // 999 + 1001 = 2000 ms, which covers both pauses of 1000 ms.
  await jest.advanceTimersByTimeAsync(1001);

  expect(await outcome).toBe(false);
  // Two retries make three attempts, each with its own loader action, while `onFailure` waits for
  // the last.
  expect(store.actions).toEqual(Array(3).fill({ type: 'Busy2' }));
  expect(onFailure).toHaveBeenCalledTimes(1);
});
