import { fireEvent, screen } from '@testing-library/react-native';
import type { SetLogs } from '../../../api/records';
import { translate } from '../../../i18n';
import { fakeTime } from '../../../store/actions/testing';
import { root } from '../../../store/root';
import { events, openOnline, press, service, wait } from '../../../widgets/screen/testing';
import { WorkoutDetails } from '../exercise/WorkoutDetails';
import { MuscleDetails } from './MuscleDetails';
import { WeightLoggingPerformance } from './WeightLoggingPerformance';

jest.mock('../../../platform/Video', () => ({ Video: 'Video' }));

const ANALYSIS = '/metric/muscles/analysis';
const NOTHING = 'Nothing logged yet';

beforeEach(() => {
  fakeTime(new Date(2027, 0, 10, 10));
  service.reset();
});
afterEach(() => jest.useRealTimers());

const [EGYPTIAN, ENGLISH] = [2, 3] as const;

/** Opens the map. The pages of muscles and exercises can be reached from it. */
async function open(selectedLanguage: typeof EGYPTIAN | typeof ENGLISH = ENGLISH, logs: SetLogs = {}) {
  const opened = await openOnline(WeightLoggingPerformance, {
    screens: { MuscleDetails, WorkoutDetails },
    state: {
      appState: { ac: service.tokenOf('member'), user: { id: 200 }, selectedLanguage },
      globalState: { isMusclePickerButtonToolTipHidden: true },
      workoutsRecordsState: { logs },
    },
  });
  await wait(500);
  return opened;
}

const values = () => screen.getAllByTestId('value').map(({ props }) => props.children);

async function choose(period: string) {
  fireEvent.press(screen.getAllByRole('button', { name: /^Period/ }).at(-1)!);
  await wait(500);
  await press(period, 1000);
}

async function openThigh() {
  const figure = screen.getByTestId('bodyFigure');
  const { width, height } = figure.props.style;
  const nativeEvent = { locationX: width * 0.38, locationY: height * 0.64 };
  fireEvent(figure, 'responderGrant', { nativeEvent });
  fireEvent(figure, 'responderRelease', { nativeEvent });
  await wait();
  fireEvent.press(screen.getByRole('button', { name: translate('muscle.quadriceps') }));
  await wait(1000);
}

test('the road from the map to an exercise shows one period, and what was logged in it', async () => {
  const opened = await open();
  expect(values()).toEqual([expect.stringMatching(/^\d+ days$/), expect.stringMatching(/^\d+ h \d+ min$/)]);

  await openThigh();
  expect(opened.shown()).toEqual([
    'MuscleDetails',
    expect.objectContaining({ muscleId: 4957, muscleName: 'Quadriceps', musclePosition: 'front' }),
  ]);
  expect(screen.getByText('1 exercise')).toBeOnTheScreen();

  fireEvent.press(screen.getByText(/^Latest: \d/));
  await wait(1000);
  expect(opened.shown()[0]).toBe('WorkoutDetails');
  expect(screen.getByText('Your latest')).toBeOnTheScreen();

  service.log.length = 0;
  await choose('Today');
  expect(screen.queryByText('Your latest')).toBeNull();
  expect(screen.getByText('No data')).toBeOnTheScreen();
  // The pages below this one load the new period too.
  const asked = service.log.map(({ path }) => path);
  expect(asked).toEqual(
    expect.arrayContaining([ANALYSIS, '/metric/muscles/heat_map', '/api/sub/followCount']),
  );
  expect(events).toContainEqual(['Daterangelookback', { datatype: '1 Day', screen: 'WorkoutDetails' }]);
});

test.each([
  ['one performance is the first, and no latest', [8], ['Your first', '8 kg']],
  [
    'the latest performance is where the chart ends',
    [8, 12, 10],
    ['Your first', '8 kg', 'Your latest', '10 kg'],
  ],
])('%s', async (_, weights, shown) => {
  const opened = await open();
  const data = weights.map((weight, i) => ({ set_type: 'weight', weight, day: i + 2 }));
  service.fault({ path: '/metric/user-sets/getByDayRange', status: 200, body: { status: true, data } });
  opened.go('WorkoutDetails', { recordedWorkout: { element_id: 73, element: { id: 73, name: 'Squat' } } });
  await wait(1000);
  expect(screen.getAllByText(/^Your (first|latest)$|kg$/).map(({ props }) => props.children)).toEqual(shown);
});

test('progress by a few seconds can be seen on the page of an exercise', async () => {
  const opened = await open();
  const data = [45, 50].map((seconds, i) => ({ set_type: 'time', rep_count: seconds, day: i + 2 }));
  service.fault({ path: '/metric/user-sets/getByDayRange', status: 200, body: { status: true, data } });
  opened.go('WorkoutDetails', { recordedWorkout: { element_id: 73, element: { id: 73, name: 'Plank' } } });
  await wait(1000);
  expect(screen.getByLabelText('Your progress: 01 Jan: 45, 02 Jan: 50')).toBeOnTheScreen();
});

test('the chart stands though the first and the latest performance could not be had, until they are', async () => {
  const opened = await open();
  service.fault({ path: '/metric/user-sets/getByDayRange', status: 500, times: 1 });
  const element = { id: 73, name: 'Squat', pmg: null, smg: null } as never;
  opened.go('WorkoutDetails', { recordedWorkout: { element_id: 73, element } });
  await wait(1000);
  expect(screen.queryByText('Your latest')).toBeNull();
  expect(screen.getByLabelText(/^Your progress: .*\d/)).toBeOnTheScreen();
  await press('Try again', 1000);
  expect(screen.getByText('Your latest')).toBeOnTheScreen();
  expect(screen.queryByText('Try again')).toBeNull();
});

test('the pages of a muscle and an exercise are written in the digits of their reader', async () => {
  await open(EGYPTIAN);
  expect(values().join()).toMatch(/^[\u0660-\u0669]+ [^\da-z]+$/);
  await openThigh();
  expect(screen.getByText('تمرين واحد')).toBeOnTheScreen();
  fireEvent.press(screen.getByText(/: [\u0660-\u0669]+ \D+$/));
  await wait(1000);
  const performances = screen.getAllByText(/^[\u0660-\u0669]{1,2} \D+$/);
  expect(performances.length).toBeGreaterThanOrEqual(2);
});

const set = { signature: '200-1', set_number: 1, set_type: 'weight', set_count: '8', set_weight: '40' };
const UNSENT = { 80: [{ ...set, new: true }] };

test('the map counts sets whose upload had failed', async () => {
  await open(ENGLISH, UNSENT);
  const asked = service.log.map(({ path }) => path);
  const upload = asked.indexOf('/metric/save/user/set/metric');
  expect(upload).toBeGreaterThan(-1);
  expect(asked.indexOf('/metric/muscles/heat_map')).toBeGreaterThan(upload);
});

test('the map does not wait for an upload that hangs', async () => {
  service.fault({ path: '/metric/save/user/set/metric', delay: 20_000 });
  await open(ENGLISH, UNSENT);
  await wait(2000);
  expect(service.log.map(({ path }) => path)).toContain('/metric/muscles/heat_map');
});

test('a muscle opened without a name shows no empty plate', async () => {
  const opened = await open();
  opened.go('MuscleDetails');
  await wait(1000);
  expect(screen.getByText(NOTHING)).toBeOnTheScreen();
  expect(screen.getAllByRole('header').map(({ props }) => props.children)).not.toContain(undefined);
});

test('an exercise without a performance claims none', async () => {
  await open();
  const data = [{ element_id: 73, set_type: 'weight', weight: null }];
  service.fault({ path: ANALYSIS, status: 200, body: { status: true, data } });
  await openThigh();
  expect(screen.getByText(/^Latest/)).toHaveTextContent('Latest:');
});

test('one figure that cannot be had leaves the others, and none stays from another period', async () => {
  await open();
  const [, time] = values();
  service.fault({ path: '/api/sub/followCount', status: 500, times: 9 });
  await choose('Last 90 days');
  expect(values()[0]).toBe('--');
  expect(values()[1]).toMatch(/\d+ h/);
  service.fault({ path: '/metric/getMetricValuePerDayRange', status: 500, times: 9 });
  await choose('Last 7 days');
  expect(values()[1]).toBe('--');
  await choose('Last 30 days');
  expect(values()[1]).toBe(time);
});

test('an answer that is long in coming keeps nobody on the page, and shows when it comes', async () => {
  const opened = await open();
  service.fault({ path: ANALYSIS, delay: 20_000, times: 1 });
  await openThigh();
  expect(screen.getByRole('progressbar', { name: 'Loading' })).toBeOnTheScreen();
  await wait(4000);
  expect(screen.queryByRole('progressbar', { name: 'Loading' })).toBeNull();
  expect(screen.queryByText(NOTHING)).toBeNull();
  await wait(20_000);
  expect(screen.getByText('1 exercise')).toBeOnTheScreen();
  await press('Back', 1000);
  expect(opened.shown()[0]).toBe('Tested');
});

test('a muscle never shows the exercises of another one, nor claims that there are none without an answer', async () => {
  await open();
  await openThigh();
  const recorded = () => root.state.metricsState.musclesRecordedWorkouts;
  expect(recorded()).toHaveLength(1);

  service.fault({ path: ANALYSIS, status: 500, times: 1 });
  await choose('Last 7 days');
  expect(recorded()).toEqual([]);
  expect(screen.queryByText(NOTHING)).toBeNull();
  await press('Try again', 1000);
  expect(screen.queryByText('Try again')).toBeNull();

  await choose('Today');
  expect(screen.getByText(NOTHING)).toBeOnTheScreen();
  await choose('Last 30 days');
  expect(recorded()).toHaveLength(1);
  fireEvent.press(screen.getAllByRole('button', { name: 'Back' }).at(-1)!);
  await wait(1000);
  expect(recorded()).toEqual([]);
});
