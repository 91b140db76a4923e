/*
 * Tests the home card from the store down to the rings. `Arc` is replaced by a mock, so each of
 * its calls stands for one drawn ring and its `share` can be read back. `open` renders the card
 * and unfolds it, `record` sends new values through the store, and `shares` lists what was drawn
 * since the mock was last cleared.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { resetStore } from '../../../store/testing';
import { ThemeProvider } from '../../../ui';
import { Arc } from '../../../ui/components/Arc';
import { GoalTrackingWidget } from './GoalTrackingWidget';

jest.mock('../../../ui/components/Arc', () => ({ Arc: jest.fn(() => null) }));
const drawn = jest.mocked(Arc);
const navigate = jest.fn();
const onPressSteps = jest.fn();

/**
 * Calories lie above their goal on purpose. Steps and distance give different shares, 0.6 and
 * 0.525, so a mix-up of units would show.
 */
const METRICS = {
  workoutsCount: { value: 2 },
  caloriesIntake: { value: 2300 },
  caloriesIntakeGoal: { value: 2000 },
  stepsValue: { value: 3000 },
  stepsGoal: { value: 5000 },
  stepsDistance: { value: 2.1 },
  distanceGoal: { value: 4 },
};

/**
 * The defaults are a user who permits counting and wants steps, not distance.
 */
async function open(isStepsPermitted = true, steps_unit = 'step_count', countedOn?: string) {
  const info = { goal_tracking_prefs: { steps_unit } };
  const store = resetStore({
    appState: { isStepsPermitted, user: { id: 5, info } } as never,
    metricsState: { ...METRICS, countedOn },
  });
  render(
    <Provider store={store}>
      <ThemeProvider>
        <NavigationContext value={{ navigate } as never}>
          {/* Screens, too, pass a new function at each render. */}
          <GoalTrackingWidget onPressSteps={() => onPressSteps()} />
        </NavigationContext>
      </ThemeProvider>
    </Provider>,
  );
  // Lets pending promises and the updates they cause settle before anything is checked.
  await act(async () => undefined);
  // A closed card must not draw rings. The mock therefore has to be clear before each call of
  // `open`.
  expect(drawn).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button'));
  // Takes plain numbers and wraps each as `{ value }`, the shape that the metrics have in the
  // store.
  const record = (values: Record<string, number>) => {
    const data = Object.fromEntries(Object.entries(values).map(([field, value]) => [field, { value }]));
    act(() => void store.dispatch({ type: 'UPDATE_METRICS_VALUES', data }));
  };
  return { store, record };
}

/**
 * In drawing order: workouts, calories, steps.
 */
const shares = () => drawn.mock.calls.map(([{ share }]) => share);

// Clears the recorded calls but keeps the implementations, so `Arc` still renders null.
beforeEach(() => jest.clearAllMocks());

test('opens to three rings that lead on', async () => {
  await open();
  // 2 of 2 workouts, 2300 calories cut to the goal of 2000, and 3000 of 5000 steps.
  expect(shares()).toEqual([1, 1, 0.6]);
  for (const title of ['التمارين', 'التغذية', 'الخطوات']) fireEvent.press(screen.getByText(title));
  expect(navigate.mock.calls).toEqual([['WeightLoggingPerformance'], ['NutrationExpanded']]);
  expect(onPressSteps).toHaveBeenCalledTimes(1);
});

test('redraws only the ring whose value changed', async () => {
  const { store, record } = await open();
  drawn.mockClear();
  // The distance changes too but is not on show, so a single draw with 4000 / 5000 is expected.
  record({ stepsValue: 4000, stepsDistance: 2.8 });
  expect(shares()).toEqual([0.8]);
  drawn.mockClear();
  // An action that leaves the figures equal must not redraw a ring.
  act(() => void store.dispatch({ type: 'BUSY', payload: true }));
  expect(drawn).not.toHaveBeenCalled();
  record({ caloriesIntake: 500 });
  expect(shares()).toEqual([0.25]);
});

test('ends at the goals, and only calories say no more', async () => {
  const { record } = await open();
  record({ stepsValue: 12_000 });
  expect(screen.getByText(/١٢٠٠٠/)).toBeOnTheScreen();
  expect(screen.getByText(/^٢٠٠٠/)).toBeOnTheScreen();
  // The last draw is the steps ring with 12000 / 5000 = 2.4: neither its share nor its number is
  // cut, unlike the calories.
  expect(shares().at(-1)).toBeGreaterThan(1);
});

test('walks in kilometres for who wants it, and offers to count steps as long as it may not', async () => {
  await open(true, 'step_distance');
  expect(screen.getByText(/٢.١/)).toBeOnTheScreen();
  // The first card has to go and the mock be cleared, or the check inside `open` would fail.
  screen.unmount();
  drawn.mockClear();
  await open(false);
  // Without permission the steps ring is empty, although 3000 steps are in the store.
  expect(shares()).toEqual([1, 1, 0]);
  fireEvent.press(screen.getByText('فعّل'));
  expect(onPressSteps).toHaveBeenCalledTimes(1);
});

test('begins anew at midnight, also where it stays open', async () => {
  // Months count from 0, so this is 4 March, one minute before midnight. The clock is set before
  // the card opens, and `countedOn` names the same day, so the stored values count as today's.
  jest.useFakeTimers({ now: new Date(2026, 2, 4, 23, 59) });
  const { record } = await open(true, undefined, '2026-03-04');
  record({ stepsValue: 4000 });
  // 61 seconds lead just past midnight; the last three draws must then all be empty, without any
  // new value having arrived.
  act(() => jest.advanceTimersByTime(61_000));
  expect(shares().slice(-3)).toEqual([0, 0, 0]);
  expect(screen.queryByText(/4000/)).toBeNull();
  jest.useRealTimers();
});
