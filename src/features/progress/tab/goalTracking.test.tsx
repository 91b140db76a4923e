/*
 * Opens the progress screen over a simulated service with a faked clock, then drives it by pulls,
 * presses, store changes and waiting. What the user sees is checked against the screen, and what
 * was loaded against the service's log of requests. `openProgress` empties that log just before it
 * goes to the screen, so each count begins with the opening.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { SampleName } from '../../../../service/types';
import { shownNumber } from '../../../i18n';
import { loadSubs, updateUserInfo } from '../../../store/actions';
import { fakeTime } from '../../../store/actions/testing';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { find, press, service, wait } from '../../../widgets/screen/testing';
import { asked, isSpinning, openProgress, pull, record } from '../testing';
import { GoalTrackingPerUserSub } from './GoalTracking';

const OVERVIEW = 'progress/overview';
const PROFILE = '/api/get_profile';
const open = (options?: Parameters<typeof openProgress>[1]) => openProgress(GoalTrackingPerUserSub, options);

// Each test begins an hour after the previous one, because a tab loads only every 30 seconds.
let start = new Date(2026, 4, 6, 10).getTime();
beforeEach(() => {
  start += 3_600_000;
  fakeTime(new Date(start));
});
afterEach(() => jest.useRealTimers());

describe('a reload', () => {
  // The wheel that turns without a request stops after 1.5 seconds. Later one request is refused
  // with status 500, and the next pull, two seconds on, must not ask again: the count stays at 2
  // until another 30 seconds have passed.
  it('asks the service when the page opens, then every half minute at most, also after a refusal', async () => {
    await open();
    expect(asked(OVERVIEW)).toBe(1);
    await pull(10);
    expect([asked(OVERVIEW), isSpinning()]).toEqual([1, true]);
    await wait(1500);
    expect(isSpinning()).toBe(false);

    await wait(30_000);
    service.fault({ path: `/metric/${OVERVIEW}`, status: 500, times: 1 });
    await pull();
    await pull(2000);
    expect(asked(OVERVIEW)).toBe(2);
    await wait(30_000);
    await pull();
    expect([asked(OVERVIEW), isSpinning()]).toEqual([3, false]);
  });

  // The log is emptied by the second `open`, so the one request counted here is that of the second
  // user. The limit of the first is still remembered then, as it outlives the unmounted screen.
  it('is not held back by what somebody else has loaded', async () => {
    await open();
    screen.unmount();
    await open({ sample: 'lite' });
    expect(asked(OVERVIEW)).toBe(1);
  });
});

describe('the day', () => {
  // The water card begins folded. The nutrition card shows its figures because `started_nutration`
  // is set.
  const info = { goal_tracking_prefs: { started_nutration: true, minimizedScreens: ['progress/water'] } };

  // Calories of 2,300 with a goal of 2,000 are shown as 2,000, while 3,000 steps with a goal of
  // 1,000 stay 3,000. A goal of 0 is no limit, so the full 2,300 appear again. A plain string has
  // to match the whole text, which is how the folded water card is shown to hold its title only.
  it('shows what was recorded; only calories end at their goal, and folded cards show no value', async () => {
    await open({ info });
    act(() => void root.dispatch({ type: 'SET_STEPS_PERMITTED', data: true }));
    await record({ caloriesIntake: 2300, caloriesIntakeGoal: 2000, stepsValue: 3000, stepsGoal: 1000 });
    await record({ consumedWater: 1.5 });
    expect(find('Nutrition')).toHaveTextContent(/2,000 kcal/);
    expect(find('Steps')).toHaveTextContent(/3,000 steps.*1,000 steps/);
    expect(find('Water')).toHaveTextContent('Water');
    await record({ caloriesIntakeGoal: 0 });
    expect(find('Nutrition')).toHaveTextContent(/2,300 kcal/);
  });

  it('begins anew at midnight', async () => {
    await open({ info: { goal_tracking_prefs: {} } });
    await record({ consumedWater: 1.5 });
    expect(find('Water')).toHaveTextContent(/1.5 L/);
    // The starting hour depends on how many tests ran before. Alone, this one begins at 11:00 and
    // ends up at 01:00; as the fourth it goes from 14:00 to 04:00. Midnight passes either way.
    await wait(14 * 3_600_000);
    expect(find('Water')).toHaveTextContent(/^Water0 L/);
  });

  it('aims at what its own meals hold, though the service was not asked since yesterday', async () => {
    await open({ info });
    // Reads the needs of the current day at each call, so yesterday's text must be kept before the
    // clock moves on.
    const goalOfDay = () => new RegExp(`Goal: ${shownNumber(State.getTodayNutrationsNeeds().energy)} kcal`);
    const yesterday = goalOfDay();
    expect(find('Nutrition')).toHaveTextContent(yesterday);
    await wait(24 * 3_600_000);
    // Without this check the test would also pass if both days had the same goal and the card had
    // never changed.
    expect(goalOfDay()).not.toEqual(yesterday);
    expect(find('Nutrition')).toHaveTextContent(goalOfDay());
  });

  it('leads on, but nowhere without a connection', async () => {
    const { shown } = await open();
    act(() => void root.dispatch({ type: 'CONNECTION_CHANGED', isConnected: false }));
    await press('Water');
    expect(shown()[0]).toBe('Progress');
    act(() => void root.dispatch({ type: 'CONNECTION_CHANGED', isConnected: true }));
    await press('Water');
    expect(shown()[0]).toBe('WaterExpanded');
  });

  it('sends a member without a finished meal to the meals, once', async () => {
    const { shown, go } = await open({ info: { goal_tracking_prefs: {} } });
    await press("Today's meals");
    expect(shown()[0]).toBe('Nutrations');
    go('Progress');
    await wait();
    expect(screen.queryByText("Today's meals")).toBeNull();
  });
});

describe('the tabs', () => {
  const selected = () => screen.getByRole('tab', { selected: true });

  // `activeTab` is cleared from the route once it has been used. Otherwise the second request for
  // tab 2 would bring no change of value, and the tab selected by hand would stay.
  it('open the one that a visitor names, each time, and stay as they are for others', async () => {
    const { go, shown } = await open({ params: { activeTab: 2 } });
    expect(selected()).toHaveTextContent('My photos');
    go('Progress');
    expect(selected()).toHaveTextContent('My photos');
    fireEvent.press(screen.getByText('My day'));
    go('Progress', { activeTab: 2 });
    await wait();
    expect(selected()).toHaveTextContent('My photos');
    expect(shown()[1]).toEqual({ activeTab: undefined });
  });

  it('are closed to who is no member', async () => {
    await open({ sample: 'free' });
    expect(screen.getByText(/^Follow your steps/)).toBeOnTheScreen();
    expect(screen.queryByRole('tab')).toBeNull();
    expect(screen.queryByText(/Pull the page down/)).toBeNull();
  });

  it('open and close with the membership, at the tab that was selected', async () => {
    // Gives false for the locked page, else the selected tab. `selected` throws if there is none,
    // so an open page without tabs fails the test.
    const isOpen = () => !screen.queryByText(/^Follow your steps/) && selected();
    // Changes the membership without a new sign-in: the profile of another sample user is fetched
    // first and then served to the current one. The replacement must last until the reload is
    // over, so `end` comes after the wait.
    const turnInto = async (sample: SampleName) => {
      const headers = { Authorization: `Bearer ${service.tokenOf(sample)}` };
      const profile = await (await service.fetch(`http://service${PROFILE}`, { headers })).json();
      const end = service.fault({ path: PROFILE, status: 200, body: profile });
      await act(async () => void root.dispatch(loadSubs(true, false, 'home')));
      await wait(2000);
      end();
    };
    await open({ sample: 'free' });
    expect([isOpen(), asked('performance/overview')]).toEqual([false, 0]);
    await turnInto('member');
    expect(isOpen()).toHaveTextContent('My day');
    // The measurements of who is no member aren't loaded.
    expect(asked('performance/overview')).toBe(1);
    const progressImages = [{ code: 'a', date: '2026-03-10' }];
    act(() => void root.dispatch(updateUserInfo({ progressImages })));
    fireEvent.press(screen.getByText('My photos'));
    await wait(1000);
    const adding = () => screen.queryByRole('button', { name: 'Add a photo' });
    expect(adding()).toBeOnTheScreen();
    // Locking the page must remove the photo button along with the tabs, but the selection is
    // kept, so the photos are open again when the membership returns.
    await turnInto('free');
    expect([isOpen(), Boolean(adding())]).toEqual([false, false]);
    await turnInto('member');
    expect(isOpen()).toHaveTextContent('My photos');
  });
});

test('the hint to reload can be put away for good', async () => {
  await open();
  expect(screen.getByText(/Pull the page down/)).toBeOnTheScreen();
  await press('Close');
  expect(screen.queryByText(/Pull the page down/)).toBeNull();
  // The hint also shows while this value is unset, so putting it away has to store an explicit
  // false.
  expect(root.state.appState.showRefreshTooltip).toBe(false);
});
