/*
 * Tests two guards around other content: a lock that passes a press on or shows a reason, and a
 * wrapper that moves a form out from under the keyboard. Timers are fake, and the keyboard events
 * and the focused field's place are mocked, so the second test sets how deep the field lies and
 * reads the movement from the calls of `Animated.timing`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Animated, Keyboard, type KeyboardEvent, Text, TextInput } from 'react-native';
import { windowSize } from '../platform/window';
import { GuardedView } from './GuardedView';
import { KeyboardShift } from './KeyboardShift';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

it('a lock opens, or says for a while why it does not', () => {
  const onUnlock = jest.fn();
  const lock = (canUnlock: boolean) => (
    <GuardedView guard unlockText="open" reason="why" canUnlock={canUnlock} onUnlock={onUnlock}>
      <Text>locked</Text>
    </GuardedView>
  );
  const press = () => fireEvent.press(screen.getByText('open'));
  const isExplaining = () => screen.queryByText('why') !== null;

  render(lock(true));
  // The locked content is hidden from screen readers, too.
  expect(screen.queryByText('locked')).toBeNull();
  press();
  expect([onUnlock.mock.calls.length, isExplaining()]).toEqual([1, false]);

  screen.rerender(lock(false));
  press();
  expect(isExplaining()).toBe(true);
  wait(3000);
  expect(isExplaining()).toBe(false);
  // Each press shows or hides the reason at once, and does the opposite after three seconds.
  press();
  wait(1000);
  press();
  expect(isExplaining()).toBe(false);
  // The first of these two presses was 1000 + 2000 ms ago, so its own timer is due now and brings
  // the reason back.
  wait(2000);
  expect(isExplaining()).toBe(true);
  expect(onUnlock).toHaveBeenCalledTimes(1);
});

it.each([
  ['40 under the keyboard', [40], [-40]],
  ['30 above it', [-30], []],
  ['40 under it, then another 10 deeper', [40, 10], [-40, -50]],
])('a field that ends %s moves by as much as it has to', (_, covered, shifts) => {
  // The listeners by event name. Removing one deletes its entry, so an empty object after the
  // unmount proves that none is left.
  const notices: Record<string, (event: KeyboardEvent) => void> = {};
  jest.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    notices[name] = listener;
    return { remove: () => delete notices[name] } as never;
  });
  // The field is 50 high, so its bottom edge lies `under.shift()` below the top edge of a keyboard
  // of 300: 40 means 40 covered, -30 means 30 to spare.
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue({
    measureInWindow: (tell: (...place: number[]) => void) =>
      tell(0, windowSize().height - 300 - 50 + (under.shift() ?? 0), 200, 50),
  } as never);
  const moves = jest.spyOn(Animated, 'timing');
  // A copy, because each measurement takes an entry away while the loop runs over `covered`. With
  // one shared array, [40, 10] would end after the first round.
  const under = [...covered];

  render(<KeyboardShift>{() => <Text>form</Text>}</KeyboardShift>);
  for (const _field of covered)
    act(() => notices.keyboardWillShow({ endCoordinates: { height: 300 } } as KeyboardEvent));
  expect(moves.mock.calls.map(([, { toValue }]) => toValue)).toEqual(shifts);
  act(() => notices.keyboardWillHide({} as KeyboardEvent));
  expect(moves.mock.lastCall?.[1].toValue).toBe(0);
  screen.unmount();
  expect(notices).toEqual({});
  moves.mockRestore();
});
