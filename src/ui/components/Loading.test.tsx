/*
 * Checks the loading overlay and the two progress circles with fake timers, so that time passes
 * only through `wait`. Where a result depends on chance, `Math.random` is given a fixed value.
 * `overlay` puts `Loading` into a `WindowHost` next to an ordinary text, and the mocked back key
 * keeps the listener so that a test can press it.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Profiler } from 'react';
import { StyleSheet, Text } from 'react-native';
import { percent } from '../../i18n';
import '../../store';
import { WindowHost } from '../windows/WindowHost';
import { TrivonaImage } from '../wrappers/TrivonaImage';
import { Loading } from './Loading';
import { RealProgressCircle } from './RealProgressCircle';
import { VirtualProgressCircle } from './VirtualProgressCircle';

/** The listener of the `WindowHost`. Returns whether it has handled the press. */
const mockBackKey = { press: () => false };
// The initial `press` returns false, so a result of true shows that a listener was registered and
// has handled the key.
jest.mock('../../platform/backKey', () => ({
  onBackKey: (press: () => boolean) => {
    mockBackKey.press = press;
    return () => undefined;
  },
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});
/**
 * `act` also applies the state changes that the timers cause, before the next expectation runs.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

const overlay = (active: boolean, trans?: number | string) => (
  <WindowHost>
    <Text>screen</Text>
    <Loading active={active} trans={trans} textUnderLoader="One moment" />
  </WindowHost>
);

/** The index of the picture that isn't hidden. */
const pictureInSight = () =>
  screen
    .UNSAFE_getAllByType(TrivonaImage)
    .findIndex(({ props }) => StyleSheet.flatten(props.style).opacity !== 0);

test('the overlay leaves only when its owner says so, and its picture goes on changing meanwhile', () => {
  const random = jest.spyOn(Math, 'random').mockReturnValue(0.5);
  render(overlay(true));
  wait(200);
  expect(pictureInSight()).toBe(0);
  wait(800);
  expect(pictureInSight()).toBe(3);
  random.mockReturnValue(0.99);
  wait(800);
  expect(pictureInSight()).toBe(5);

  // The press counts as handled, yet the text is still there afterwards: the back key can't close
  // the overlay.
  expect(mockBackKey.press()).toBe(true);
  expect(screen.getByText('One moment')).toBeTruthy();

  screen.rerender(overlay(false));
  wait(1000);
  expect(screen.queryByText('One moment')).toBeNull();
  random.mockReturnValue(0);
  wait(1000);
  // Picture 5 was in sight before the overlay closed; when it opens again, it is at picture 0.
  screen.rerender(overlay(true));
  wait(0);
  expect(pictureInSight()).toBe(0);
});

test('out of sight the overlay rests, since every open page has one', () => {
  const onRender = jest.fn();
  render(
    <Profiler id="overlay" onRender={onRender}>
      <Loading active={false} />
    </Profiler>,
  );
  wait(5000);
  // A timer that changed state while `active` is false would add a second render within these five
  // seconds.
  expect(onRender).toHaveBeenCalledTimes(1);
});

// `Loading` picks its default with `||`, so 0 counts as not given, like undefined. A string goes
// into the colour as it is.
test.each([
  [undefined, '.7'],
  [0, '.7'],
  ['0.1', '0.1'],
])('the darkness %s gives a veil of %s', (trans, alpha) => {
  render(overlay(true, trans));
  // Longer than the 200 ms that `Loading` gives its window as `duration`.
  wait(300);
  expect(JSON.stringify(screen.toJSON())).toContain(`rgba(0, 0, 0, ${alpha})`);
});

test.each([100, 37.5])('a circle counts up to exactly %d and rests', (percentage) => {
  const jumps = jest.spyOn(Math, 'random').mockReturnValue(0);
  render(<VirtualProgressCircle percentage={percentage} time={3000} />);
  // One step lasts 30 ms for a target of 100 and 80 ms for 37.5. With chance at 0 the first step
  // leads to 1; with 0.99 the next adds 5, which gives 6.
  const step = Math.ceil(3000 / percentage);
  wait(step);
  expect(screen.getByText(percent(1))).toBeTruthy();
  jumps.mockReturnValue(0.99);
  wait(step);
  expect(screen.getByText(percent(6))).toBeTruthy();
  wait(3000);
  expect(screen.getByText(percent(percentage))).toBeTruthy();
  // Forgets the calls so far but keeps the fixed value. A circle that was still counting would ask
  // for a random number again.
  jumps.mockClear();
  wait(3000);
  expect(jumps).not.toHaveBeenCalled();
});

test('a circle without a target stays at 0; the other kind shows what it is given, if asked to', () => {
  render(<VirtualProgressCircle percentage={80} time={3000} placeHolder />);
  wait(3000);
  expect(screen.getByText(percent(0))).toBeTruthy();
  render(<RealProgressCircle percentage={37.5} showsText />);
  expect(screen.getByText(percent(37.5))).toBeTruthy();
  // `formatText` alone shows nothing, since the text also needs `showsText`.
  render(<RealProgressCircle percentage={37.5} formatText={() => 'text'} />);
  expect(screen.queryByText('text')).toBeNull();
});
