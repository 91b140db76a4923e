/*
 * Checks when banners, popup errors, the busy overlay and a pulse move and report, by running
 * React Native's real animation code on fake timers. The substitute driver keeps the end callback
 * of each running animation under its id, and calls it when the frames are used up or the
 * animation is stopped. Most tests then move the clock to just before and just after an expected
 * moment.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Animated, NativeModules } from 'react-native';
import { Loading } from '../components/Loading';
import { FailPopup, fading, PopupContainer, SuccessPopup, WindowHost } from '.';

// React Native's mock ends animations at once, but here their duration matters.
jest.mock('react-native/Libraries/Animated/AnimatedMock', () =>
  jest.requireActual('react-native/Libraries/Animated/AnimatedImplementation'),
);

/** Replaces the phone's animation driver. It takes the given time, and reports animations that end early. */
const ends = new Map<number, (result: { finished: boolean }) => void>();
/**
 * Deleting the id lets an animation end only once: if it was stopped early, its timer later finds
 * no entry and does nothing.
 */
const end = (id: number, finished: boolean) => {
  ends.get(id)?.({ finished });
  ends.delete(id);
};
Object.assign(NativeModules.NativeAnimatedModule, {
  startAnimatingNode(id: number, _node: number, run: { frames: number[] }, done: () => void) {
    ends.set(id, done);
    // The first frame is at time 0, so the count is one more than the steps of 1/60 second: 61
    // frames last 60 * 1000 / 60 = 1000 ms.
    setTimeout(() => end(id, true), ((run.frames.length - 1) * 1000) / 60);
  },
  stopAnimation: (id: number) => end(id, false),
});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Rerenders use the same wrapper, so the host stays mounted and only its content changes.
 */
const within = (element: ReactElement | null) => <WindowHost>{element}</WindowHost>;
const draw = (element: ReactElement) => render(within(element));
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

test('a banner reports once, when it starts to leave, with the inputs that it was created with', () => {
  const [first, later] = [jest.fn(), jest.fn()];
  draw(<SuccessPopup messageText="Saved" apearTime={0} onSuccessFinish={first} />);
  screen.rerender(
    within(<SuccessPopup messageText="Still saved" apearTime={9000} onSuccessFinish={later} />),
  );
  expect(screen.getByText('Still saved')).toBeTruthy();
  // The fade-in takes 1300 ms, and a time of 0 falls back to a stay of 1000 ms. The banner thus
  // leaves at 2300 ms, between the checks at 2250 and 2350.
  pass(2250);
  expect(first).not.toHaveBeenCalled();
  pass(100);
  expect(first).toHaveBeenCalledTimes(1);
  pass(20_000);
  expect(first).toHaveBeenCalledTimes(1);
  expect(later).not.toHaveBeenCalled();
});

// The last number is the wait from the removal to the report. Removal at 500 ms cuts the fade-in
// short, and the full stay of 3000 ms starts then. At 2300 ms the stay has been running since 1300
// ms, so 2000 ms of it are left.
test.each([
  ['on its way in', 500, 3000],
  ['in sight', 2300, 2000],
])('a banner removed while %s still reports once', (_, removedAt, rest) => {
  const finish = jest.fn();
  draw(<FailPopup apearTime={3000} onFailFinish={finish} />);
  pass(removedAt);
  screen.rerender(within(null));
  pass(rest - 100);
  expect(finish).not.toHaveBeenCalled();
  pass(200);
  expect(finish).toHaveBeenCalledTimes(1);
  pass(20_000);
  expect(finish).toHaveBeenCalledTimes(1);
});

test('popup: the error stays for three seconds, then its owner hears of it', () => {
  const told: unknown[] = [];
  draw(
    <PopupContainer
      show
      errorMessage="No weight"
      setErrorMessage={(message) => told.push(message)}
      onFailFinish={() => told.push('finished')}
    />,
  );
  expect(screen.getByText('No weight')).toBeTruthy();
  pass(1300 + 2900);
  expect(told).toEqual([]);
  pass(200);
  // The order counts: the message is cleared with null before the finish handler runs.
  expect(told).toEqual([null, 'finished']);
});

test('the busy overlay turns its picture each time that it shows, wherever the last showing cut it short', () => {
  const random = jest.spyOn(Math, 'random');
  const turnsIn = (time: number) => {
    random.mockClear();
    // Short steps let React apply the updates of one step before the timers of the next one run.
    for (let passed = 0; passed < time; passed += 50) pass(50);
    return random.mock.calls.length;
  };
  draw(<Loading active={false} />);
  for (const shownFor of [900, 1000, 1100, 1200, 1300, 1400, 1500]) {
    screen.rerender(within(<Loading active />));
    expect(turnsIn(shownFor)).toBeGreaterThan(0);
    screen.rerender(within(<Loading active={false} />));
    // Hidden, the picture rests.
    expect(turnsIn(3000)).toBeLessThanOrEqual(1);
  }
  screen.rerender(within(<Loading active />));
  screen.unmount();
  expect(turnsIn(3000)).toBe(0);
});

test('a pulse goes on from where it is', () => {
  const value = new Animated.Value(0);
  // A loop that resets before each round calls `resetAnimation`, which would throw the value back
  // to its initial 0.
  const jumps = jest.spyOn(value, 'resetAnimation');
  fading(value, 1, 0.2, 300);
  pass(2000);
  expect(jumps).not.toHaveBeenCalled();
  value.stopAnimation();
});
