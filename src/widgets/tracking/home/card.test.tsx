import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { resetStore } from '../../../store/testing';
import { ThemeProvider } from '../../../ui';
import { Arc } from '../../../ui/components/Arc';
import { GoalTrackingWidget } from './GoalTrackingWidget';

jest.mock('../../../ui/components/Arc', () => ({ Arc: jest.fn(() => null) }));
const drawn = jest.mocked(Arc);
const navigate = jest.fn();
const onPressSteps = jest.fn();

const METRICS = {
  workoutsCount: { value: 2 },
  caloriesIntake: { value: 2300 },
  caloriesIntakeGoal: { value: 2000 },
  stepsValue: { value: 3000 },
  stepsGoal: { value: 5000 },
  stepsDistance: { value: 2.1 },
  distanceGoal: { value: 4 },
};

type Live = Partial<ComponentProps<typeof GoalTrackingWidget>>;

async function open(isStepsPermitted = true, steps_unit = 'step_count', countedOn?: string) {
  const info = { goal_tracking_prefs: { steps_unit } };
  const store = resetStore({
    appState: { isStepsPermitted, user: { id: 5, info } } as never,
    metricsState: { ...METRICS, countedOn },
  });
  const card = (live: Live) => (
    <Provider store={store as never}>
      <ThemeProvider>
        <NavigationContext value={{ navigate } as never}>
          {/* A new function each time, as screens pass it. */}
          <GoalTrackingWidget onPressSteps={() => onPressSteps()} {...live} />
        </NavigationContext>
      </ThemeProvider>
    </Provider>
  );
  const view = render(card({}));
  await act(async () => undefined);
  expect(drawn).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button'));
  return { store, read: (live: Live) => view.rerender(card(live)) };
}

const shares = () => drawn.mock.calls.map(([{ share }]) => share);

beforeEach(() => jest.clearAllMocks());

test('opens to three rings that lead on', async () => {
  await open();
  expect(shares()).toEqual([1, 1, 0.6]);
  for (const title of ['التمارين', 'التغذية', 'الخطوات']) fireEvent.press(screen.getByText(title));
  expect(navigate.mock.calls).toEqual([['WeightLoggingPerformance'], ['NutrationExpanded']]);
  expect(onPressSteps).toHaveBeenCalledTimes(1);
});

test('redraws only the ring whose value changed', async () => {
  const { store, read } = await open();
  drawn.mockClear();
  read({ liveSteps: 4000, liveDistance: 2.8 });
  expect(shares()).toEqual([0.8]);
  drawn.mockClear();
  act(() => void store.dispatch({ type: 'BUSY', payload: true }));
  expect(drawn).not.toHaveBeenCalled();
  act(() => void store.dispatch({ type: 'UPDATE_METRICS_VALUES', data: { caloriesIntake: { value: 500 } } }));
  // The store's steps are the latest now.
  expect(shares()).toEqual([0.25, 0.6]);
});

test('walks in kilometres for who wants it, and offers to count steps as long as it may not', async () => {
  await open(true, 'step_distance');
  expect(screen.getByText(/٢.١/)).toBeOnTheScreen();
  screen.unmount();
  drawn.mockClear();
  await open(false);
  expect(shares()).toEqual([1, 1, 0]);
  fireEvent.press(screen.getByText('فعّل'));
  expect(onPressSteps).toHaveBeenCalledTimes(1);
});

test('begins anew at midnight, also where it stays open', async () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 4, 23, 59) });
  const { read } = await open(true, undefined, '2026-03-04');
  read({ liveSteps: 4000 });
  act(() => jest.advanceTimersByTime(61_000));
  expect(shares().slice(-3)).toEqual([0, 0, 0]);
  expect(screen.queryByText(/4000/)).toBeNull();
  jest.useRealTimers();
});
