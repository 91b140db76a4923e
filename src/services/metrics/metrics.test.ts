import AsyncStorage from '@react-native-async-storage/async-storage';
import { createService } from '../../../service';
import { type MetricId, SCREEN_IDS } from '../../api/metricIds';
import { updateMetricsData } from '../../api/metricsClient';
import type { ChartData, MetricValue } from '../../api/records';
import { date, dayOf } from '../../platform/dates';
import { replaceFetch } from '../../platform/http';
import { updateMetricsValues } from '../../store/actions/metrics';
import { State } from '../../store/state';
import { resetStore } from '../../store/testing';
import type { StoredSlices } from '../../store/types';
import { comparisonResult } from './catalogue';
import { calMetricPoints } from './challengePoints';
import {
  fetchMetricsData,
  getMetricChart,
  getMetricGoal,
  getMetricLastPeriodInDays,
  getMetricsFor,
  updateMetric,
  valueOfToday,
} from './index';
import { METRICS } from './table';

const service = createService();
const asked = (path: string) => service.log.filter((request) => request.path === path);
const sent = () => asked('/metric/metric').at(-1)?.body;

type Stored = StoredSlices & { info?: object; premium?: boolean };

function given({ info = {}, premium = true, ...slices }: Stored = {}) {
  service.reset();
  return resetStore({
    subsState: { currentSubInfo: { status: premium ? 1 : 0 } },
    ...slices,
    appState: {
      ac: service.tokenOf('member'),
      user: { id: 51, createdAt: '2026-03-03T10:00:00Z', info: { weight: 80, water_goal: 8, ...info } },
      ...slices.appState,
    },
  });
}
const challenge = { info: { details: { period: { from: '2020-01-01', to: '2099-01-01' } } } };
const inChallenge = { challengesState: { subscriptionsChallenges: [challenge] } } as unknown as StoredSlices;

beforeEach(async () => {
  await AsyncStorage.clear();
  replaceFetch(service.fetch);
  given();
});
afterEach(() => replaceFetch());

describe('recording', () => {
  it('adds up on the phone at once, and tells the service', async () => {
    const cups = [updateMetric('water_liters', 0.25), updateMetric('water_liters', 0.25)];
    expect(State.getMetricsState().consumedWater).toEqual({ value: 0.5 });
    await Promise.all(cups);
    expect(sent()).toMatchObject({ metric: ['water_liters'], value: [0.25] });
    await updateMetric(['current_waist_measure', 'water_liters'], [80, -0.25]);
    expect(State.getMetricsState()).toMatchObject({
      current_waist_measure: { value: 80 },
      consumedWater: { value: 0.25 },
    });
  });

  it('shows nothing when two devices have taken back the same glass, and counts the next one', async () => {
    const ofService = async () => {
      await fetchMetricsData();
      return valueOfToday('water_liters');
    };
    await updateMetric('water_liters', -(await ofService()));
    await updateMetricsData(['water_liters'], [-0.25]);
    expect(await ofService()).toBe(0);
    await updateMetric('water_liters', 0.25);
    expect(valueOfToday('water_liters')).toBe(0.25);
    expect(await ofService()).toBe(0.25);
  });

  it('begins the sums of a new day at nothing, also before the service has told them', async () => {
    jest.useFakeTimers({ now: new Date('2026-03-02T23:50'), doNotFake: ['nextTick', 'setImmediate'] });
    await updateMetric(['water_liters', 'carb', 'current_weight'], [2, 90, 80]);
    jest.setSystemTime(new Date('2026-03-03T00:10'));
    await updateMetric('water_liters', 0.25);
    await updateMetric('carb', 10);
    jest.useRealTimers();
    expect(State.getMetricsState()).toMatchObject({
      consumedWater: { value: 0.25 },
      carb: { value: 10 },
      current_weight: { value: 80 },
    });
  });

  it('tells that a value waits for a connection, and shows it', async () => {
    replaceFetch(async () => Promise.reject(new TypeError('Failed to fetch')));
    expect(await updateMetric(['step_count', 'step_distance'], [900, 0.7])).toBe(false);
    expect(State.getMetricsState().stepsValue).toEqual({ value: 900 });
    expect(State.getAppState()).toMatchObject({
      isUpdatingSteps: false,
      isGoalTrackingBusy: { isBusy: false },
    });
  });

  it('sends for others than members only what the service keeps of them', async () => {
    given({ premium: false });
    await updateMetric(['workout_time', 'workout_count', 'workout_days'], [30, 8, 1]);
    expect(sent()).toMatchObject({ metric: ['workout_time', 'workout_days'], value: [30, 1] });
    const before = asked('/metric/metric').length;
    await updateMetric('step_count', 100);
    expect(asked('/metric/metric')).toHaveLength(before);
    // The service doesn't have these values, so its answer must not remove them.
    await fetchMetricsData();
    expect(State.getMetricsState()).toMatchObject({
      stepsValue: { value: 100 },
      workoutsCount: { value: 8 },
    });
    const stepsOfWeek = async () => {
      const { value, chartData } = (await getMetricsFor('progress/steps', 'weekly')) ?? {};
      return [(value as MetricValue).value, (chartData as ChartData).values.at(-1)].map(Number);
    };
    const [value] = await stepsOfWeek();
    await updateMetric('step_count', 5000);
    expect(await stepsOfWeek()).toEqual([value + 4900, 5000]);
  });

  it('earns points in a running challenge, by kind and in all', async () => {
    given(inChallenge);
    await updateMetric('current_weight', 79.5, true, { old_weight: 80 });
    expect(sent()).toMatchObject({
      metric: ['current_weight', 'challenge_weight_points', 'challenge_points'],
      value: [79.5, 100, 100],
    });
    await updateMetric('current_weight', 80);
    expect(sent()).toMatchObject({ metric: ['current_weight', 'challenge_weight_points'], value: [80, 0] });
    given({
      challengesState: { ...inChallenge.challengesState, scoreSchema: { pointsPerMeal: '3' } } as never,
    });
    expect(calMetricPoints('calories_nut', 500)).toBe(3);
    expect([1, 10, -1].map((cups) => calMetricPoints('water_liters', cups / 4))).toEqual([0.25, 2, -0.25]);
  });
});

describe('reading', () => {
  it('keeps both overviews with their goals', async () => {
    await fetchMetricsData();
    expect(State.getMetricsState()).toMatchObject({
      waterGoal: { value: 2 },
      stepsGoal: { value: 1000 },
      distanceGoal: { value: 1 },
      weightChartData: { labels: expect.any(Array) },
    });
  });

  it('rejects a failed refresh, and stores nothing of a user who has left', async () => {
    service.fault({ path: '/metric/performance/overview', status: 500 });
    await expect(fetchMetricsData()).rejects.toThrow();
    service.reset();

    const load = getMetricsFor('progress/overview', 'daily');
    resetStore({ appState: { ac: 'somebody else' } });
    expect(await load).toBeUndefined();
    expect(State.getMetricsState().waterGoal).toBeUndefined();
  });

  it('keeps the overview that was asked for last, whichever comes last', async () => {
    let answerFirst = () => {};
    const isLate = new Promise<void>((resolve) => {
      answerFirst = resolve;
    });
    let loads = 0;
    replaceFetch(async (...request) => {
      const isFirst = String(request[0]).includes(SCREEN_IDS.PERFORMANCE_OVERVIEW) && ++loads === 1;
      const answer = await service.fetch(...request);
      if (isFirst) await isLate;
      return answer;
    });
    const first = getMetricsFor(SCREEN_IDS.PERFORMANCE_OVERVIEW);
    // By another phone: a load during which this one's own reports arrive is repeated.
    await updateMetricsData(['current_weight'], [71]);
    await getMetricsFor(SCREEN_IDS.PERFORMANCE_OVERVIEW);
    answerFirst();
    await first;
    const { values } = State.getMetricsState().weightChartData as ChartData;
    expect(values.at(-1)).toBe(71);
  });

  it.each([
    ['monthly', 20, true],
    ['weekly', 20, false],
    ['weekly', 6, true],
  ] as const)(
    'a %s chart of the weight, %d days after the sign-up, begins with it: %s',
    async (period, days, isThere) => {
      const signUp = date().subtract(days, 'day');
      const user = { id: 51, createdAt: signUp.toISOString(), info: { org_weight: 90 } };
      given({ appState: { user } });
      const answer = await getMetricsFor(SCREEN_IDS.WEIGHT, period);
      for (const chart of [await getMetricChart('current_weight', period), answer?.chartData as ChartData]) {
        const isFirst = chart?.values[0] === 90 && chart.labels[0] === signUp.format('MMM D');
        expect([isFirst, chart?.values.includes(90)]).toEqual([isThere, isThere]);
      }
    },
  );

  it('keeps the values of the last days by their labels', async () => {
    await updateMetric('calories_nut', 500);
    const days = await getMetricLastPeriodInDays('calories_nut', 'weekly');
    expect(days?.[date().format('MMM D')]).toBeGreaterThanOrEqual(500);
    expect(State.getMetricsState().metricsLastPeriodInDays).toEqual({ 'calories_nut-weekly': days });
  });

  it.each([
    ['water_liters', {}, 2],
    ['water_liters', { water_goal: undefined }, 3.5],
    ['step_distance', { goal_tracking_prefs: { goals: { steps: 5000 } } }, 4],
    ['step_distance', { goal_tracking_prefs: { goals: {} } }, 0],
    ['current_fat', {}, 10],
  ] as [MetricId, object, number][])('aims with %s and %j at %s', async (id, info, value) => {
    given({ info });
    expect((await getMetricGoal(id)).value).toBe(value);
  });
});

describe('an answer of the same day', () => {
  const merge = (stored: object, next: object, info = {}) => {
    given({
      info,
      appState: { startupdata: { local_metric: true } },
      metricsState: { lastUpdated: dayOf(), ...stored },
    });
    updateMetricsValues({ ...next }, true);
    return State.getMetricsState();
  };
  const series = (days: number, last: number) => ({
    labels: Array.from({ length: days }, (_, day) => `Jan ${day + 1}`),
    values: Array.from({ length: days }, () => last),
  });

  it.each([
    ['keeps the larger value', { consumedWater: { value: 1.5 } }, { consumedWater: { value: 1 } }, 'stored'],
    ['takes a new larger one', { consumedWater: { value: 0 } }, { consumedWater: { value: 3 } }, 'new'],
    ['keeps the longer series', { chart: series(7, 1) }, { chart: series(6, 2) }, 'stored'],
    ['keeps the larger end', { chart: series(7, 70.5) }, { chart: series(7, 70.2) }, 'stored'],
    ['takes the larger end', { chart: series(7, 70.5) }, { chart: series(7, 70.8) }, 'new'],
  ])('%s', (_, stored, next, kept) => {
    expect(merge(stored, next)).toMatchObject(kept === 'stored' ? stored : next);
  });

  it('replaces everything on a new day, and where the user has no such merge', () => {
    const [stored, next] = [{ consumedWater: { value: 2 } }, { consumedWater: { value: 1 } }];
    expect(merge({ ...stored, lastUpdated: '2020-01-01' }, next)).toMatchObject({
      ...next,
      lastUpdated: dayOf(),
    });
    expect(merge(stored, next, { local_metric: false })).toMatchObject(next);
  });

  it('of the day before is asked for again', async () => {
    jest.useFakeTimers({ now: new Date('2026-03-02T23:59:59'), doNotFake: ['nextTick', 'setImmediate'] });
    const asks: (string | null)[] = [];
    replaceFetch(async (url) => {
      asks.push(new URL(String(url)).searchParams.get('from'));
      jest.setSystemTime(new Date('2026-03-03T00:00:01'));
      return new Response(JSON.stringify({ consumedWater: { value: asks.length === 1 ? 2 : 0 } }));
    });
    await getMetricsFor('progress/overview', 'daily');
    jest.useRealTimers();
    expect(asks).toEqual(['2026-03-02', '2026-03-03']);
    expect(State.getMetricsState().consumedWater).toEqual({ value: 0 });
  });

  it('lets goals and body values go down', async () => {
    given({
      info: { water_goal: 4 },
      appState: { startupdata: { local_metric: true } },
      metricsState: { lastUpdated: dayOf(), waterGoal: { value: 9 }, waist: { value: 84 } },
    });
    service.fault({ path: '/metric/performance/overview', status: 200, body: { waist: { value: 82 } } });
    await fetchMetricsData();
    expect(State.getMetricsState()).toMatchObject({ waterGoal: { value: 1 }, waist: { value: 82 } });
  });
});

it('keeps each metric under a name of its own: a copied one would add up with the other', () => {
  const names = Object.values(METRICS).flatMap(({ field }) => field ?? []);
  expect(names.filter((name, at) => names.indexOf(name) !== at)).toEqual([]);
});

it('tells whether a value moved the right way', () => {
  expect([
    comparisonResult(5, 5),
    comparisonResult(5, 5, true),
    comparisonResult(80, 82, true),
    comparisonResult(82, 80, true),
    comparisonResult(3, 7),
  ]).toEqual(['neutral', 'positive', 'positive', 'negative', 'negative']);
});
