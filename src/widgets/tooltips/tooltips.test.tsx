/*
 * Renders the tooltips and checks what they show, which touches they answer and how bubbles take
 * turns; then checks the geometry on plain numbers. Time stands still unless a test moves it, so a
 * test calls `settle` where timers have to run before the next step. Bubbles are drawn inside a
 * `WindowHost`, mostly through `show` and `tour`.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { BackHandler, Text, type View } from 'react-native';
import { Window, WindowHost } from '../../ui';
import { InfoTooltip, OnBoardingTooltip, type OnBoardingTooltipProps, WalkThroughToolTip } from '.';
import { around, placeBubble } from './placeBubble';
import { useAfterTouch as useAfterTouchInBrowsers } from './useAfterTouch.web';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * `act` lets React finish the resulting updates before the next check. One second is ten rounds of
 * an interval like the one in `useAnchor`.
 */
const settle = () => act(() => jest.advanceTimersByTime(1000));
/**
 * The mock of `BackHandler` has a method that its types don't know, hence the cast.
 */
const pressBackKey = () => act(() => (BackHandler as never as { mockPressBack(): void }).mockPressBack());

const show = (children: ReactNode) => render(<WindowHost>{children}</WindowHost>);
const Target = ({ onMount }: { onMount: () => void }) => {
  // React runs a state initializer at mounting, not at later renders, so this counts mounts.
  useState(onMount);
  return <Text>target</Text>;
};
/**
 * `props` are spread last, so a test can replace the text or hide the bubble. The text also names
 * the target: 'one' gives "target of one".
 */
const tour = (props: OnBoardingTooltipProps) => (
  <OnBoardingTooltip isVisible text="hint" {...props}>
    <Text>{`target of ${props.text ?? 'hint'}`}</Text>
  </OnBoardingTooltip>
);

test('the tour bubble shows only what it has an answer for', () => {
  const act1 = jest.fn();
  // A button text without a handler gives no button, but the steps are shown on their own.
  show(tour({ buttonText: 'Go on', stepsText: '2/5' }));
  expect(screen.queryAllByRole('button')).toHaveLength(0);
  expect(screen.getByText('2/5')).toBeTruthy();
  screen.unmount();

  // `withCloseBtn` overrules the close handler, and an action handler without a text gives no
  // button either.
  show(tour({ onActionBtnPress: act1, onCloseBtnPress: act1, withCloseBtn: false }));
  expect(screen.queryAllByRole('button')).toHaveLength(0);
  screen.unmount();

  show(tour({ buttonText: 'Go on', onActionBtnPress: act1, onCloseBtnPress: act1 }));
  for (const button of screen.getAllByRole('button')) fireEvent.press(button);
  // One call from the action button and one from the close button.
  expect(act1).toHaveBeenCalledTimes(2);
});

test('while it is away its target stands there alone, and it stays the same element when the bubble comes', () => {
  const mounted = jest.fn();
  const draw = (isVisible?: boolean) => (
    <WindowHost>
      <OnBoardingTooltip isVisible={isVisible} text="hint">
        <Target onMount={mounted} />
      </OnBoardingTooltip>
    </WindowHost>
  );
  render(draw());
  expect(screen.queryByText('hint')).toBeNull();
  screen.rerender(draw(true));
  expect(screen.getByText('hint')).toBeTruthy();
  screen.rerender(draw(false));
  settle();
  expect(screen.queryByText('hint')).toBeNull();
  // A second mount would mean that the child was rebuilt when the bubble came or went, and lost
  // its state.
  expect(mounted).toHaveBeenCalledTimes(1);
});

test('touches close the tour bubble only where it says so; the back key always asks', () => {
  const onClose = jest.fn();
  // Returns the total of calls so far, not just those of this round, so the mock is cleared before
  // the second round.
  const touchAll = () => {
    settle();
    fireEvent.press(screen.getByText('hint'));
    fireEvent.press(screen.getByTestId('around the bubble'));
    return onClose.mock.calls.length;
  };
  show(tour({ onClose }));
  expect(touchAll()).toBe(0);
  pressBackKey();
  expect(onClose).toHaveBeenCalledTimes(1);
  screen.unmount();
  onClose.mockClear();
  show(tour({ onClose, closeOnContentInteraction: true, closeOnBackgroundInteraction: true }));
  expect(touchAll()).toBe(2);
  // The empty argument list matters: the press event must not reach the caller.
  expect(onClose).toHaveBeenCalledWith();
});

test('an open target stays in use, and a touch on it or the back key asks to close', () => {
  const onClose = jest.fn();
  show(tour({ onClose, allowChildInteraction: true }));
  // Screen readers find the target, too: here the bubble doesn't cover the page.
  const target = screen.getByText('target of hint');
  // The text has no handler for this event, so it goes up to the view around it.
  fireEvent(target, 'touchEnd');
  pressBackKey();
  expect(onClose).toHaveBeenCalledTimes(2);
  screen.unmount();
  show(tour({ onClose }));
  expect(screen.queryByText('target of hint')).toBeNull();
});

test('in a browser, too, a click asks to close, even if it has already led to another page', () => {
  // The hook only adds and removes a listener, so a bare `EventTarget` can stand for the element.
  const element = new EventTarget();
  const view = { current: element as unknown as View };
  const onClose = jest.fn();
  const listen = ({ listener }: { listener?: () => void }) => useAfterTouchInBrowsers(view, listener);
  const hook = renderHook(listen, { initialProps: { listener: onClose } });
  element.dispatchEvent(new Event('click'));
  // The click has picked its listener but calls it from a timer. Taking the listener away in
  // between must not lose that call, though later clicks no longer count.
  hook.rerender({ listener: undefined });
  settle();
  expect(onClose).toHaveBeenCalledTimes(1);
  element.dispatchEvent(new Event('click'));
  settle();
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('bubbles come one at a time and never over a popup', () => {
  const draw = (first: boolean, popup: boolean) => (
    <WindowHost>
      {tour({ text: 'one', isVisible: first })}
      {tour({ text: 'two' })}
      {popup && (
        <Window>
          <Text>popup</Text>
        </Window>
      )}
    </WindowHost>
  );
  // Keeps the order of this list, not the order on the screen.
  const inSight = () => ['one', 'two', 'popup'].filter((text) => screen.queryByText(text));
  render(draw(true, false));
  expect(inSight()).toEqual(['one']);
  screen.rerender(draw(false, false));
  settle();
  expect(inSight()).toEqual(['two']);
  // The popup displaces a bubble that is already shown. The bubble comes back afterwards although
  // its own props never changed.
  screen.rerender(draw(false, true));
  settle();
  expect(inSight()).toEqual(['popup']);
  screen.rerender(draw(false, false));
  settle();
  expect(inSight()).toEqual(['two']);
});

test('each way out of a walkthrough names the bubble', () => {
  const onClose = jest.fn();
  const bubble = (close?: typeof onClose) => (
    <WalkThroughToolTip isVisible type="meal" title="Meals" actionText="Next" onClose={close}>
      <Text>meals</Text>
    </WalkThroughToolTip>
  );
  show(bubble(onClose));
  settle();
  fireEvent.press(screen.getByText('Next'));
  fireEvent.press(screen.getByTestId('around the bubble'));
  pressBackKey();
  expect(onClose.mock.calls).toEqual([['meal'], ['meal'], ['meal']]);
  screen.unmount();
  // Without `onClose` the press must simply not throw.
  show(bubble());
  fireEvent.press(screen.getByText('Next'));
});

test('the notice tells when it is dismissed', () => {
  const onDismiss = jest.fn();
  render(<InfoTooltip text="New" onDismiss={onDismiss} />);
  // `getByRole` fails on more than one match, so the notice has to have exactly one button.
  fireEvent.press(screen.getByRole('button'));
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

const room = { width: 400, height: 800 };
/**
 * These leave the bubble's left edge 16 to 400 - 16 - 200 = 184, and its top edge 20 to 800 - 30 -
 * 100 = 670.
 */
const insets = { top: 20, bottom: 30, left: 16, right: 16 };
const bubble = { width: 200, height: 100 };

// The arrow takes 6 between bubble and target. In the first case y is 400 - 6 - 100 = 294, and x
// is the centre 200 less half the width, 100. In the fourth, x would be 280 and is held at 184. In
// the last, neither side fits, so the wished side stays and y is held at 20.
test.each([
  ['on the wished side', 'top', { x: 150, y: 400, width: 100, height: 40 }, ['top', 100, 294]],
  [
    'below when there is no room above',
    'top',
    { x: 150, y: 100, width: 100, height: 40 },
    ['bottom', 100, 146],
  ],
  [
    'above when there is no room below',
    'bottom',
    { x: 150, y: 700, width: 100, height: 40 },
    ['top', 100, 594],
  ],
  ['in sight at the edge', 'bottom', { x: 360, y: 100, width: 40, height: 40 }, ['bottom', 184, 146]],
  [
    'in sight over a target that fills the room',
    'top',
    { x: 0, y: 0, width: 400, height: 800 },
    ['top', 100, 20],
  ],
] as const)('a bubble stands %s', (_, placement, target, [side, x, y]) => {
  const place = placeBubble({ target, room, bubble, insets, placement });
  expect(place).toMatchObject({ side, x, y });
  expect(place.arrow.x).toBeGreaterThanOrEqual(place.x);
  expect(place.arrow.x).toBeLessThan(place.x + bubble.width);
});

test('what catches touches leaves just the target free', () => {
  const target = { x: 150, y: 400, width: 100, height: 40 };
  const area = around(target, room).reduce((sum, { width, height }) => sum + width * height, 0);
  // The four parts add up to 160000 + 6000 + 6000 + 144000 = 316000, the room less the target.
  expect(area).toBe(400 * 800 - 100 * 40);
  // A target as large as the room leaves parts without width or height, which are dropped.
  expect(around({ x: 0, y: 0, ...room }, room)).toEqual([]);
});
