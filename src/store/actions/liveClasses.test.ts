import { createService } from '../../../service';
import { replaceFetch } from '../../platform/http';
import { resetStore } from '../testing';
import { getLiveClasses, setClassLabelStatus } from '.';

const service = createService();

let store: ReturnType<typeof resetStore>;
const liveClasses = () => store.getState().liveClassesState;
const answer = (body: unknown) => service.fault({ path: '/api/sessions/', status: 200, body });

beforeEach(() => {
  service.reset();
  replaceFetch(service.fetch);
  store = resetStore({ appState: { ac: service.tokenOf('member') } });
});
afterAll(() => replaceFetch());

test.each([
  [
    'an all-day class gets one id for each day',
    [
      { id: 12, day: 2, allDay: true },
      { id: 12, day: 4, actual_day: 5, allDay: true },
    ],
    [{ id: '12#class-day-2', extra_days: 1 }, { id: '12#class-day-5' }],
  ],
  [
    'two on one day leave no days between',
    [
      { id: 1, day: 3 },
      { id: 2, day: 3 },
    ],
    [{ id: 1, extra_days: 0 }, { id: 2 }],
  ],
  ['a single one counts to the end of the week', [{ id: 1, day: 5 }], [{ id: 1, extra_days: 2 }]],
  ['there may be none', [], []],
])('reloading: %s', async (_, sessions, expected) => {
  answer({ sessions });
  expect(await store.dispatch(getLiveClasses(true, true, false))).toBe(true);
  expect(liveClasses().classes?.sessions).toMatchObject(expected);
  expect(store.getState().appState.silentBusy).toBe(false);
});

test('only what was never loaded is fetched without a reload', async () => {
  answer({ sessions: [{ id: 12, day: 2, allDay: true }] });
  store = resetStore();
  await store.dispatch(getLiveClasses());
  await store.dispatch(getLiveClasses());
  expect(service.log).toHaveLength(1);
  expect(liveClasses().classes).toEqual({ sessions: [{ id: 12, day: 2, allDay: true }] });
});

test.each([
  ['a lost connection', { drop: true }],
  ['an answer without classes', { status: 200, body: {} }],
])('%s ends the reload with an error', async (_, fault) => {
  service.fault({ path: '/api/sessions/', ...fault });
  expect(await store.dispatch(getLiveClasses(true))).toBe(false);
  expect(store.getState().appState).toMatchObject({ busy: false, error: 'حدث خطأ!' });
});

test('an ended class is kept apart from the labels', () => {
  store.dispatch(setClassLabelStatus(1, 'live'));
  store.dispatch(setClassLabelStatus(1, 'ended'));
  expect(liveClasses()).toMatchObject({
    classesStatus: [{ id: 1, status: 'live' }],
    endedClasses: [{ id: 1, status: 'ended' }],
  });
});
