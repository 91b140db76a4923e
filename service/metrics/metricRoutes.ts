/*
 * Logs a user's metrics and reads them back as totals, changes, charts and history. Each handler
 * gets the account's readings through `readingsOf`, so the `signedIn` step must run first for
 * `c.var.account` to be there. Ranges of local days come either from the dates `from` and `to` or
 * from pairs of a year and a day number. The tables at the top tie the names in paths and answers
 * to the metric names under which readings are stored.
 */
import { localDay, momentOf } from '../accounts/days';
import { bodyOf, type Call, type Routes, refuse } from '../app';
import { dayNumberRange, type Range, type Readings, rangeBefore } from './readings';
import { readingsOf } from './readingsOf';

const UNITS: Record<string, string> = { step_distance: 'km' };

const SCREENS: Record<string, string> = {
  'progress/workouts': 'workout_count',
  'progress/nutrition': 'calories_nut',
  'progress/water': 'water_liters',
  'progress/steps': 'step_count',
  'progress/distance': 'step_distance',
  'performance/weight': 'current_weight',
  'performance/fat': 'current_fat',
};

const WORKOUT_FIELDS = {
  workoutsCount: 'workout_count',
  workoutsCalories: 'calories_workout',
  workoutsTime: 'workout_time',
};

const PROGRESS_FIELDS = {
  caloriesIntake: 'calories_nut',
  stepsValue: 'step_count',
  stepsDistance: 'step_distance',
  consumedWater: 'water_liters',
  ...WORKOUT_FIELDS,
};

const MEASURES = {
  arm: 'current_arm_measure',
  waist: 'current_waist_measure',
  thigh: 'current_thigh_measure',
};

/**
 * Each end falls back to the user's local today by itself, so a request with only `from` runs up
 * to today.
 */
function rangeOf(c: Call): Range {
  const today = localDay(c.var.account.user.info);
  return { from: c.req.query('from') ?? today, to: c.req.query('to') ?? today };
}

/**
 * Keeps the field names of the table and fills in numbers: `stepsDistance` becomes the sum of
 * `step_distance` with the unit "km". Metrics that `UNITS` lacks get an empty unit.
 */
const valuesOf = (readings: Readings, fields: Record<string, string>, range: Range) =>
  Object.fromEntries(
    Object.entries(fields).map(([field, metric]) => [
      field,
      { value: readings.value(metric, range), unit: UNITS[metric] ?? '' },
    ]),
  );

export const metricRoutes: Routes = (app, { signedIn }) => {
  app.use('/metric/*', signedIn);

  app.post('/metric/metric', (c) => {
    const { metric, value, timestamp } = bodyOf<{ metric: unknown; value: unknown; timestamp: string }>(c);
    // Name and value may each be one item or a list. Both become lists and are matched by
    // position, so ["step_count", "step_distance"] with [4000, 3.2] adds two readings.
    const values = [value].flat();
    [metric].flat().forEach((name, i) => {
      readingsOf(c.var.account).add(String(name), Number(values[i]), timestamp ?? new Date().toISOString());
    });
    return c.json({});
  });

  app.post('/metric/getCurrentMetricsValues', (c) => {
    const { metrics = [] } = bodyOf<{ metrics: string[] }>(c);
    const readings = readingsOf(c.var.account);
    const day = localDay(c.var.account.user.info);
    // A range of one day makes sums such as water start again at 0 each day, while a body value
    // logged days ago still counts, as `value` looks back from the end of the range.
    const today = { from: day, to: day };
    return c.json(
      Object.fromEntries(metrics.map((metric) => [metric, { value: readings.value(metric, today) }])),
    );
  });

  app.get('/metric/progress/overview', (c) =>
    c.json(valuesOf(readingsOf(c.var.account), PROGRESS_FIELDS, rangeOf(c))),
  );

  app.get('/metric/performance/overview', (c) => {
    const readings = readingsOf(c.var.account);
    const measures = Object.entries(MEASURES).flatMap(([field, metric]) => {
      // A measure that was never logged is left out of the answer instead of being sent as 0.
      const last = readings.last(metric);
      return last ? [[field, { value: last.value, date: last.at }]] : [];
    });
    return c.json({
      weightChartData: readings.chart('current_weight', rangeOf(c)),
      fatChartData: readings.chart('current_fat', rangeOf(c)),
      ...Object.fromEntries(measures),
    });
  });

  /** The change of a body value within a range of days, or the sum of any other metric. */
  app.get('/metric/progress/metric', (c) => {
    const { metricId = '', ...pairs } = c.req.query();
    const range = dayNumberRange(pairs);
    const readings = readingsOf(c.var.account);
    // For weights of 80 and then 78.5 within the range this gives -1.5. With a single day there is
    // no difference, so the answer is 0.
    const data = metricId.startsWith('current_')
      ? readings.change(metricId, range)
      : readings.value(metricId, range);
    return c.json({ data, metric: metricId });
  });

  // Must stay below the two overview routes: this pattern matches their paths too, and would
  // answer 404 because `SCREENS` has no "overview".
  app.get('/metric/:group{progress|performance}/:screen', (c) => {
    const screen = `${c.req.param('group')}/${c.req.param('screen')}`;
    const metric = SCREENS[screen];
    if (!metric) return refuse(c, 404, 'not_found');
    const readings = readingsOf(c.var.account);
    const range = rangeOf(c);
    const { value } = valuesOf(readings, { value: metric }, range);
    // The same number of days just before: for 6 to 12 April that is 30 March to 5 April.
    const { prevValue } = valuesOf(readings, { prevValue: metric }, rangeBefore(range));
    return c.json({
      value,
      prevValue,
      chartData: readings.chart(metric, range),
      ...(screen === 'progress/workouts' && valuesOf(readings, WORKOUT_FIELDS, range)),
    });
  });

  app.get('/metric/getMetricChartData', (c) =>
    c.json(readingsOf(c.var.account).chart(c.req.query('metric') ?? '', rangeOf(c))),
  );

  app.get('/metric/getMetricHistory', (c) => {
    const { metric = '', limit } = c.req.query();
    const history = readingsOf(c.var.account).history(metric);
    // Without a limit `slice` gets undefined as its end and keeps the whole history, newest first.
    return c.json(
      history.slice(0, limit ? Number(limit) : undefined).map(({ value, at }) => ({ value, date: at })),
    );
  });

  app.get('/metric/getMetricValuePerDayRange', (c) => {
    const { metricId = '', ...pairs } = c.req.query();
    const { account } = c.var;
    const days = readingsOf(account).daily(metricId, dayNumberRange(pairs));
    // Runs from the oldest day to the newest. Days without a reading are missing, not 0.
    return c.json([...days].map(([day, value]) => ({ value, date: momentOf(account.user.info, day) })));
  });
};
