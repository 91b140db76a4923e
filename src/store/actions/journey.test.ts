import { createService } from '../../../service';
import { SAMPLE_PASSWORD } from '../../../service/accounts/samples';
import { replaceFetch } from '../../platform/http';
import { State } from '../state';
import { doneDay, resetStore } from '../testing';
import { loadSubs, login, subFollow } from './index';
import { fakeTime, settle } from './testing';

const service = createService();

beforeEach(() => {
  fakeTime();
  replaceFetch(service.fetch);
});
afterEach(() => {
  jest.useRealTimers();
  replaceFetch();
});

it('a member signs in, sees the program and finishes a day', async () => {
  const store = resetStore();
  expect(await store.dispatch(login('sara@example.com', SAMPLE_PASSWORD))).toBe(true);
  expect(await store.dispatch(loadSubs())).toBe(true);
  await settle();
  const { id, program_id: programId = 0, range } = State.getDefaultSub();
  const today = range?.follow ?? { day: 0, week: 0 };
  expect(
    State.getSchdEntry(State.getDefaultSub(), today.day, today.week, 'Workout')?.sections?.length,
  ).toBeGreaterThan(0);

  expect(await store.dispatch(subFollow(doneDay({ programId, ...today })))).toBe('accepted');
  await jest.advanceTimersByTimeAsync(500);
  await settle();
  expect(State.getDefaultSub().range?.follow).toEqual({ ...today, day: today.day + 1 });
  expect(store.getState().appState.endedDays).toMatchObject([{ ...today, sub_id: id }]);
});

it('what was under way at a sign-out never reaches the next user', async () => {
  const store = resetStore({ appState: { ac: service.tokenOf('member') } });
  const load = store.dispatch(loadSubs());
  store.dispatch({ type: 'Logout' });
  expect(await store.dispatch(login('free@example.com', SAMPLE_PASSWORD))).toBe(true);
  expect(await load).toBe(false);
  await settle();
  expect(State.getSubs()).toEqual([]);
});
