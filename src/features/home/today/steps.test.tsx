/*
 * Tests the card for steps and distance against a pretended health store. `phone` is the shared
 * state: the provided `health` service reads its counts and registers observers in it, and `walk`
 * changes the counts and wakes those observers. `open` sets what the app had stored before, so
 * each test can play the stored value against the phone's. The setup before each test must reset
 * `phone`, since it outlives a single test.
 */
import { act, screen } from '@testing-library/react-native';
import '../../../services/metrics';
import { dayOf } from '../../../platform/dates';
import { provide } from '../../../runtime/services';
import { runtime } from '../../../runtime/values';
import { fakeTime } from '../../../store/actions/testing';
import { root } from '../../../store/root';
import { press, wait } from '../../../widgets/screen/testing';
import { Steps } from './Steps';
import { openCard } from './testing';

const inputs = { onPress: jest.fn(), onPressEnableSteps: jest.fn() };

/** The phone's health store: its counts, and the observers of the app. */
const phone = { steps: 0, meters: 0, listeners: new Set<() => void>() };
/**
 * The counts change before the observers are called, because a call carries no number and the new
 * one has to be read from `phone`.
 */
const walk = async (steps: number, meters: number) => {
  Object.assign(phone, { steps, meters });
  act(() => {
    for (const listener of phone.listeners) listener();
  });
  await wait();
};

/**
 * The default for `countedOn` is worked out at each call, so it is the day of the faked clock. The
 * goals are 1000 steps and a distance of 2, shown as kilometres.
 */
async function open({ unit = 'step_count', isStepsPermitted = true, stored = 0, countedOn = dayOf() } = {}) {
  return openCard(() => <Steps {...inputs} />, {
    sample: 'free',
    user: {
      info: { goal_tracking_prefs: { steps_unit: unit, goals: { steps: 1000, distance: 2 } } } as never,
    },
    kept: {
      appState: { isStepsPermitted },
      metricsState: { stepsValue: { value: stored }, stepsDistance: { value: 0 }, countedOn },
    },
  });
}

beforeEach(() => {
  // Built from local parts, with months counted from 0, so it is noon on 10 March in whatever time
  // zone the tests run.
  fakeTime(new Date(2026, 2, 10, 12));
  jest.clearAllMocks();
  Object.assign(phone, { steps: 480, meters: 300 });
  phone.listeners.clear();
  runtime.isStepsPermitted = true;
  provide({
    health: {
      connectHealthStore: async () => undefined,
      recordMilestones: async () => undefined,
      forceRecordMilestones: async () => undefined,
      stepCountOfDay: async () => phone.steps,
      // The phone counts metres and the service answers in kilometres: 300 becomes 0.3.
      distanceOfDay: async () => phone.meters / 1000,
      observeSteps(listener) {
        phone.listeners.add(listener);
        return () => phone.listeners.delete(listener);
      },
    },
  });
});
afterEach(() => jest.useRealTimers());

// The stored 500 beats the phone's 480, then 520 beats 500. At 1000 the goal is reached, so "Done"
// takes the place of the goal line.
test('the larger of what is stored and what the phone counts shows', async () => {
  await open({ stored: 500 });
  expect(screen.getByText('500 steps')).toBeOnTheScreen();
  expect(screen.getByText('Goal: 1,000 steps')).toBeOnTheScreen();
  await walk(520, 400);
  expect(screen.getByText('520 steps')).toBeOnTheScreen();
  await walk(1000, 800);
  expect(screen.getByText('Done')).toBeOnTheScreen();
  expect(screen.queryByText(/Goal/)).toBeNull();
});

test("yesterday's steps are none of today's, and ways are in kilometres for who wants it", async () => {
  await open({ unit: 'step_distance', stored: 9000, countedOn: '2026-03-09' });
  expect(screen.getByText('0.3 km')).toBeOnTheScreen();
  await walk(1500, 1260);
  expect(screen.getByText('1.26 km')).toBeOnTheScreen();
  expect(screen.getByText('Goal: 2 km')).toBeOnTheScreen();
});

test('asks for the permission, and then counts with one observer', async () => {
  const { shown, liveSteps } = await open({ isStepsPermitted: false });
  expect(phone.listeners.size).toBe(0);
  await press('Turn on step counting');
  expect(inputs.onPressEnableSteps).toHaveBeenCalledTimes(1);

  await act(async () => void root.dispatch({ type: 'SET_STEPS_PERMITTED', data: true }));
  // The home tab starts the counting, too.
  await act(() => liveSteps.start());
  // The set would hold two entries if the second start had added an observer of its own.
  expect(phone.listeners.size).toBe(1);
  expect(screen.getByText('480 steps')).toBeOnTheScreen();
  await press('Steps');
  // For the free sample a press opens the subscription page and leaves `onPress` uncalled.
  expect([shown()[0], inputs.onPress.mock.calls]).toEqual(['GoalTrackingPerUserSub', []]);
  await act(async () => void root.dispatch({ type: 'SET_STEPS_PERMITTED', data: false }));
  expect(phone.listeners.size).toBe(0);
});
