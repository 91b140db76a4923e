/*
 * Renders both popups inside the theme and a window host and plays the caller's part through their
 * props. The callbacks are mocks that change no props, so what a popup does by itself can be told
 * from what its caller has to do. For the goal popup, the presses run through the real stepper,
 * and the store decides about the challenge hint.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { date } from '../../../platform/dates';
import { resetStore } from '../../../store/testing';
import { ThemeProvider, WindowHost } from '../../../ui';
import { SVG } from '../../../ui/assets';
import { GoalChangePopup, type GoalChangePopupProps } from './GoalChangePopup';
import { TimeSpanPopup } from './TimeSpanPopup';

/**
 * Used for the first render and for rerenders alike, so React keeps the tree and a test changes
 * just the popup's props.
 */
const page = (element: ReactElement) => (
  <ThemeProvider>
    <WindowHost>{element}</WindowHost>
  </ThemeProvider>
);

// The store is emptied too, so that a challenge from one case doesn't reach the next.
beforeEach(() => {
  jest.useFakeTimers();
  resetStore();
});
afterEach(() => jest.useRealTimers());

test('the period: every row reports itself, the chosen one too, and closes nothing', () => {
  const [onSelect, toggle] = [jest.fn(), jest.fn()];
  const choices = { periods: ['daily', 'weekly', 'monthly3'] as const, onSelect, toggleTimeSpan: toggle };
  const view = render(page(<TimeSpanPopup {...choices} timeSpanVisible selected="weekly" />));
  const rows = screen.getAllByRole('radio');
  // The state may be found under either prop, depending on which element the query returns.
  expect(rows.map(({ props }) => props['aria-checked'] ?? props.accessibilityState?.checked)).toEqual([
    false,
    true,
    false,
  ]);
  // `selected` stays "weekly" throughout, so the second press hits the row that is already chosen.
  for (const row of rows) fireEvent.press(row);
  expect(onSelect.mock.calls).toEqual([['daily'], ['weekly'], ['monthly3']]);
  expect(toggle).not.toHaveBeenCalled();
  // This period isn't among the three rows, so none may be marked.
  view.rerender(page(<TimeSpanPopup {...choices} timeSpanVisible selected="monthly6" />));
  expect(screen.queryAllByRole('radio', { checked: true })).toEqual([]);
});

describe('a new value', () => {
  const onSelect = jest.fn();
  beforeEach(() => onSelect.mockReset());

  // The given props come last and replace the defaults, also the visibility.
  const popup = (props: Partial<GoalChangePopupProps> = {}) =>
    page(
      <GoalChangePopup
        goalChangeVisible
        toggleGoalChange={() => undefined}
        SVGIcon={SVG.PerformaceWeightSVG}
        themeColor="#a938f4"
        metricTargetText="Your weight"
        buttonText="Save"
        userValue={70.5}
        onSelect={onSelect}
        {...props}
      />,
    );
  // The step is taken on `pressIn`. Without `pressOut` the hold's timer would stay set and could
  // step again.
  const more = () => {
    fireEvent(screen.getByLabelText('أكتر'), 'pressIn');
    fireEvent(screen.getByLabelText('أكتر'), 'pressOut');
  };
  const save = () => fireEvent.press(screen.getByText('Save'));

  test('goes out as the stepper left it, and each opening begins anew', () => {
    const view = render(popup());
    save();
    more();
    save();
    // The whole part is selected at first and its step is 1, so 70.5 becomes 71.5.
    expect(onSelect.mock.calls).toEqual([[70.5], [71.5]]);
    view.rerender(popup({ goalChangeVisible: false }));
    expect(screen.queryByText('Save')).toBeNull();
    // The stepper's number is state that `userValue` only initialises. It has to be 60 here and
    // not 71.5, which requires that closing unmounted the content.
    view.rerender(popup({ userValue: 60 }));
    save();
    expect(onSelect).toHaveBeenLastCalledWith(60);
  });

  test('is held back with a message as long as it fails its test', () => {
    // 70.5 fails this test, and one step to 71.5 passes it.
    render(popup({ checkValue_Fn: (value) => value > 71, errorMessage: 'Too far away' }));
    expect(screen.getByText('Too far away')).toBeOnTheScreen();
    save();
    expect(onSelect).not.toHaveBeenCalled();
    more();
    expect(screen.queryByText('Too far away')).toBeNull();
    save();
    expect(onSelect).toHaveBeenCalledWith(71.5);
  });

  // The number is the challenge's start in days from now, and undefined stands for no challenge at
  // all.
  test.each([
    ['no challenge', undefined, false],
    ['a running one', -1, true],
    ['one to come', 1, false],
  ])('with %s', (_name, start, isHinted) => {
    // The end is nine days ahead in each case, so the start alone decides whether the challenge is
    // running.
    const period = { from: date().add(start ?? 0, 'day'), to: date().add(9, 'day') };
    const details = { period: { from: period.from.toISOString(), to: period.to.toISOString() } };
    const subscriptionsChallenges = start === undefined ? [] : [{ id: 1, info: { details } }];
    resetStore({ challengesState: { subscriptionsChallenges } as never });
    render(popup({ updateWeightHintText: 'Once a week' }));
    expect(screen.queryByText('Once a week') !== null).toBe(isHinted);
  });
});
