/*
 * Checks the widgets from the calculations up to what is drawn. `changeOf` and `nearnessOf` are
 * called directly with tables of numbers, and the cards, the comparison and the water bar are
 * rendered and read by their texts, colours or number of renders. The store is reset to language 3
 * before each test, because expected texts and digits depend on it; the test of two languages sets
 * its own.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { StyleSheet, Text, type ViewProps } from 'react-native';
import { translate } from '../../i18n';
import { resetStore } from '../../store/testing';
import { ThemeProvider } from '../../ui';
import {
  MetricTargetCard,
  MetricWidget,
  MetricWidgetContainer,
  PeriodicComparison,
  type SharedInputs,
  WaterProgressBar,
  Widget,
} from '.';
import { ChangeChip } from './comparison/ChangeChip';
import { changeOf, nearnessOf } from './comparison/changeOf';

beforeEach(() => void resetStore({ appState: { selectedLanguage: 3 } }));

const show = (widget: ReactNode) => render(<ThemeProvider>{widget}</ThemeProvider>);
/**
 * Null unless the card says that it has no data.
 */
const missing = () => screen.queryByText(translate('GoalTracking.common.noInfo'));

describe('the change since the period before', () => {
  // `isRise` follows the numbers alone, while `isGood` turns round when less is better. The
  // percentage is rounded: 52,100 more than 52,200 is 99.8%, given as 100. Equal numbers give
  // undefined instead of a change of 0%.
  test.each([
    [120, 100, false, { isRise: true, isGood: true, percent: 20 }],
    [120, 100, true, { isRise: true, isGood: false, percent: 20 }],
    [104_300, 52_200, false, { isRise: true, isGood: true, percent: 100 }],
    [80, 100, true, { isRise: false, isGood: true, percent: 20 }],
    [0, 50, false, { isRise: false, isGood: false, percent: 100 }],
    [50, 50, false, undefined],
    [50, 50, true, undefined],
  ])('%d after %d (less is better: %s) is %j', (value, before, isDropPositive, change) => {
    expect(changeOf(value, before, isDropPositive)).toEqual(change);
  });

  // Where less is better, both sides of the goal lose: 60 of 70 is 85.7%, and 80, which is 10 too
  // many, agrees with 80 / 90, or 88.9%. A goal of 0 then still gives a finite 50%. Otherwise it
  // is the plain share, so a goal of 0 gives infinity and a missing one NaN, which callers have to
  // expect.
  test.each([
    [80, 70, true, 88.9],
    [70, 70, true, 100],
    [60, 70, true, 85.7],
    [80, 0, true, 50],
    [2, 8, false, 25],
    [80, 0, false, Number.POSITIVE_INFINITY],
    [80, undefined, false, Number.NaN],
  ])('%d of a goal of %s (less is better: %s) fills %d%%', (value, goal, isDropPositive, filled) => {
    // Rounds to one decimal. Infinity and NaN pass through unchanged, and `toBe` treats NaN as
    // equal to itself.
    expect(Math.round(nearnessOf(value, goal, isDropPositive) * 10) / 10).toBe(filled);
  });
});

/**
 * Prints the colour it receives, so a test can read which one reached it.
 */
const Content = ({ themeColor }: SharedInputs) => <Text>{themeColor}</Text>;

describe("a metric's card", () => {
  // The child is written with another colour than the card. Finding "#28cbff" proves that the
  // card's inputs replace the child's own.
  const card = (inputs: object) => (
    <MetricWidgetContainer widgetId="waterWidget" title="Water" themeColor="#28cbff" {...inputs}>
      <Content themeColor="#111111" />
    </MetricWidgetContainer>
  );

  test.each([
    [{}, true, false],
    [{ ProgressStarted: true }, false, false],
    [{ isDataNotAvailable: true }, false, true],
  ])('with %j it asks to start: %s, has no data: %s', (inputs, asks, lacksData) => {
    // The text is passed in each case, so its absence comes from the other inputs. The content
    // stays in all three.
    show(card({ activateWidgetText: 'Start', ...inputs }));
    expect([screen.queryByText('Start') !== null, missing() !== null]).toEqual([asks, lacksData]);
    expect(screen.getByText('#28cbff')).toBeOnTheScreen();
  });

  test('keeps its header when it is minimised', () => {
    const onPress = jest.fn();
    show(card({ isMinimized: true, onPress }));
    expect(screen.queryByText('#28cbff')).toBeNull();
    fireEvent.press(screen.getByText('Water'));
    expect(onPress).toHaveBeenCalledTimes(1);
  });

  // A reading may be a string, and "123.0" loses its empty decimal. A missing reading or goal is
  // shown as 0 with its unit.
  test.each([
    ['123.0', 100, '123 kg', '100 kg'],
    [12.25, undefined, '12.25 kg', '0 kg'],
    [undefined, 8, '0 kg', '8 kg'],
  ])('shows %s of %s', (value, goal, reading, target) => {
    const onPress = jest.fn();
    show(<MetricWidget widgetId="stepsWidget" title="Steps" {...{ value, goal, onPress }} gran="kg" />);
    expect(screen.getByText(reading)).toBeOnTheScreen();
    fireEvent.press(screen.getByText(`${translate('GoalTracking.common.theGoal')}: ${target}`));
    fireEvent.press(screen.getByText('Steps'));
    // The goal and the title both lead to the same handler, hence two calls.
    expect(onPress).toHaveBeenCalledTimes(2);
  });
});

test('a comparison stays as it is when something else on its page changes', () => {
  // Counts the renders of the comparison. It has to be one function for all pages, since a new one
  // would be a changed prop.
  const SVGIcon = jest.fn(() => null);
  const page = (value: number, others: string) => (
    <ThemeProvider>
      <Text>{others}</Text>
      <Widget themeColor="#8668ff" periodicUnit="daily">
        <PeriodicComparison SVGIcon={SVGIcon} value={value} prevValue={1} />
      </Widget>
    </ThemeProvider>
  );
  render(page(2, 'before'));
  // The page creates new elements here, but the comparison's props are equal, so it may not render
  // again. A new `value` below has to get through.
  screen.rerender(page(2, 'after'));
  expect(SVGIcon).toHaveBeenCalledTimes(1);
  screen.rerender(page(3, 'after'));
  expect(SVGIcon).toHaveBeenCalledTimes(2);
});

// Language 2 has its own digits and puts a right-to-left mark before the percentage. From 50 to
// 1200 is 1150 more, or 2,300%.
test.each([
  [2, '٧٠ kg', 'أقل بـ \u200f١٪', 'أكتر بـ \u200f٢٣٠٠٪', 'مفيش تغيير'],
  [3, '70 kg', '1% less', '2,300% more', 'No change'],
] as const)('language %i: a goal, and what changed', (selectedLanguage, goal, less, more, same) => {
  // Has to come before the render, which reads the language from the store.
  resetStore({ appState: { selectedLanguage } });
  show(
    <>
      <MetricTargetCard title="Goal" value={70} gran="kg" />
      <ChangeChip change={changeOf(99, 100)} />
      <ChangeChip change={changeOf(1200, 50)} />
      <ChangeChip change={changeOf(50, 50)} />
    </>,
  );
  for (const text of [goal, less, more, same]) expect(screen.getByText(text)).toBeOnTheScreen();
});

test('a goal that was never set has no unit', () => {
  show(<MetricTargetCard title="Goal" value={0} gran="kg" />);
  expect(screen.getByText(translate('GoalTracking.common.undefined'))).toBeOnTheScreen();
  // The pattern also finds the unit inside a longer text.
  expect(screen.queryByText(/kg/)).toBeNull();
});

// The window of the tests is 750 wide.
const CIRCLES = 21;

// Half of 21 is 10.5, and 10 circles are filled. 7.6 of 8 would come to 19.95, yet the bar has to
// be full, as it is with a goal of 0. Without any input it stays empty.
test.each([
  [{ value: 4, goal: 8 }, 10],
  [{ value: 2, goal: 0 }, CIRCLES],
  [{ value: 7.6, goal: 8 }, CIRCLES],
  [{ percentage: 50 }, 10],
  [{}, 0],
])('water of %j fills the last %d circles', (inputs, count) => {
  show(<WaterProgressBar {...inputs} />);
  const circles: { props: ViewProps }[] = screen.getByRole('progressbar').children;
  const colors = circles.map(({ props }) => StyleSheet.flatten(props.style)?.backgroundColor);
  // White comes first because the water rises from the end of the list. Comparing whole arrays
  // also fixes the number of circles.
  expect(colors).toEqual([...Array(CIRCLES - count).fill('white'), ...Array(count).fill('#28cbff')]);
});
