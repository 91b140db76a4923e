import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createService } from '../../../service';
import { metricsEndPoints } from '../../api/MetricsEndPoints';
import { date } from '../../platform/dates';
import { replaceFetch } from '../../platform/http';
import { keyValueStore } from '../../platform/keyValueStore';
import { protectedStore } from '../../platform/protectedStore';
import { updateWorkoutLogsState } from '../../services/loggedSets';
import { changeLanguage } from '../../store/actions';
import { fakeTime, settle } from '../../store/actions/testing';
import { followUser } from '../../store/changeOfUser';
import { createAppStore } from '../../store/createStore';
import { persist } from '../../store/persistence';
import { root } from '../../store/root';
import { restoreSetNumbers } from '../../store/setNumbers';
import { showUnsentSets, storeLogs } from '../../store/unsentSets';
import { ThemeProvider, WindowHost } from '../../ui';
import { AddRecordsPopup } from './AddRecordsPopup';
import { noteSavedSets } from './noteSavedSets';
import { ADD_RECORDS_POPUP_TYPES } from './useAddRecordsHooks';

const LUNGE = 74;
const UPLOAD = '/metric/save/user/set/metric';

const service = createService();
const onOpen = jest.fn();
const onClose = jest.fn();

let end: () => Promise<void>;
let persisted: () => Promise<void>;

/** Starts the app with the data stored on the phone, and renders the popup of an exercise on this program day. */
async function start(day = 1, type = 'weight'): Promise<void> {
  root.touched.clear();
  const store = createAppStore(followUser);
  const { restored, flush } = persist(store);
  await restored;
  await showUnsentSets();
  await restoreSetNumbers();
  if (!root.state.appState.user) signIn('member', 200);
  act(() => store.dispatch(changeLanguage(3, false)));
  const { unmount } = render(
    <Provider store={store}>
      <ThemeProvider>
        <WindowHost>
          <AddRecordsPopup
            type={ADD_RECORDS_POPUP_TYPES.icon}
            setType={type}
            workoutData={{ workoutID: LUNGE, sectionID: 32, week: 1, day }}
            name="Lunge"
            onOpen={onOpen}
            onClose={onClose}
            onSaveRecords={noteSavedSets('Workoutoverview')}
          />
        </WindowHost>
      </ThemeProvider>
    </Provider>,
  );
  persisted = flush;
  end = async () => {
    await flush();
    unmount();
  };
}

function signIn(sample: 'member' | 'lite', id: number): void {
  const ac = service.tokenOf(sample);
  act(() => void root.dispatch({ type: 'LoginSucc', data: { ac, user: { id, info: {} } } }));
}

const wait = () => act(settle);
const opener = () => screen.getByRole('button', { name: /Lunge$/, includeHiddenElements: true });
const open = () => fireEvent.press(opener());
const save = () => screen.getByRole('button', { name: /your sets$/ });
const fields = () => screen.getAllByLabelText(/^Set \d, /);
const texts = () => fields().map(({ props }) => props.value);

async function log(...values: string[]): Promise<void> {
  open();
  values.forEach((value, place) => {
    fireEvent.changeText(fields()[place], value);
  });
  fireEvent.press(save());
  await wait();
}

/** The sets that the service has stored, each as "day number repetitions weight". */
async function kept(sample: 'member' | 'lite' = 'member') {
  const { data } = await metricsEndPoints.getUserSets(0, [LUNGE], service.tokenOf(sample));
  return (data.user_sets?.[LUNGE] ?? []).map(({ signature, set_number, set_count, set_weight }) =>
    [signature.split('-')[3], set_number, set_count, set_weight].join(' '),
  );
}

beforeEach(async () => {
  fakeTime();
  await AsyncStorage.clear();
  await protectedStore.remove('session');
  service.reset();
  replaceFetch(service.fetch);
  onOpen.mockClear();
  onClose.mockClear();
});
afterEach(async () => {
  jest.restoreAllMocks();
  await end();
  jest.useRealTimers();
});

test('saved sets are with the service at once; the form is blank again, the readings show them', async () => {
  await start();
  open();
  expect([onOpen.mock.calls.length, texts(), save().props.accessibilityState?.disabled]).toEqual([
    1,
    ['', ''],
    true,
  ]);
  fireEvent.changeText(fields()[0], '١٢');
  fireEvent.changeText(fields()[1], '42.5');
  fireEvent.press(screen.getByText('Add a set'));
  expect(texts()).toEqual(['12', '42.5', '12', '42.5']);
  fireEvent.changeText(fields()[2], '9');
  fireEvent.press(screen.getByText('Add a set'));
  fireEvent.press(screen.getByLabelText('Delete set 2'));
  expect(texts()).toEqual(['12', '42.5', '9', '42.5']);
  fireEvent.press(save());
  await wait();
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(await kept()).toEqual(['1 1 12 42.5', '1 2 9 42.5']);
  open();
  await wait();
  expect(texts()).toEqual(['', '']);
  expect(screen.getByText('Your latest sets')).toBeVisible();
});

test('the latest sets are those of the last workout day, also if they were never sent', async () => {
  await start();
  await log('12', '40');
  const day = date().add(1, 'day');
  jest.setSystemTime(day.valueOf());
  service.fault({ path: UPLOAD, drop: true });
  await log('10', '42');
  jest.setSystemTime(day.add(1, 'day').valueOf());
  open();
  await wait();
  expect(screen.getByText(day.format('DD / MM / YYYY'))).toBeVisible();
  expect(screen.getByText('42')).toBeVisible();
  expect(screen.queryByText('40')).toBeNull();
});

test('who logs each set when it is done keeps them all, also while an upload fails', async () => {
  await start();
  await log('12', '40');
  const repair = service.fault({ path: UPLOAD, drop: true });
  await log('10', '42');
  repair();
  open();
  // The form has only the set that the service doesn't have yet, so that it can be corrected.
  expect(texts()).toEqual(['10', '42']);
  fireEvent.changeText(fields()[0], '11');
  fireEvent.press(save());
  await wait();
  await log('8', '45');
  expect(await kept()).toEqual(['1 1 12 40', '1 2 11 42', '1 3 8 45']);
  expect(root.state.workoutsRecordsState.logs[LUNGE].map(({ set_count }) => set_count)).toEqual([
    '12',
    '11',
    '8',
  ]);
});

test('sets logged after the logs were emptied count on, also after a restart without a line', async () => {
  await start();
  await log('12', '40');
  await log('10', '42');
  act(() => storeLogs({ 73: [] }));
  act(() => void updateWorkoutLogsState());
  await wait();
  act(() => void updateWorkoutLogsState());
  expect(root.state.workoutsRecordsState.logs).toEqual({});
  await log('8', '45');
  act(() => void root.dispatch({ type: 'RESET_LOGS' }));
  await end();
  await start();
  open();
  expect(fields()[0].props.accessibilityLabel).toMatch('Set 4');
  fireEvent.press(screen.getByLabelText('Close'));
  await log('6', '50');
  expect(await kept()).toEqual(['1 1 12 40', '1 2 10 42', '1 3 8 45', '1 4 6 50']);
});

test('an exercise that is logged in turns on two program days loses none of its sets', async () => {
  await start(1);
  await log('12', '40');
  await end();
  await start(2);
  await log('20', '20');
  await end();
  await start(1);
  await log('10', '42');
  // No set is lost if the phone's clock is wrong for a while.
  jest.setSystemTime(date().add(1, 'day').valueOf());
  await log('9', '42');
  jest.setSystemTime(date().subtract(1, 'day').valueOf());
  await log('8', '42');
  expect((await kept()).sort()).toEqual(['1 1 12 40', '1 1 9 42', '1 2 10 42', '1 3 8 42', '2 1 20 20']);
});

test('sets whose answers were lost count once, also after midnight', async () => {
  await start();
  const send = service.fetch;
  replaceFetch(async (...request) => {
    await send(...request);
    throw new TypeError('Failed to fetch');
  });
  await log('12', '40');
  open();
  fireEvent.press(screen.getByText('Add a set'));
  fireEvent.changeText(fields()[2], '10');
  fireEvent.press(save());
  await wait();
  replaceFetch(send);
  jest.setSystemTime(date().add(1, 'day').valueOf());
  open();
  expect(texts()).toEqual(['12', '40', '10', '40']);
  expect(save()).toHaveAccessibleName('Update your sets');
  fireEvent.press(screen.getByText('Add a set'));
  fireEvent.changeText(fields()[4], '8');
  fireEvent.press(save());
  await wait();
  expect(await kept()).toEqual(['1 1 12 40', '1 2 10 40', '1 3 8 40']);
});

test('a set that is logged while another one is being sent goes after it, and both count', async () => {
  await start();
  service.fault({ path: UPLOAD, delay: 5000, times: 1, drop: true });
  await log('12', '40');
  await log('10', '42');
  expect(await kept()).toEqual([]);
  open();
  expect(texts()).toEqual(['', '']);
  fireEvent.press(screen.getByLabelText('Close'));
  await act(() => jest.advanceTimersByTimeAsync(6000));
  expect((await kept()).sort()).toEqual(['1 1 12 40', '1 2 10 42']);
});

test('sets that are still being sent at midnight are not lost when their upload fails', async () => {
  await start();
  service.fault({ path: UPLOAD, delay: 5000, times: 1, status: 500 });
  await log('12', '40');
  jest.setSystemTime(date().add(1, 'day').valueOf());
  await log('10', '42');
  await act(() => jest.advanceTimersByTimeAsync(6000));
  void updateWorkoutLogsState();
  await wait();
  expect((await kept()).sort()).toEqual(['1 1 10 42', '1 1 12 40']);
});

test.each([
  ['fails', { status: 500 }],
  ['ends', {}],
])('an upload that %s while the form is open costs no set', async (_, fault) => {
  await start();
  service.fault({ path: UPLOAD, delay: 5000, times: 1, ...fault });
  await log('12', '40');
  open();
  await act(() => jest.advanceTimersByTimeAsync(6000));
  fireEvent.changeText(fields()[0], '10');
  fireEvent.changeText(fields()[1], '42');
  fireEvent.press(save());
  await wait();
  void updateWorkoutLogsState();
  await wait();
  expect((await kept()).sort()).toEqual(['1 1 12 40', '1 2 10 42']);
});

test('a set that is corrected while it is being sent counts once', async () => {
  await start();
  const repair = service.fault({ path: UPLOAD, drop: true });
  await log('12', '40');
  repair();
  open();
  void updateWorkoutLogsState();
  await wait();
  fireEvent.changeText(fields()[0], '11');
  fireEvent.press(save());
  await wait();
  expect(await kept()).toEqual(['1 1 11 40']);
});

test('an app that is killed before it could write keeps the newest sets and corrections', async () => {
  await start();
  const repair = service.fault({ path: UPLOAD, drop: true });
  await log('12', '40');
  await persisted();
  const written = await AsyncStorage.getItem('WORKOUT_RECORDS');
  open();
  fireEvent.changeText(fields()[0], '11');
  fireEvent.press(screen.getByText('Add a set'));
  fireEvent.press(save());
  await wait();
  await end();
  await AsyncStorage.setItem('WORKOUT_RECORDS', written ?? '');
  await start();
  open();
  expect(texts()).toEqual(['11', '40', '11', '40']);
  repair();
  void updateWorkoutLogsState();
  await wait();
  expect(await kept()).toEqual(['1 1 11 40', '1 2 11 40']);
});

test.each([
  ['refused', { status: 500 }],
  ['lost', { drop: true }],
])('sets whose upload is %s are there to correct, and count once', async (_what, fault) => {
  await start();
  const repair = service.fault({ path: UPLOAD, ...fault });
  await log('12', '40');
  expect(await kept()).toEqual([]);
  open();
  expect(texts()).toEqual(['12', '40']);
  expect(save()).toHaveAccessibleName('Update your sets');
  fireEvent.changeText(fields()[1], '45');
  repair();
  fireEvent.press(save());
  await wait();
  void updateWorkoutLogsState();
  await wait();
  expect(await kept()).toEqual(['1 1 12 45']);
});

test('an app that ends before the answer sends the sets again, and they count once', async () => {
  await start();
  service.fault({ path: UPLOAD, delay: 60_000, times: 1 });
  await log('12', '40');
  await end();
  await start();
  expect(opener()).toHaveAccessibleName('Update your sets, Lunge');
  void updateWorkoutLogsState();
  // In this test the first request outlives the app's end, so it has to time out first.
  await act(() => jest.advanceTimersByTimeAsync(31_000));
  expect(await kept()).toEqual(['1 1 12 40']);
  expect(service.log.filter(({ path }) => path === UPLOAD)).toHaveLength(2);
});

test("another program day's unsent sets aren't in the form, and survive a save that takes their place", async () => {
  await start(2);
  const repair = service.fault({ path: UPLOAD, drop: true });
  await log('12', '40');
  await end();
  await start(4);
  open();
  expect(texts()).toEqual(['', '']);
  expect(save()).toHaveAccessibleName('Log your sets');
  fireEvent.press(screen.getByLabelText('Close'));
  await log('8', '40');
  open();
  expect(texts()).toEqual(['8', '40']);
  repair();
  void updateWorkoutLogsState();
  await wait();
  expect((await kept()).sort()).toEqual(['2 1 12 40', '4 1 8 40']);
});

test('a quick workout that is repeated on another day, still without a line, replaces no earlier set', async () => {
  const OF_NO_DAY = 0;
  await start(OF_NO_DAY);
  const repair = service.fault({ path: UPLOAD, drop: true });
  await log('12', '40');
  open();
  expect(texts()).toEqual(['12', '40']);
  fireEvent.press(screen.getByLabelText('Close'));
  jest.setSystemTime(date().add(1, 'day').valueOf());
  await log('10', '42');
  repair();
  void updateWorkoutLogsState();
  await wait();
  expect((await kept()).sort()).toEqual(['0 1 10 42', '0 1 12 40']);
});

test('a second user of the phone neither sees nor sends the sets of the first', async () => {
  await start();
  const repair = service.fault({ path: UPLOAD, drop: true });
  await log('12', '40');
  act(() => void root.dispatch({ type: 'Logout' }));
  signIn('lite', 212);
  await wait();
  repair();
  void updateWorkoutLogsState();
  open();
  expect(texts()).toEqual(['', '']);
  await wait();
  expect([await kept('lite'), await kept()]).toEqual([[], []]);
  act(() => void root.dispatch({ type: 'Logout' }));
  signIn('member', 200);
  await wait();
  void updateWorkoutLogsState();
  await wait();
  expect([await kept('lite'), await kept()]).toEqual([[], ['1 1 12 40']]);
});

describe('another phone of the same member', () => {
  const LOAD = '/metric/get/user/set';

  /** Logs set 1 on one phone, and starts the app on another one, which doesn't know of it. */
  async function startSecondPhone(): Promise<void> {
    await start();
    await log('12', '40');
    await end();
    await AsyncStorage.clear();
    await start();
  }

  test.each([
    ['before the user types', 0, 1000],
    ['while the user types', 5000, 6000],
    ['after the user has saved', 5000, 0],
    ['after the user has saved, and the phone is full', 5000, 0, true],
  ])('numbers its sets on, if their load ends %s', async (_, delay, pause, isFull = false) => {
    await startSecondPhone();
    if (isFull) jest.spyOn(keyValueStore, 'set').mockRejectedValue(new Error('full'));
    service.fault({ path: LOAD, delay, times: 1 });
    open();
    expect(texts()).toEqual(['', '']);
    fireEvent.changeText(fields()[0], '10');
    await act(() => jest.advanceTimersByTimeAsync(pause));
    expect(texts()).toEqual(['10', '']);
    fireEvent.changeText(fields()[1], '42');
    fireEvent.press(save());
    await act(() => jest.advanceTimersByTimeAsync(6000));
    await log('8', '45');
    expect(await kept()).toEqual(['1 1 12 40', '1 2 10 42', '1 3 8 45']);
  });

  test('numbers its sets on, if a load fails', async () => {
    await startSecondPhone();
    service.fault({ path: LOAD, drop: true, times: 1 });
    await log('10', '42');
    await log('8', '45');
    expect(await kept()).toEqual(['1 1 12 40', '1 2 10 42', '1 3 8 45']);
  });
});
