/*
 * Checks the gauges by what they draw and what they tell screen readers, with fake timers instead
 * of real waits. For the ruler, `openRuler` stands in for the native side: it reports the
 * content's size, sends scroll events and leaves the calls of `scrollTo` to be read. Offsets count
 * 8 for each value above the minimum, so 70 on a ruler from 30 lies at 320.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { Path } from 'react-native-svg';
import { direction } from '../../platform/direction';
import { resetStore } from '../../store/testing';
import { generateTheme, ThemeContext, WindowHost } from '../../ui';
import {
  CircularGauge,
  LineGauge,
  type LineGaugeProps,
  ModalWithProgressCircle,
  PercentageLoader,
  ProgressBar,
} from '.';

beforeEach(() => {
  resetStore({ appState: { selectedLanguage: 3 } });
  jest.useFakeTimers();
});
// Takes back the spy on the direction, so that right to left doesn't reach the next test.
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const WIDTH = 400;
const scroller = () => screen.UNSAFE_getByType(ScrollView);
/**
 * `jest.mocked` changes only the type, so the method must already be a mock. It sits on the
 * prototype and collects the calls of each ruler.
 */
const scrollTo = jest.mocked(ScrollView.prototype.scrollTo);

type RulerProps = Omit<LineGaugeProps, 'label' | 'unit'>;

function openRuler(props: RulerProps) {
  const onChange = jest.fn();
  const range = ((props.max ?? 100) - (props.min ?? 1)) * 8;
  const view = render(<LineGauge label="Height" unit="cm" {...props} onChange={onChange} />);
  // Drops the calls made while mounting, so that the tests see what follows once the content has
  // its size.
  scrollTo.mockClear();
  fireEvent(scroller(), 'contentSizeChange', WIDTH + range, 70);
  return {
    onChange,
    scroll: (x: number) =>
      fireEvent.scroll(scroller(), {
        nativeEvent: {
          contentOffset: { x, y: 0 },
          contentSize: { width: WIDTH + range, height: 70 },
          layoutMeasurement: { width: WIDTH, height: 70 },
        },
      }),
    redraw: (next: RulerProps) =>
      view.rerender(<LineGauge label="Height" unit="cm" {...next} onChange={onChange} />),
  };
}

describe('the ruler', () => {
  const weight = { min: 30, max: 300, value: 70 };

  it.each([false, true])('tells each whole value once (right to left: %s)', (isRightToLeft) => {
    jest.spyOn(direction, 'isRightToLeft').mockReturnValue(isRightToLeft);
    // From right to left the offset counts from the other end: 70 lies at 2160 - 320 = 1840.
    const at = (distance: number) => (isRightToLeft ? 270 * 8 - distance : distance);
    const { onChange, scroll } = openRuler(weight);
    expect(scrollTo).toHaveBeenLastCalledWith({ x: at(320), y: 0, animated: false });
    // The middle between 70 and 71 is at 324, so 323 still belongs to 70.
    for (const distance of [320, 323]) scroll(at(distance));
    expect(onChange).not.toHaveBeenCalled();
    // These three offsets all round to 71, which must be told just once.
    for (const distance of [324.1, 326, 328]) scroll(at(distance));
    expect(onChange.mock.calls).toEqual([[71]]);
  });

  it('starts at its minimum without a value, and at the nearest whole one', () => {
    // 72.5 rounds up to 73, at 43 * 8 = 344. 900 is held at the maximum, at 270 * 8 = 2160.
    for (const [value, x] of [
      [0, 0],
      [undefined, 0],
      [72.5, 344],
      [900, 2160],
    ]) {
      const { onChange, scroll } = openRuler({ ...weight, value });
      expect(scrollTo).toHaveBeenLastCalledWith({ x, y: 0, animated: false });
      // The scroll view reports the place it was sent to, and that echo isn't a choice of the
      // user.
      scroll(x as number);
      expect(onChange).not.toHaveBeenCalled();
    }
  });

  it('tells screen readers its value in words: iPhones would make a share of the number, and a wrong one', () => {
    openRuler({ min: 100, max: 220, value: 165 });
    expect(screen.getByLabelText('Height')).toHaveAccessibilityValue({ text: '165 cm' });
  });

  it('moves to a value from outside and reports nothing on the way', () => {
    const { onChange, scroll, redraw } = openRuler(weight);
    redraw({ ...weight, value: 80 });
    expect(scrollTo).toHaveBeenLastCalledWith({ x: 400, y: 0, animated: true });
    // Offsets on the way to 80, which lies at 400. Once it is reached, scrolling counts again: 408
    // is 81 and 416 is 82.
    for (const x of [340, 380, 400]) scroll(x);
    expect(onChange).not.toHaveBeenCalled();
    for (const x of [408, 416]) scroll(x);
    expect(onChange.mock.calls).toEqual([[81], [82]]);
    scrollTo.mockClear();
    // The caller's `value` may come late: the ruler doesn't scroll back to it.
    for (const value of [81, 82]) redraw({ ...weight, value });
    expect(scrollTo).not.toHaveBeenCalled();
    // The caller had already caught up with 82, so 81 is now a new wish from outside and the ruler
    // follows.
    redraw({ ...weight, value: 81 });
    expect(scrollTo).toHaveBeenLastCalledWith({ x: 408, y: 0, animated: true });
  });

  it('counts each step of a screen reader or a key, also while it still moves', () => {
    const { scroll } = openRuler(weight);
    const step = (actionName: string) =>
      fireEvent(screen.getByLabelText('Height'), 'accessibilityAction', { nativeEvent: { actionName } });
    // Three steps from 70 aim at 73, though no scroll was reported yet. The offset 328 is only 71,
    // on the way there, so the fourth step must count from 73 and go to 74, at 352.
    for (const name of ['increment', 'increment', 'increment']) step(name);
    scroll(328);
    step('increment');
    expect(scrollTo).toHaveBeenLastCalledWith({ x: 352, y: 0, animated: true });
    scroll(352);
    // A drag gives up the earlier target. The next step counts from where the ruler is: 400 is 80,
    // and one less lies at 392.
    fireEvent(scroller(), 'scrollBeginDrag');
    scroll(400);
    step('decrement');
    expect(scrollTo).toHaveBeenLastCalledWith({ x: 392, y: 0, animated: true });
  });

  it('waits for its new length before it moves to a value on it', () => {
    const { redraw } = openRuler({ min: 30, max: 100, value: 70 });
    scrollTo.mockClear();
    redraw({ min: 30, max: 300, value: 200 });
    // The content is still 560 longer than the view, as for 30 to 100, and can't be scrolled to
    // 1360 yet.
    expect(scrollTo).not.toHaveBeenCalled();
    fireEvent(scroller(), 'contentSizeChange', WIDTH + 2160, 70);
    expect(scrollTo).toHaveBeenCalledWith({ x: 1360, y: 0, animated: true });
  });

  it.each([
    ['as long', { min: 40, max: 110, value: 70 }, 240],
    ['longer', { min: 20, max: 110, value: 70 }, 400],
  ])('keeps its value under the line when its numbers become others, %s', (_, next, x) => {
    const { onChange, scroll, redraw } = openRuler({ min: 30, max: 100, value: 70 });
    scrollTo.mockClear();
    redraw(next);
    fireEvent(scroller(), 'contentSizeChange', WIDTH + (next.max - next.min) * 8, 70);
    // The value stays 70 and only its place moves, so a single jump without animation is expected:
    // to 240 when counted from 40, to 400 from 20.
    expect(scrollTo.mock.calls).toEqual([[{ x, y: 0, animated: false }]]);
    scroll(x + 8);
    expect(onChange.mock.calls).toEqual([[71]]);
  });

  it('numbers its large ticks, near the line at first and the others on the way to them', () => {
    const { scroll } = openRuler({ ...weight, largeInterval: 5 });
    expect(screen.getByText('35')).toBeTruthy();
    expect(screen.queryByText('36')).toBeNull();
    expect(screen.queryByText('250')).toBeNull();
    // The value stays 70 here, as the mock hands nothing back. The number 250 appears only because
    // its sheet passes under the line.
    scroll(220 * 8);
    expect(screen.getByText('250')).toBeTruthy();
  });
});

test.each([
  [5400, 5400, 5401],
  [17_000, 5400, 16_000],
])('for work of %i ms the loader shows 90 %% after %i ms and 100 %% after %i ms', (time, first, last) => {
  render(<PercentageLoader time={time} />);
  // Advances in slices, each in its own `act`, because the next timeout is set only after the last
  // percentage was drawn.
  const pass = (total: number) => {
    for (let now = 0; now < total; now += 50) act(() => jest.advanceTimersByTime(50));
  };
  pass(first);
  // Work of 5400 ms leaves nothing for the steps after 90, so their waits are 0 and some may have
  // passed already.
  expect(screen.getByText(time === first ? /^(9\d|100)%$/ : '90%')).toBeTruthy();
  // The extra time makes up for waits that are stretched to the next slice of 50.
  pass(last - first + 250);
  expect(screen.getByText('100%')).toBeTruthy();
});

test.each([
  [{ goal: 8, value: 2 }, 25],
  [{ goal: 8, value: 0 }, 0],
  [{ goal: 8, value: 0, percentage: 40 }, 40],
  [{ percentage: 180 }, 100],
  [{}, 0],
])('a bar with %j is filled to %i %%', (props, now) => {
  render(<ProgressBar {...props} />);
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now });
});

test.each([
  [50, 0.5],
  [150, 1],
  [Number.NaN, 0],
])('a gauge of %d fills this share of its arc: %d', (progress, share) => {
  render(
    <ThemeContext value={generateTheme()}>
      <CircularGauge progress={progress} width={108} />
    </ThemeContext>,
  );
  // Longer than `FILL_MS`, so the fill has come to rest.
  act(() => jest.advanceTimersByTime(600));
  // The first path is the track. At a share of 0 there is no second one.
  const [, filled] = screen.UNSAFE_getAllByType(Path);
  if (share === 0) return expect(filled).toBeUndefined();
  // A width of 108 less the stroke of 8 gives a radius of 50, and the arc covers 1.4 π.
  const length = 1.4 * Math.PI * 50;
  return expect(Number(filled.props.strokeDashoffset)).toBeCloseTo(length * (1 - share));
});

test('the greeting closes itself, and tells so also after its cross was pressed', () => {
  const onClose = jest.fn();
  render(
    <WindowHost>
      <ModalWithProgressCircle mainTitle="Hello" onClose={onClose} />
    </WindowHost>,
  );
  // Still before the default end at 4500 ms, which the later 1000 ms pass.
  act(() => jest.advanceTimersByTime(4000));
  expect(screen.getByText('Hello')).toBeTruthy();
  fireEvent.press(screen.getByRole('button'));
  expect(onClose).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(1000));
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Hello')).toBeNull();
});
