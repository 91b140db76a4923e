import { METRIC_IDS } from '../../api/metricIds';
import { date } from '../../platform/dates';
import { State } from '../../store/state';
import { resetStore } from '../../store/testing';
import { showMeasure } from './showMeasure';

const TODAY = date().format('MMM D');

test.each([
  ['without a chart so far', 40, [], [79]],
  ['on the day of the sign-up, whose weight stays', 0, [[TODAY, 84]], [84, 79]],
  ['after earlier weighings', 40, [['Jan 1', 82]], [82, 79]],
] as [string, number, [string, number][], number[]][])(
  'a second weighing of the day replaces the first %s',
  (_when, daysSinceSignUp, known, shown) => {
    const createdAt = date().subtract(daysSinceSignUp, 'day').toISOString();
    resetStore({
      appState: { user: { id: 51, createdAt, info: { org_weight: 84 } } },
      metricsState: {
        weightChartData: { labels: known.map(([day]) => day), values: known.map(([, value]) => value) },
      },
    });
    for (const weight of [80, 79]) showMeasure(METRIC_IDS.WEIGHT, weight);
    expect(State.getMetricsState().weightChartData).toMatchObject({ values: shown });
  },
);
