import AsyncStorage from '@react-native-async-storage/async-storage';
import { createService } from '../../../service';
import type { SampleName } from '../../../service/types';
import { type Fault, spoil } from '../../api/faults';
import { SCREEN_IDS } from '../../api/metricIds';
import { getMetricHistoryData } from '../../api/metricsClient';
import type { ChartData } from '../../api/records';
import type { Period } from '../../helpers/periods';
import { date } from '../../platform/dates';
import { replaceFetch } from '../../platform/http';
import { connectionChanged } from '../../store/slices/network';
import { State } from '../../store/state';
import { resetStore } from '../../store/testing';
import { followLine, sendWaiting } from '../waiting';
import { getMetricLastPeriodInDays, getMetricRecords, getMetricsFor, updateMetric, valueOfToday } from '.';

const service = createService();
const REPORT = '/metric/metric';

const signIn = (id = 51, sample: SampleName = 'member') =>
  resetStore({
    subsState: { currentSubInfo: { status: 1 } },
    appState: { ac: service.tokenOf(sample), user: { id, info: { water_goal: 8 } } },
  });
const sent = () => service.log.filter(({ path }) => path === REPORT).map(({ body }) => body);

const numberIn = (field: unknown) => (field as { value: number } | undefined)?.value;
async function water(period: Period) {
  const { value, chartData } = (await getMetricsFor(SCREEN_IDS.WATER, period)) ?? {};
  const { labels, values } = chartData as ChartData;
  return { value: numberIn(value), today: values[labels.indexOf(date().format('MMM D'))] ?? 0 };
}
const overview = async () =>
  numberIn((await getMetricsFor(SCREEN_IDS.PROGRESS_OVERVIEW, 'daily'))?.consumedWater);

beforeEach(async () => {
  await AsyncStorage.clear();
  service.reset();
  replaceFetch(service.fetch);
  signIn();
});
afterEach(() => {
  jest.useRealTimers();
  replaceFetch();
});

test.each<Fault>([
  'refused',
  'out of order',
  'a page',
  'nothing',
  'carried out, answered with nothing',
  'never answered',
  'carried out, never answered',
  'carried out, answer lost',
])(
  'a glass of water counts once in every figure, also after a restart, when its report was: %s',
  async (fault) => {
    jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
    const before = { day: await water('daily'), week: await water('weekly') };
    spoil(service, REPORT, fault);
    const end = updateMetric('water_liters', 0.25);
    await jest.advanceTimersByTimeAsync(31_000);
    await end;
    // A restart: only the phone's storage still has the report.
    signIn();
    expect(await overview()).toBe((before.day.value ?? 0) + 0.25);
    for (const [period, { value = 0, today }] of [
      ['daily', before.day],
      ['weekly', before.week],
    ] as const)
      expect(await water(period)).toEqual({ value: value + 0.25, today: today + 0.25 });
    expect(valueOfToday('water_liters')).toBe((before.day.value ?? 0) + 0.25);
  },
);

test('a glass whose answer was lost is not sent twice to a service that keeps whole seconds', async () => {
  spoil(service, REPORT, 'carried out, answer lost');
  await updateMetric('water_liters', 0.25);
  const [{ timestamp }] = sent() as { timestamp: string }[];
  const date = timestamp.replace(/\.\d+Z/, 'Z');
  service.fault({ path: '/metric/getMetricHistory', body: [{ value: 0.25, date }] });
  await sendWaiting();
  expect(sent()).toHaveLength(1);
});

test('what the service does not take for now stands beside its figures', async () => {
  const [day, week] = [await overview(), await water('weekly')];
  await updateMetric(['step_count', 'step_distance'], [3000, 2]);
  service.fault({ path: REPORT, status: 500 });
  await updateMetric('water_liters', 0.25);
  await updateMetric('water_liters', 0.5);
  await updateMetric('calories_nut', 700);
  await updateMetric(['step_count', 'step_distance'], [4000, 3]);
  const { length } = sent();
  expect(await overview()).toBe((day ?? 0) + 0.75);
  expect(await water('weekly')).toEqual({ value: (week.value ?? 0) + 0.75, today: week.today + 0.75 });
  expect(State.getMetricsState()).toMatchObject({ stepsValue: { value: 4000 }, stepsDistance: { value: 3 } });
  const calories = await getMetricLastPeriodInDays('calories_nut', 'weekly');
  expect(calories?.[date().format('MMM D')]).toBeGreaterThanOrEqual(700);
  // All these loads together have caused a single attempt to send.
  expect(sent()).toHaveLength(length + 1);
});

test('in the chart, a weight that waits replaces the one that the service has of that day', async () => {
  await updateMetric('current_weight', 80);
  service.fault({ path: REPORT, status: 500 });
  await updateMetric('current_weight', 79);
  const { chartData } = (await getMetricsFor(SCREEN_IDS.WEIGHT, 'weekly')) ?? {};
  expect((chartData as ChartData).values.at(-1)).toBe(79);
});

test('what the service refuses for good is not sent for ever, and no longer shown', async () => {
  const before = await overview();
  service.fault({ path: REPORT, status: 400 });
  await updateMetric('water_liters', 0.25);
  await sendWaiting();
  expect(await overview()).toBe(before);
  expect(valueOfToday('water_liters')).toBe(before);
  await sendWaiting();
  expect(sent()).toHaveLength(2);
});

test('what a gateway refuses with a page of its own waits', async () => {
  const before = await overview();
  service.fault({ path: REPORT, status: 400, body: '<html><h1>400 Bad Request</h1></html>', times: 2 });
  await updateMetric('water_liters', 0.25);
  await sendWaiting();
  expect(await overview()).toBe((before ?? 0) + 0.25);
  await sendWaiting();
  expect(sent()).toHaveLength(3);
  expect(await overview()).toBe((before ?? 0) + 0.25);
});

test('a service that refuses to tell whether it has a glass still gets it', async () => {
  service.fault({ path: REPORT, status: 500, times: 1 });
  await updateMetric('water_liters', 0.25);
  service.fault({ path: '/metric/getMetricHistory', status: 400, times: 1 });
  await sendWaiting();
  await sendWaiting();
  expect(sent()).toHaveLength(2);
});

test('a report that never gets through holds up no other one', async () => {
  service.fault({ path: REPORT, status: 500, times: 3 });
  await updateMetric('water_liters', 0.25);
  await updateMetric('carb', 20);
  await sendWaiting();
  await sendWaiting();
  await sendWaiting();
  expect(sent().slice(2)).toMatchObject([
    { metric: ['water_liters'] },
    { metric: ['carb'] },
    { metric: ['water_liters'] },
  ]);
});

test('a full phone, which can forget nothing, neither asks nor sends without end', async () => {
  const { value = 0 } = await water('daily');
  spoil(service, REPORT, 'carried out, answer lost');
  await updateMetric('water_liters', 0.25);
  replaceFetch(async () => Promise.reject(new TypeError('Failed to fetch')));
  await updateMetric('water_liters', 0.5);
  replaceFetch(service.fetch);
  const write = jest.mocked(AsyncStorage.setItem);
  const keep = write.getMockImplementation();
  write.mockRejectedValue(new Error('Full'));
  expect((await water('daily')).value).toBe(value + 0.75);
  await sendWaiting();
  // A workout is recorded again at each start until the phone can note that it was.
  const extra = { at: new Date().toISOString() };
  for (let start = 0; start < 2; start++) await updateMetric('workout_count', 5, true, extra);
  write.mockImplementation(keep);
  expect(sent()).toHaveLength(3);
});

test('a value of yesterday stays one of yesterday, and of a count only the newest goes', async () => {
  jest.useFakeTimers({ now: new Date('2026-03-02T23:50'), doNotFake: ['nextTick', 'setImmediate'] });
  service.fault({ path: REPORT, drop: true, times: 3 });
  await updateMetric('water_liters', 0.25);
  await updateMetric(['step_count', 'step_distance'], [3000, 2]);
  await updateMetric(['step_count', 'step_distance'], [3100, 2.1]);
  const at = new Date().toISOString();
  jest.setSystemTime(new Date('2026-03-03T00:10'));
  await sendWaiting();
  expect(sent().slice(3)).toMatchObject([
    { metric: ['water_liters'], value: [0.25] },
    { metric: ['step_count', 'step_distance'], value: [3100, 2.1], timestamp: at.replace(/\d{3}Z/, '002Z') },
  ]);
  expect(await overview()).toBe(0);
});

test('reports wait for their user, and go when the line is back', async () => {
  service.fault({ path: REPORT, drop: true, times: 1 });
  await updateMetric('water_liters', 0.25);
  signIn(7, 'lite');
  const end = followLine();
  await overview();
  expect(sent()).toHaveLength(1);
  end();

  const store = signIn();
  store.dispatch(connectionChanged(false));
  const endOfLine = followLine();
  await new Promise(setImmediate);
  expect(sent()).toHaveLength(1);
  store.dispatch(connectionChanged(true));
  await sendWaiting();
  endOfLine();
  expect(await getMetricHistoryData('water_liters', 1)).toMatchObject([{ value: 0.25 }]);
});

test('a measure of the body is not sent again: its user was told, or its entry does so', async () => {
  service.fault({ path: REPORT, status: 500, times: 1 });
  await expect(updateMetric('current_waist_measure', 80)).rejects.toThrow();
  await sendWaiting();
  expect(sent()).toHaveLength(1);
});

test('no report keeps a screen waiting, and none of them counts twice', async () => {
  const { value = 0 } = await water('daily');
  const isCarriedOut = [true, false];
  replaceFetch(async (url, init) => {
    if (new URL(url).pathname !== REPORT) return service.fetch(url, init);
    if (isCarriedOut.shift()) await service.fetch(url, init);
    return new Promise(() => undefined);
  });
  void updateMetric('water_liters', 0.25);
  void updateMetric('water_liters', 0.5);
  expect((await water('daily')).value).toBe(value + 0.75);
  expect(await overview()).toBe(value + 0.75);
  // Longer than the time after which an unanswered request is given up.
}, 25_000);

test('after days without a line the figures come before their reports go, and are the same afterwards', async () => {
  jest.useFakeTimers({ now: new Date('2026-03-08T12:00'), doNotFake: ['nextTick', 'setImmediate'] });
  const { value = 0, today } = await water('weekly');
  service.fault({ path: REPORT, drop: true, times: 50 });
  for (let glass = 0; glass < 50; glass++) {
    jest.setSystemTime(new Date(2026, 2, 4 + Math.floor(glass / 10), 12, glass));
    await updateMetric('water_liters', 0.25);
  }
  expect(await water('weekly')).toEqual({ value: value + 12.5, today: today + 2.5 });
  expect(sent().length).toBeLessThan(55);
  await sendWaiting();
  expect(sent()).toHaveLength(100);
  expect(await water('weekly')).toEqual({ value: value + 12.5, today: today + 2.5 });
});

test('all figures of a workout count while the service refuses it, also in the period after', async () => {
  jest.useFakeTimers({ now: new Date('2026-03-02T20:00'), doNotFake: ['nextTick', 'setImmediate'] });
  const numbers = async (...fields: string[]) => {
    const answer = await getMetricsFor(SCREEN_IDS.WORKOUTS, 'daily');
    return fields.map((field) => numberIn(answer?.[field]));
  };
  const minutes = async () =>
    (await getMetricRecords('workout_time', 'weekly')).reduce((sum, { value = 0 }) => sum + value, 0);
  const [before, time] = [await numbers('value'), await minutes()];
  service.fault({ path: REPORT, status: 503, times: 99 });
  await updateMetric(['workout_time', 'workout_count', 'calories_workout', 'workout_days'], [30, 8, 200, 1]);
  expect(await minutes()).toBe(time + 30);
  expect(await numbers('value', 'workoutsCount', 'workoutsCalories', 'workoutsTime')).toEqual([
    (before[0] ?? 0) + 8,
    8,
    200,
    30,
  ]);
  jest.setSystemTime(new Date('2026-03-03T08:00'));
  expect(await numbers('value', 'prevValue')).toEqual([0, 8]);
});

test('a service that is a day ahead keeps the order of its days', async () => {
  const [today, tomorrow] = [date(), date().add(1, 'day')].map((day) => day.format('MMM D'));
  service.fault({ path: REPORT, drop: true });
  await updateMetric('water_liters', 0.25);
  const chartData = { labels: [tomorrow], values: [1] };
  service.fault({ path: '/metric/progress/water', status: 200, body: { value: { value: 1 }, chartData } });
  const answer = await getMetricsFor(SCREEN_IDS.WATER, 'weekly');
  expect(answer?.chartData).toEqual({ labels: [today, tomorrow], values: [0.25, 1] });
});
