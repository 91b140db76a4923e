import { act, fireEvent, screen } from '@testing-library/react-native';
import { shownNumber } from '../../../i18n';
import { updateUserInfoLocal } from '../../../store/actions';
import { fakeTime } from '../../../store/actions/testing';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { events, find, press, service, wait } from '../../../widgets/screen/testing';
import { PerformanceWeight } from '../body/BodyScreen';
import { StepsExpanded } from '../steps/StepsExpanded';
import { asked, openProgress, pull, record } from '../testing';
import { WaterExpanded } from '../water/WaterExpanded';
import { NutrationExpanded } from './NutrationExpanded';

const WATER = '/metric/progress/water';
const today = () => screen.getByRole('image').props.accessibilityLabel;
const recorded = (name: string) => events.filter(([event]) => event === name).map(([, details]) => details);

beforeEach(() => void fakeTime(new Date(2026, 4, 6, 10)));
afterEach(() => jest.useRealTimers());

async function choose(period: string, ms = 0) {
  await press('Period');
  await press(period, ms);
}

describe('the period', () => {
  it('changes with the labels, and is recorded', async () => {
    await openProgress(WaterExpanded);
    expect(screen.getByText('Yesterday')).toBeOnTheScreen();
    await choose('Last 7 days', 500);
    expect(screen.queryByText('Yesterday')).toBeNull();
    expect(screen.getByText('Last week')).toBeOnTheScreen();
    expect(recorded('Expandwidget')).toEqual([{ widgettype: 'Progress' }]);
    expect(recorded('Daterangelookback')).toEqual([{ datatype: '7 Days', screen: 'Progress' }]);
  });

  it('never shows the figures of another one, however late they come', async () => {
    await openProgress(WaterExpanded);
    service.fault({ path: WATER, delay: 3000, times: 1 });
    await choose('Last 7 days', 100);
    expect(screen.queryByText('Last week')).toBeNull();
    await choose('Last 30 days', 100);
    const month = today();
    await wait(5000);
    expect(today()).toBe(month);

    service.fault({ path: WATER, status: 500, times: 1 });
    await choose('Last 7 days', 100);
    expect(screen.getAllByText('No data')).toHaveLength(2);
    expect(screen.getByText(/Pull the page down/)).toBeOnTheScreen();
  });

  it('keeps its figures when a reload fails, and reloads at each pull', async () => {
    await openProgress(WaterExpanded);
    await choose('Last 7 days', 100);
    const before = today();
    service.fault({ path: WATER, status: 500, times: 1 });
    await pull(100);
    await pull(100);
    expect([today(), asked('progress/water')]).toEqual([before, 4]);
  });

  it('of a day ends at midnight', async () => {
    await openProgress(WaterExpanded);
    await record({ consumedWater: 1.5 });
    expect(today()).toMatch(/6 May: 1.5/);
    await wait(14 * 3_600_000 + 1000);
    expect(screen.queryByText(/1\.5/)).toBeNull();
  });
});

test('nothing logged in two periods is not praised as steady', async () => {
  const body = { value: { value: 0 }, prevValue: { value: 0 }, chartData: { labels: [], values: [] } };
  await openProgress(StepsExpanded);
  service.fault({ path: '/metric/progress/steps', status: 200, body });
  await choose('Last 7 days', 100);
  expect(screen.getByText('Every step counts.')).toBeOnTheScreen();
});

test('a first month of falling weight falls in the chart, and is not compared with 0 kg', async () => {
  const chartData = { labels: ['Apr 20', 'Apr 30', 'May 6'], values: [81.6, 81, 80] };
  const body = { value: { value: 80 }, prevValue: { value: 0 }, chartData };
  await openProgress(PerformanceWeight, { info: { weight: 80, org_weight: 82 } });
  act(() => void root.dispatch(updateUserInfoLocal({ user: { createdAt: '2026-04-10T09:00:00.000Z' } })));
  service.fault({ path: '/metric/performance/weight', status: 200, body });
  await choose('Last 30 days', 500);
  expect(screen.getByText('Keep track of your weight. Change takes time to show.')).toBeOnTheScreen();
  expect(today()).toMatch(/: 10 Apr: 82, 20 Apr: 81.6, 30 Apr: 81, 6 May: 80$/);
});

test('calories end at the need of the day, but not those of a week', async () => {
  await openProgress(NutrationExpanded);
  const need = State.getTodayNutrationsNeeds().energy;
  await record({ caloriesIntake: need + 1000 });
  expect(screen.getAllByText(new RegExp(`^${shownNumber(need)} kcal`))).toHaveLength(3);
  await choose('Last 7 days', 500);
  expect(screen.queryByText(new RegExp(`^${shownNumber(need)} kcal`))).toBeNull();
});

test('each figure has the noun in its own form: of today, of yesterday, and the goal', async () => {
  const chartData = { labels: ['May 6'], values: [1505] };
  const body = { value: { value: 1505 }, prevValue: { value: 11 }, chartData };
  await openProgress(StepsExpanded, { info: { goal_tracking_prefs: { goals: { steps: 5003 } } } });
  await record({ stepsValue: 0 });
  act(() => void root.dispatch({ type: 'CHANGE_LANGUAGE', selectedLanguage: 2 }));
  service.fault({ path: '/metric/progress/steps', status: 200, body });
  await pull(100);
  const shown = ['١٥٠٥ خطوات', '١١ خطوة', '٥٠٠٣ خطوات'].map(
    (text) => screen.queryAllByText(new RegExp(`^\\P{L}*${text}$`, 'u')).length,
  );
  // Today's figure also stands beside the goal, which has a row of its own, too.
  expect(shown).toEqual([2, 1, 2]);
});

test.each([
  ['water goal', WaterExpanded, ['Daily water goal', 'Set the goal']],
  ['steps goal', StepsExpanded, ['Steps goal', 'Set the goal']],
  ['unit of the steps', StepsExpanded, ['km']],
])('a %s that was not saved is told', async (_setting, Tested, presses) => {
  await openProgress(Tested);
  service.fault({ path: '/api/user/info', status: 400, times: 1 });
  for (const name of presses) await press(name, 500);
  expect(State.getGlobalMessage()).toBeTruthy();
});

describe('the water goal', () => {
  const stored = () => [State.getUserInfo().water_goal, root.state.metricsState.waterGoal];

  it('names the limit that counts for whoever has aimed at less', async () => {
    await openProgress(WaterExpanded, { info: { water_goal: 8 } });
    await press('Daily water goal', 500);
    await press('Less');
    expect(screen.getByText("The goal can't be under 2,000 ml")).toBeOnTheScreen();
  });

  it('moves by cups between its limits and shows everywhere once it is saved', async () => {
    await openProgress(WaterExpanded, { info: { water_goal: 10 } });
    await press('Daily water goal', 500);
    await press('Less');
    expect(screen.getByText(/can't be under 2,500/)).toBeOnTheScreen();
    await press('More');
    expect(screen.queryByText(/can't be under 2,500/)).toBeNull();
    await press('Set the goal', 500);
    expect(stored()).toEqual([11, { value: 2.75, unit: 'L' }]);
    expect(find('Daily water goal')).toHaveTextContent(/2.75 L/);
    expect(screen.getByText('Your data is up to date')).toBeOnTheScreen();
    expect(recorded('changewaterintake')).toEqual([{ amount: 2750 }]);
  });

  it("is written in its reader's digits", async () => {
    await openProgress(WaterExpanded, { info: { water_goal: 10 } });
    act(() => void root.dispatch({ type: 'CHANGE_LANGUAGE', selectedLanguage: 2 }));
    await press('Daily water goal', 500);
    expect(screen.getByText('\u0662\u0665\u0660\u0660')).toBeOnTheScreen();
  });

  it.each([
    [8, 'More', 'Less', '2,000'],
    [41, 'Less', 'More', '10,250'],
  ])(
    'of %i cups, beyond the limits, can go back to where it stood',
    async (water_goal, away, back, stood) => {
      await openProgress(WaterExpanded, { info: { water_goal } });
      await press('Daily water goal', 500);
      await press(away);
      expect(screen.queryByText(stood)).toBeNull();
      await press(back);
      await press(back);
      expect(screen.getByText(stood)).toBeOnTheScreen();
    },
  );
});

describe('the steps', () => {
  const info = { goal_tracking_prefs: { goals: { steps: 5000 }, minimizedScreens: [] } };
  const prefs = () => State.getGoalTrackingPrefs();

  it('turn into kilometres with a goal of their own', async () => {
    await openProgress(StepsExpanded, { info });
    await press('km', 100);
    expect([prefs().steps_unit, asked('progress/distance')]).toEqual(['step_distance', 1]);
    expect(find('Steps goal')).toHaveTextContent(/4 km/);
    await press('Steps goal', 500);
    await press('Set the goal', 500);
    expect(prefs().goals).toEqual({ steps: 5000, distance: 4 });
    expect(recorded('Adjustgoal')).toEqual([{ adjustmentype: 'Steps' }]);
  });

  it('can be folded in the overview, and the banner tells each time', async () => {
    await openProgress(StepsExpanded, { info });
    const turn = () => act(async () => fireEvent(screen.getByLabelText(/^Show steps/), 'valueChange', true));
    await turn();
    expect(prefs().minimizedScreens).toEqual(['progress/steps']);
    expect(screen.queryByText(/Steps will show/)).toBeNull();
    expect(screen.getByText('Your data is up to date')).toBeOnTheScreen();
    await turn();
    expect(prefs().minimizedScreens).toEqual([]);
    await wait(10_000);
    expect(screen.queryByText('Your data is up to date')).toBeNull();
  });
});
