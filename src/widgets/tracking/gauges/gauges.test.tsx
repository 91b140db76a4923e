/*
 * Renders the gauges with a theme around them and checks what can be read, how full they are and
 * what a press does. Tables of cases cover the edges: no goal, more than the goal, negative values
 * and rounding. Expected texts are in Arabic, digits included.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { resetStore } from '../../../store/testing';
import { generateTheme, ThemeContext } from '../../../ui';
import { Arc } from '../../../ui/components/Arc';
import { DailyComparison } from './DailyComparison';
import { ProgressGoalGear, type ProgressGoalGearProps } from './ProgressGoalGear';
import { WorkoutProgressGauge } from './WorkoutProgressGauge';

/**
 * The theme is needed because `DailyComparison` reads its arrow style from the context.
 */
const show = (element: ReactNode, isRTL = false) =>
  render(<ThemeContext value={generateTheme(isRTL)}>{element}</ThemeContext>);
/**
 * Lists the visible texts in order. Children may be one string or several, so they are flattened
 * and joined; trimming removes the spaces that the ring puts around its reading.
 */
const words = () =>
  screen.queryAllByText(/./).map(({ props: { children } }) => [children].flat().join('').trim());

beforeEach(() => {
  jest.useFakeTimers();
  resetStore();
});
afterEach(() => jest.useRealTimers());

// Looks at the share handed to `Arc`, since the drawing itself has no text to check.
describe('a ring', () => {
  const draw = (props: Partial<ProgressGoalGearProps>) =>
    show(<ProgressGoalGear counterId="steps" title="Steps" themeColor="#8668ff" {...props} />);

  // Each case gives the props, the expected share and the expected reading. The last two keep 5 of
  // 10: a rest day still fills half the ring, while a metric that is off leaves it empty.
  test.each<[string, Partial<ProgressGoalGearProps>, number, string]>([
    ['on its way', { value: 12.5, goal: 50 }, 0.25, '١٢.٥'],
    ['at its goal', { value: 12, goal: 12 }, 1, '١٢'],
    ['without a goal', { value: 12, goal: 0 }, 0, '١٢'],
    ['below zero', { value: -3, goal: 10 }, 0, '-٣'],
    ['without a value', { goal: 10 }, 0, '٠'],
    ['on a rest day', { value: 5, goal: 10, isRestDay: true }, 0.5, 'يوم راحة'],
    ['that is off', { value: 5, goal: 10, isEnabled: false }, 0, 'فعّل'],
  ])('%s', (_name, props, share, figure) => {
    const onPress = jest.fn();
    // The case comes last in the spread, so it can switch off `isEnabled`.
    draw({ isEnabled: true, onPress, ...props });
    expect(screen.UNSAFE_getByType(Arc).props.share).toBe(share);
    expect(words()).toEqual([figure, 'Steps']);
    // Pressing the title shows that the area outside the ring counts too, also when the metric is
    // off.
    fireEvent.press(screen.getByText('Steps'));
    expect(onPress).toHaveBeenCalledTimes(1);
  });
});

// In the first case 150 percent is passed on, yet the gauge reports 100. In the last, the word
// "of" and the goal are gone and the noun goes with the value, 1.
test.each([
  ['more than planned', { value: 3, goal: 2 }, 100, ['٢', 'من', '٢'], 'تمرين خلص'],
  ['none yet', { value: 0, goal: 4 }, 0, ['٠', 'من', '٤'], 'تمارين خلصت'],
  ['the number alone', { value: 1, goal: 4, displayGoal: false }, 25, ['١'], 'تمرين خلص'],
])('the workouts of a period: %s', (_name, props, now, line, label) => {
  // Calories come as a number and minutes as a string, as the props allow both.
  show(<WorkoutProgressGauge {...props} calories={320} minutes="45" />);
  expect(screen.getByLabelText(label)).toHaveAccessibilityValue({ now });
  expect(words()).toEqual(['٣٢٠', 'السعرات', ...line, label, '٤٥', 'دقيقة']);
});

// 80.1 - 79.8 is not exactly 0.3 in floating point, so this case needs the rounding.
test.each([
  [-1.5, '٠'],
  [2.5, '٢.٥'],
  [80.1 - 79.8, '٠.٣'],
])('a challenge shows a loss of %d kg as %s, in place of the gauge', (weightLostValue, figure) => {
  show(<WorkoutProgressGauge isChallenges weightLostValue={weightLostValue} />);
  // The gauge labels expected above all contain this word, so its absence means that there is no
  // gauge.
  expect(screen.queryByLabelText(/خلص/)).toBeNull();
  expect(screen.getByText(figure)).toBeOnTheScreen();
});

describe('a value beside its target', () => {
  const texts = { currentIntervalText: 'Now', targetIntervalText: 'Goal', gran: 'kg' };

  test('both are told as they are, and one that is not set has no unit', () => {
    // Two matches mean that the present value and the goal read alike, with neither losing its
    // decimals.
    show(<DailyComparison {...texts} CurrentProgress={70.25} goal={70.25} />);
    expect(screen.getAllByText('٧٠.٢٥ kg')).toHaveLength(2);
    expect(screen.queryByRole('button')).toBeNull();
    show(<DailyComparison {...texts} CurrentProgress={70} goal={0} />);
    expect(screen.getByText('لسه ماتحددش')).toBeOnTheScreen();
  });

  test('the plus button logs', () => {
    const onPressPlusIcon = jest.fn();
    show(<DailyComparison {...texts} withAddButton onPressPlusIcon={onPressPlusIcon} />);
    fireEvent.press(screen.getByRole('button'));
    expect(onPressPlusIcon).toHaveBeenCalledTimes(1);
  });
});
