/*
 * Drives the stepper through touch events and fake time and compares the numbers it sends. `told`
 * collects them for all tests and is cleared before each. Most tests render `Owner`, which returns
 * each number as the new `value`; others render the stepper bare, to see it without that answer.
 * `stepFrom` is also tested directly, because rounding shows best over many steps.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { translate } from '../../../i18n';
import { resetStore } from '../../../store/testing';
import { NumericStepper, type NumericStepperProps } from './NumericStepper';
import { stepFrom } from './steps';

const told = jest.fn();

/**
 * Stands in for a caller that keeps the number, which the stepper needs for its buttons and digits
 * to follow.
 */
function Owner({ value: start, ...others }: NumericStepperProps) {
  const [value, setValue] = useState(start);
  const change = (next: number) => {
    told(next);
    setValue(next);
  };
  return <NumericStepper {...others} value={value} onChange={change} />;
}

const button = (name: 'more' | 'less') =>
  screen.getByRole('button', { name: translate(name === 'more' ? 'text.more' : 'less.text') });
/**
 * The position matters for `pressMove` alone: 200 has to lie beyond the button's width, so that
 * the move counts as leaving it.
 */
const touch = (name: 'more' | 'less', ...events: string[]) => {
  for (const event of events)
    fireEvent(button(name), event, { nativeEvent: { locationX: 200, locationY: 5 } });
};
/**
 * Inside `act`, so that state set by the timers is rendered before the next check.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const sent = () => told.mock.calls.flat();

beforeAll(() => void resetStore({ appState: { selectedLanguage: 3 } }));
beforeEach(() => {
  jest.useFakeTimers();
  told.mockClear();
});

test('a held button steps at once and later ten times a second, from the number that it sent last', async () => {
  // The caller never passes the new number back as `value`.
  render(<NumericStepper value={5} onChange={told} />);
  touch('more', 'pressIn');
  expect(sent()).toEqual([6]);
  wait(390);
  expect(sent()).toEqual([6]);
  // This reaches 610 ms. Repetitions are due at 400, 500 and 600 ms, which makes 7, 8 and 9.
  // Counting from `value`, which is still 5, would send 6 each time.
  wait(220);
  expect(sent()).toEqual([6, 7, 8, 9]);
  // The click follows the release at once, within the 300 ms in which it isn't another step.
  touch('more', 'pressOut', 'press');
  wait(500);
  expect(sent()).toHaveLength(4);
});

test('it ends with the finger beside it, at the bound and when the stepper goes', () => {
  const { unmount } = render(<Owner value={5} />);
  touch('less', 'pressIn', 'pressMove');
  wait(500);
  expect(sent()).toEqual([4]);
  // The new press sends 3 at once, and repetitions send 2, 1 and 0. The next one would pass the
  // lower bound, so it sends nothing and ends the hold.
  touch('less', 'pressOut', 'pressIn');
  wait(2000);
  expect(sent()).toEqual([4, 3, 2, 1, 0]);
  expect(button('less')).toBeDisabled();
  // This press sends the sixth number. The unmount then has to clear the timer, or more would
  // follow.
  touch('more', 'pressIn');
  unmount();
  wait(500);
  expect(sent()).toHaveLength(6);
});

test('a screen reader steps without a finger', () => {
  render(<Owner value={9} max={10} />);
  // No `pressIn` came before, so the click itself takes the step.
  touch('more', 'press');
  expect(sent()).toEqual([10]);
  expect(button('more')).toBeDisabled();
});

test('the side of the point that was touched is what steps', () => {
  render(<Owner value={70.5} isFractional gran="kg" />);
  // The caption is the unit, a space and the empty period. The default normalizer would trim that
  // space.
  expect(screen.getByText('kg ', { normalizer: (text) => text })).toBeOnTheScreen();
  touch('more', 'pressIn', 'pressOut');
  // 71.5 is shown with two decimals, so its fraction reads "50". Pressing it makes the next step
  // 0.1 instead of 1.
  fireEvent.press(screen.getByText('50'));
  touch('more', 'pressIn', 'pressOut');
  expect(sent()).toEqual([71.5, 71.6]);
  expect(screen.getByText('60')).toBeOnTheScreen();
});

// Without `isFractional`, 7.5 loses its decimals and its point. In the last row the format returns
// no point, so the fraction falls back to "0".
test.each([
  [{ value: 7.5 }, ['7']],
  [{}, ['0']],
  [{ value: 7, isFractional: true, format: (value?: number) => `${value}` }, ['7', '.', '0']],
])('%j reads %j', (props, texts) => {
  render(<NumericStepper {...props} />);
  for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.queryAllByText('.')).toHaveLength(texts.length > 1 ? 1 : 0);
});

test('tenths reach the bounds, whatever their sums leave over', () => {
  // Steps until `stepFrom` returns undefined and gives the last number it reached.
  const walk = (value: number, size: number): number => {
    const next = stepFrom(value, size, { min: 30, max: 45 });
    return next === undefined ? value : walk(next, size);
  };
  // A sum that lands a hair past a bound still counts and is cut to it, hence the exact 45 and 30.
  expect([walk(44, 0.1), walk(31, -0.1)]).toEqual([45, 30]);
});

test('a value from beyond the bounds can be brought back', () => {
  // The default maximum is 10,000. A step up is refused, while a step down is checked against the
  // minimum alone.
  render(<Owner value={12_000} step={500} />);
  expect(button('more')).toBeDisabled();
  touch('less', 'pressIn', 'pressOut');
  expect(sent()).toEqual([11_500]);
});

test('a minus lies left and a plus right of a figure written as everywhere', () => {
  const { toJSON } = render(<NumericStepper value={9500} />);
  expect(screen.getByText('9,500')).toBeOnTheScreen();
  const drawn = JSON.stringify(toJSON());
  const places = [translate('less.text'), '9,500', translate('text.more')].map((text) =>
    drawn.indexOf(`"${text}"`),
  );
  // The copy is needed because `sort` changes its array, which would then be compared with itself.
  expect(places).toEqual([...places].sort((one, other) => one - other));
  // A text that isn't found gives -1, which could pass the order check if it came first.
  expect(places).not.toContain(-1);
});
