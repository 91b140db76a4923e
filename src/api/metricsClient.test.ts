/*
 * Tests the metrics client by its requests and by the busy marks it leaves in the store. Each test
 * scripts the answers with `givenAnswers` and resets the store; `store.actions` then shows what
 * was dispatched, in order. Answers of the wrong form are covered too: a screen rejects, while the
 * analysis gives an empty list.
 */
import { resetStore } from '../store/testing';
import { METRIC_IDS, SCREEN_IDS } from './metricIds';
import * as metrics from './metricsClient';
import { givenAnswers } from './testing';

const busy = (isBusy: boolean, reason: string) => ({
  type: 'SET_GOAL_TRACKING_BUSY',
  data: { isBusy, reason },
});

test('every request carries the key and, in the query, the token, even without one', async () => {
  const sent = givenAnswers(() => ({ body: { value: 1 } }));
  resetStore();
  await metrics.getMetricScreenData(SCREEN_IDS.WATER, new Date(2026, 2, 1), new Date(2026, 2, 3), 'daily');
  // The `&` must arrive as `%26`: unescaped it would end the parameter, and the token would be
  // read as `T`.
  resetStore({ appState: { ac: 'T&200' } });
  await metrics.getMetricScreenData(SCREEN_IDS.WATER, new Date(2026, 2, 1), new Date(2026, 2, 3), 'daily');
  expect(sent.map(({ url }) => url.replace(/^.*\/metric/, ''))).toEqual([
    '/progress/water?access_token=&from=2026-03-01&to=2026-03-03&periodType=daily',
    '/progress/water?access_token=T%26200&from=2026-03-01&to=2026-03-03&periodType=daily',
  ]);
  expect(sent[0].headers).toMatchObject({ apiKey: expect.stringMatching(/^[0-9a-f]{32}$/) });
  expect(sent[0].headers).not.toHaveProperty('Authorization');
});

test('two values go out in one request, under one busy mark', async () => {
  // Fixed in UTC, so the expected timestamp doesn't depend on the time zone of the machine.
  jest.useFakeTimers({ now: Date.UTC(2026, 2, 1, 10) });
  const store = resetStore();
  const sent = givenAnswers(() => ({ body: {} }));
  // Ids and values belong together by position: fat is 30, weight 82.4.
  await metrics.updateMetricsData([METRIC_IDS.FAT, METRIC_IDS.WEIGHT], [30, 82.4]);
  jest.useRealTimers();
  expect(sent[0]).toMatchObject({ method: 'POST', url: expect.stringContaining('/metric/metric?') });
  expect(JSON.parse(sent[0].body ?? '')).toEqual({
    metric: ['current_fat', 'current_weight'],
    value: [30, 82.4],
    timestamp: '2026-03-01T10:00:00.000Z',
  });
  expect(sent[0].headers['Content-Type']).toBe('application/json; charset=utf-8');
  expect(store.actions).toEqual([
    busy(true, 'current_fat,current_weight'),
    busy(false, 'current_fat,current_weight'),
  ]);
});

test('a failed load ends its busy mark and rejects', async () => {
  const store = resetStore();
  givenAnswers(() => ({ status: 500 }));
  await expect(metrics.getMetricChartData(METRIC_IDS.FAT, '2026-03-01', '2026-03-02')).rejects.toThrow('500');
  expect(store.actions).toEqual([busy(true, 'current_fat'), busy(false, 'current_fat')]);
  // With false as the last argument no mark is set, so the count stays at the two actions of the
  // first load, though the failure still rejects.
  await expect(metrics.getMetricsData([METRIC_IDS.FAT], 'daily', false)).rejects.toThrow('500');
  expect(store.actions).toHaveLength(2);
});

// Each row is a list of arguments, hence the extra brackets that keep `[1, 2]` together as one
// body. The second body is a record, but its `values` is a text instead of a list.
test.each([[[1, 2]], [{ value: { value: 1 }, chartData: { labels: ['Mar 1'], values: 'none' } }]])(
  'a screen answered with %j has no figures',
  async (body) => {
    resetStore();
    givenAnswers(() => ({ body }));
    const load = metrics.getMetricScreenData(SCREEN_IDS.WATER, '2026-03-01', '2026-03-02', 'daily');
    await expect(load).rejects.toThrow('The answer');
  },
);

// Only a `status` of true together with a list gives entries; the other answers resolve with an
// empty list, and the busy mark ends as usual.
test.each([
  [{ status: true, data: [{ element_id: 73 }] }, [{ element_id: 73 }]],
  [{ status: false, data: [{ element_id: 73 }] }, []],
  [{ status: true, data: { element_id: 73 } }, []],
])('an analysis answered with %j', async (body, expected) => {
  const store = resetStore();
  givenAnswers(() => ({ body }));
  expect(await metrics.getMusclesRecordedWorkouts({ muscle: 1 })).toEqual(expected);
  expect(store.actions).toEqual([
    { type: 'BUSY', payload: true },
    { type: 'BUSY', payload: false },
  ]);
});
