/*
 * Runs the body screens against a fake service and a fake clock, from the press of a button to the
 * requests, events and texts that follow. A typical test opens a screen, lets `service.fault` or
 * `spoil` disturb a path, logs a value through the popups and then compares the request log, the
 * recorded events and the store. Saving a weight and reporting it are two requests, first to
 * `INFO` and then to `METRIC`, and many cases turn on which of them fails. A fault has to be set
 * before the press that sends the request.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { type Fault, spoil } from '../../../api/faults';
import { METRIC_IDS } from '../../../api/metricIds';
import { setRepeats } from '../../../store/actions';
import { fakeTime } from '../../../store/actions/testing';
import { repeatsOf } from '../../../store/mealWeeks';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { events, press, service, wait } from '../../../widgets/screen/testing';
import { GoalTrackingPerUserSub } from '../tab/GoalTracking';
import { asked, openProgress, pull } from '../testing';
import { PerformanceWeight } from './BodyScreen';
import { MetricHistory } from './MetricHistory';
import { PerformanceOverview } from './PerformanceOverview';

/**
 * Takes weight and body fat as the user's own data; `METRIC` gets them as reports, and the sizes
 * of the body as well.
 */
const INFO = '/api/user/info';
const METRIC = '/metric/metric';
const [MORE, LESS] = ['more', 'less'];
/**
 * The user that `open` starts with. Tests that call `openProgress` with an empty `info` instead
 * begin at 82.4 kg.
 */
const info = { weight: 80, fat: 25, weight_goal: 70 };

/** The bodies of all requests to a path that save something. */
const sentTo = (path: string) =>
  service.log.filter((one) => one.path === path && one.method !== 'GET').map(({ body }) => body);
/** The values that were reported to the metrics service, by metric. */
const reported = () =>
  (sentTo(METRIC) as { metric: string[]; value: number[] }[]).map(({ metric, value }) =>
    Object.fromEntries([metric].flat().map((name, place) => [name, [value].flat()[place]])),
  );
const recorded = (name: string) => events.filter(([event]) => event === name).map(([, details]) => details);

const open = (Tested: Parameters<typeof openProgress>[0], params?: object) =>
  openProgress(Tested, { info, params });

/**
 * Works a button of the stepper as press and release, with a pause after each round, so that
 * `times` rounds move the value by as many whole units.
 */
async function step(name: string, times: number) {
  for (let count = 0; count < times; count++) {
    fireEvent(screen.getByLabelText(name), 'pressIn');
    fireEvent(screen.getByLabelText(name), 'pressOut');
    await wait();
  }
}

/** Presses the first of the buttons, which is the one for the weight. */
async function askForWeight() {
  fireEvent.press(screen.getAllByLabelText('Log a new value')[0]);
  await wait(500);
}

/** Logs a weight that is so many kilograms lower. */
async function loseWeight(kilograms: number) {
  // Stops after the value popup; the question about the meals, where the screen asks it, is left
  // to the test.
  await askForWeight();
  await step(LESS, kilograms);
  await press('Log your weight', 500);
}

/**
 * Adds a running challenge straight to the store, by default one whose period includes the day of
 * the tests.
 */
const joinChallenge = (id: string, from = '2026-05-01', to = '2026-05-30') =>
  act(async () => {
    const challenge = { id, info: { details: { period: { from, to } } } };
    root.dispatch({
      type: 'GET_CHALLENGES',
      data: { challenges: [], subscriptionsChallenges: [challenge], user_subscriptions: [] },
    });
  });

// Each test ten minutes later, all on one day.
let start = new Date(2026, 4, 6, 4).getTime();
beforeEach(async () => {
  await AsyncStorage.clear();
  start += 600_000;
  fakeTime(new Date(start));
});
afterEach(() => jest.useRealTimers());

describe('a weight logged among the measurements', () => {
  it('is saved and reported once the question about the meals is answered', async () => {
    await open(PerformanceOverview);
    await loseWeight(1);
    // Something else changes the store meanwhile.
    act(() => void root.dispatch({ type: 'UPDATE_METRICS_VALUES', data: { arm: { value: 30 } } }));
    // The choice alone changes nothing outside the card: the store still has 80 and no save has
    // been sent.
    expect([State.getUserWeight(), sentTo(INFO)]).toEqual([80, []]);
    // The question lies over the card, so the query has to include hidden elements.
    expect(screen.getByText(/^79 kg/, { includeHiddenElements: true })).toBeOnTheScreen();
    await press('From next week', 2000);
    expect(sentTo(INFO)).toContainEqual({ info: { weight: 79 } });
    expect(reported()).toEqual([{ [METRIC_IDS.WEIGHT]: 79 }]);
    expect([recorded('Edit_info').length, recorded('Sizeslogging')]).toEqual([1, [{ sizeType: 'Weight' }]]);
  });

  it('counts as logged once its report has arrived, not while that waits', async () => {
    await open(PerformanceOverview);
    service.fault({ path: METRIC, status: 500 });
    await loseWeight(1);
    await press('From next week', 2000);
    // The log also has refused requests, so one report is counted although it failed. The save
    // before it went through, hence 79 in the store, but no event yet.
    expect([State.getUserWeight(), reported().length, recorded('Sizeslogging')]).toEqual([79, 1, []]);
  });

  // The last column is what remains of this week's repeats: new meals clear them, and the other
  // answer keeps them.
  it.each([
    ['Change meals now', true, []],
    ['From next week', false, [null, 1]],
  ])('with "%s", this week gets new meals: %s', async (answer, areNew, repeated) => {
    await open(PerformanceOverview);
    act(() => void root.dispatch(setRepeats([null, 1])));
    await loseWeight(1);
    await press(answer, 2000);
    expect(service.log.some(({ path }) => path === '/api/nut_program_clear')).toBe(areNew);
    expect([false, true].map((isNext) => repeatsOf(State.getAppState(), isNext))).toEqual([repeated, []]);
  });

  it('is dropped with the question', async () => {
    await open(PerformanceOverview);
    await loseWeight(1);
    await press('Close', 500);
    expect(screen.getByText(/^80 kg/)).toBeOnTheScreen();
    expect(sentTo(INFO)).toEqual([]);
  });

  it('is told as not saved, and reported nowhere', async () => {
    await open(PerformanceOverview);
    service.fault({ path: INFO, status: 500, times: 1 });
    await loseWeight(1);
    await press('Change meals now', 2000);
    expect(State.getGlobalMessage()).toBeTruthy();
    // The report depends on the save: refused there, the weight gets neither a report nor an
    // event.
    expect([reported(), recorded('Edit_info')]).toEqual([[], []]);
  });
});

test('a failed reload leaves the measurements as they are', async () => {
  await open(GoalTrackingPerUserSub, { activeTab: 1 });
  const charts = () => screen.getAllByRole('image').map((chart) => chart.props.accessibilityLabel);
  const before = charts();
  await wait(30_000);
  service.fault({ path: '/metric/performance/overview', status: 500, times: 1 });
  await pull(100);
  // Two requests prove that the reload was really tried, not skipped.
  expect(asked('performance/overview')).toBe(2);
  expect(charts()).toEqual(before);
  expect(screen.getByText(/^80 kg/)).toBeOnTheScreen();
});

test('a chart that could not be loaded is not called empty', async () => {
  await open(PerformanceWeight);
  // Set after the first load, so it hits the one for the other period; the pull further down then
  // succeeds.
  service.fault({ path: '/metric/performance/weight', status: 500, times: 1 });
  await press('Last 7 days', 500);
  await press('Last 30 days', 500);
  expect(screen.getByText(/Pull the page down$/)).toBeOnTheScreen();
  await pull(100);
  expect(screen.queryByText(/Pull the page down$/)).toBeNull();
  expect(screen.getByRole('image', { name: /^Body weight/ })).toBeOnTheScreen();
});

test.each([
  ['refused save', INFO, { status: 500 }, 82.4, []],
  ['save without an answer', INFO, { delay: 60_000 }, 81.4, [81.4]],
  ['refused report', METRIC, { status: 500 }, 81.4, [81.4, 81.4]],
  ['report without an answer', METRIC, { delay: 60_000 }, 81.4, [81.4]],
])(
  'after a %s the next refresh shows and reports what the service has',
  async (_name, path, fault, weight, sent) => {
    await openProgress(GoalTrackingPerUserSub, { info: {}, params: { activeTab: 1 } });
    service.fault({ path, ...fault, times: 1 });
    await loseWeight(1);
    await press('From next week', 40_000);
    await pull(5000);
    expect(reported().map((values) => values[METRIC_IDS.WEIGHT])).toEqual(sent);
    expect(State.getUserWeight()).toBe(weight);
    const [chart] = screen.getAllByRole('image', { name: /^Body weight/, hidden: true });
    // The weight has to be the last number in the label, so it is the chart's newest value.
    expect(chart.props.accessibilityLabel).toMatch(new RegExp(`${weight}\\D*$`));
  },
);

test('a new weight stands in the chart at once, also when the service gives no charts', async () => {
  await openProgress(GoalTrackingPerUserSub, { info: {}, params: { activeTab: 1 } });
  await loseWeight(1);
  // Set after opening, so the first charts are there and the new point has to come from the app
  // itself.
  service.fault({ path: '/metric/performance/overview', status: 500 });
  await press('From next week', 5000);
  const [chart] = screen.getAllByRole('image', { name: /^Body weight/, hidden: true });
  expect(chart.props.accessibilityLabel).toMatch(/81\.4\D*$/);
});

test('a refused weight leaves the one that the service has, also beside the next body fat', async () => {
  await openProgress(PerformanceOverview);
  service.fault({ path: INFO, status: 500, times: 1 });
  await loseWeight(1);
  await press('From next week', 1000);
  fireEvent.press(screen.getAllByLabelText('Log a new value')[1]);
  await wait(500);
  await step(LESS, 1);
  await press('Log your body fat', 500);
  await press('From next week', 5000);
  // Body fat starts at 30 here. The exact body shows that the refused weight isn't sent along, and
  // the report names body fat alone.
  expect(sentTo(INFO)).toContainEqual({ info: { fat: 29 } });
  expect(reported()).toEqual([{ [METRIC_IDS.FAT]: 29 }]);
});

describe('while a challenge pays for lost weight', () => {
  const points = () => reported().map((values) => values[METRIC_IDS.CHALLENGE_WEIGHT_POINTS]);

  it('the points of a weight that was not saved, or not reported, come with the next one', async () => {
    await openProgress(PerformanceWeight);
    await joinChallenge('lost');
    service.fault({ path: INFO, status: 500, times: 1 });
    await loseWeight(1);
    await wait(1000);
    expect(points()).toEqual([]);
    // Now the save succeeds and the report fails: it is logged with its 200 points, the first of
    // the three expected below.
    service.fault({ path: METRIC, status: 500, times: 1 });
    await loseWeight(1);
    await wait(1000);
    act(() => {
      // Otherwise a second weight within a week would be refused.
      const { info: known } = State.getUser();
      if (known) known.s_last_weight_update = undefined;
    });
    await loseWeight(1);
    await wait(1000);
    // The refused report (82.4 to 81.4) is repeated before the new one (81.4 to 80.4).
    expect(points().map(Math.round)).toEqual([200, 200, 200]);
  });

  it('a second weight in a week is refused, with the day of the next one', async () => {
    await open(PerformanceWeight);
    await joinChallenge('week');
    await loseWeight(1);
    await wait(5000);
    await askForWeight();
    // Seven days after the weight that was just logged.
    expect(screen.getByText(/again on 13th May$/)).toBeOnTheScreen();
    await press('Got it', 500);
    expect(screen.queryByText(/again on/)).toBeNull();
  });
});

describe('the history of a measure', () => {
  const rows = () => screen.queryAllByText(/centimeters$/).map((row) => row.props.children);

  it('begins with what was added last, as soon as the service has it', async () => {
    await open(MetricHistory, { metricId: METRIC_IDS.ARM });
    expect(screen.getByText(/to add new measurements/)).toBeOnTheScreen();
    // The first round goes from the default 15 to 16, the second from there by two steps to 18.
    for (const more of [1, 2]) {
      await press('Update your data', 500);
      await step(MORE, more);
      await press('Log your arm size', 500);
      expect(screen.getByText('Your data is up to date')).toBeOnTheScreen();
      await wait(5000);
    }
    expect(rows()).toEqual(['18.0 centimeters', '16.0 centimeters']);
    expect(recorded('Sizeslogging')).toEqual([{ sizeType: 'Arms' }, { sizeType: 'Arms' }]);
  });

  it('is empty when something between answers in place of the service', async () => {
    const page = await open(MetricHistory, { metricId: METRIC_IDS.ARM });
    // A successful answer without a list: it has to count as an empty history, not as one still
    // loading.
    service.fault({ path: '/metric/getMetricHistory', status: 200, body: {}, times: 1 });
    page.go('Progress', { metricId: METRIC_IDS.WAIST });
    await wait(1000);
    expect(screen.getByText('Waist size')).toBeOnTheScreen();
    expect(screen.getByText(/to add new measurements/)).toBeOnTheScreen();
  });

  // In both cases the service doesn't have the value: the added row has to go, and instead of
  // success and event there is an error message.
  it.each<Fault>(['out of order', 'nothing'])(
    'loses again what the service lacks, and says so: %s',
    async (fault) => {
      await open(MetricHistory, { metricId: METRIC_IDS.WAIST });
      spoil(service, METRIC, fault);
      await press('Update your data', 500);
      await press('Log your waist size', 1000);
      expect([rows(), recorded('Sizeslogging')]).toEqual([[], []]);
      expect(State.getGlobalMessage()).toBeTruthy();
      expect(screen.queryByText('Your data is up to date')).toBeNull();
    },
  );

  // `patience` is the time until the app has found out: a missing answer takes up to 31 seconds,
  // an empty one is noticed within half a second.
  it.each<[Fault, number]>([
    ['carried out, never answered', 31_000],
    ['carried out, answered with nothing', 500],
  ])('keeps what the service has, although its answer was lost: %s', async (fault, patience) => {
    await open(MetricHistory, { metricId: METRIC_IDS.WAIST });
    spoil(service, METRIC, fault);
    await press('Update your data', 500);
    await press('Log your waist size', patience);
    expect(screen.getByText('Your data is up to date')).toBeOnTheScreen();
    // 15 is the stepper's start, as the value is logged without a step.
    expect([rows(), State.getGlobalMessage()]).toEqual([['15.0 centimeters'], null]);
  });
});
