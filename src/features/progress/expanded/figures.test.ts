/*
 * Feeds made-up service answers through `figuresOf` and `withStored` and compares value and chart
 * with what the store holds. Sums below zero and the writing of chart labels are checked apart
 * from that.
 */
import { METRIC_IDS } from '../../../api/metricIds';
import { chartDay } from './chartDay';
import { figuresOf, withStored } from './figures';

const answer = (value: number, values = [value]) => ({
  value: { value },
  prevValue: { value: 2 },
  chartData: { labels: values.map((_, day) => `Jan ${day + 1}`), values },
});
/**
 * Any other metric reads 99, so a mix-up of ids would show in `value`. The labels of `answer`
 * start at 'Jan 1', so 'Jan 9' in a result means that the answer had no label to keep.
 */
const today = (answered: object | null, stored: number) =>
  withStored(
    figuresOf(answered as never),
    METRIC_IDS.WATER_LITERS,
    (id) => (id === METRIC_IDS.WATER_LITERS ? stored : 99),
    'Jan 9',
  );

// With two bars the total becomes 1.25 but the bars stay at 0.5: only a chart of at most one bar
// is rewritten.
test.each([
  ['taken back since', answer(1.5), 1.25, 1.25, ['Jan 1'], [1.25]],
  ['that the service has not heard of', answer(1), 1.25, 1.25, ['Jan 1'], [1.25]],
  ['while the service has nothing', answer(0, []), 0.5, 0.5, ['Jan 9'], [0.5]],
  ['while the service gives no answer', null, 0.5, 0.5, ['Jan 9'], [0.5]],
  ['of a day in hours', answer(1, [0.5, 0.5]), 1.25, 1.25, ['Jan 1', 'Jan 2'], [0.5, 0.5]],
  ['of nothing', null, 0, 0, [], []],
])('today shows what the store has: a value %s', (_case, answered, stored, value, labels, values) => {
  expect(today(answered, stored)).toMatchObject({ value, chart: { labels, values } });
});

test('no day shows less than nothing, also if two devices have taken back the same glass', () => {
  const { value, chart } = figuresOf(answer(-0.25, [-0.25, 0, 1.5]));
  expect([value, chart.values]).toEqual([0, [0, 0, 1.5]]);
});

test('the days of a chart are written as dates, other labels stay', () => {
  expect([chartDay('Feb 29', false), chartDay('Dec 5', true), chartDay('10:00', true)]).toEqual([
    '29 Feb',
    '5/12',
    '10:00',
  ]);
});
