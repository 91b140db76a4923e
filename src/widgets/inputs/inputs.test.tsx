/*
 * Checks the input widgets and the plain functions behind them. The functions run through tables
 * of input and result, while the widgets are rendered, pressed by their visible text or role, and
 * judged by what their callbacks received. Each test starts from a freshly reset store, and the
 * texts it looks for are Arabic.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { resetStore } from '../../store/testing';
import {
  bodyFatPictures,
  ChoicesList,
  RamadanNutritionConfirmation,
  trainingLevelText,
  UserActivityLevel,
  WorkoutToolsCarousel,
} from '.';
import { valueAt } from './pictureStrip';
import { toggleAdvancedTool } from './workoutTools';

// `void` drops the result, as a Jest hook may return only undefined or a promise.
beforeEach(() => void resetStore());

// The pictures are 140 wide. An offset of 350 is half way from 17 to 22, so 19.5 is cut to 19. For
// the other list, 595 is a quarter of the way from 35 to 47, which gives 38. Offsets beyond either
// end give the value of the end picture.
test.each([
  ['male', -20, 7],
  ['male', 0, 7],
  ['male', 2 * 140 + 70, 19],
  // Phones may report slightly less than the picture's offset.
  ['male', 4 * 140 - 0.4, 27],
  ['male', 7 * 140, 47],
  ['male', 7 * 140 + 300, 47],
  [undefined, 3 * 140, 30],
  [undefined, 4 * 140 + 35, 38],
])('the pictures of %p moved by %p stand for %p', (gender, offset, value) => {
  expect(valueAt(bodyFatPictures(gender), 140, offset)).toBe(value);
});

// Dumbbells count as required and a treadmill does not, so only the dumbbells push out 'No
// Equipment'. The order matters too: 'No Equipment' goes to the front when tapped, but to the end
// when it is put back.
test.each([
  [['No Equipment'], 'Treadmill', ['No Equipment', 'Treadmill']],
  [['No Equipment', 'Treadmill'], 'Dumbbells', ['Treadmill', 'Dumbbells']],
  [['Dumbbells', 'Treadmill'], 'No Equipment', ['No Equipment', 'Treadmill']],
  [['No Equipment'], 'No Equipment', ['No Equipment']],
  // Nothing has changed, so that there is nothing to save.
  [['Treadmill', 'No Equipment'], 'No Equipment', ['Treadmill', 'No Equipment']],
  [['Treadmill', 'Dumbbells'], 'Dumbbells', ['Treadmill', 'No Equipment']],
  [[], 'Treadmill', ['Treadmill', 'No Equipment']],
])('with %p, a tap on %p gives %p', (chosen, tool, next) => {
  expect(toggleAdvancedTool(chosen, tool, false)).toEqual(next);
});

test('where weights are needed, nothing stands in for them', () => {
  expect(toggleAdvancedTool(['Dumbbells'], 'Dumbbells', true)).toEqual([]);
  expect(toggleAdvancedTool([], 'Treadmill', true)).toEqual(['Treadmill']);
});

// The unknown 'Spoon' is dropped at the start. Tapping the treadmill twice ends with an empty
// list, since `toggleTool` does not bring 'No Equipment' back as `toggleAdvancedTool` does.
test('in one row of equipment, no equipment excludes all the rest', () => {
  const getTools = jest.fn();
  render(<WorkoutToolsCarousel preChoices={['Bar', 'Spoon', 'Dumbbells']} getTools={getTools} />);
  for (const tool of ['عقلة', /لا يوجد عندي/, /لا يوجد عندي/, 'مشاية', 'مشاية'])
    fireEvent.press(screen.getByText(tool));
  // Each call holds its list as the only argument; `flat` takes away that outer layer.
  expect(getTools.mock.calls.flat()).toEqual([
    ['Dumbbells', 'Bar', 'Pull up bar'],
    ['No Equipment'],
    ['No Equipment'],
    ['Treadmill'],
    [],
  ]);
  // Another list replaces what was chosen.
  screen.rerender(<WorkoutToolsCarousel preChoices={['Bar']} exclusionMode disabled getTools={getTools} />);
  expect(screen.getAllByRole('checkbox')).toHaveLength(1);
  fireEvent.press(screen.getByText('بار'));
  // Still the five calls from before: a disabled tile does not answer to a press.
  expect(getTools).toHaveBeenCalledTimes(5);
  // No tool is called 'Spoon', so nothing is chosen, and a disabled carousel without a choice
  // draws nothing.
  screen.rerender(<WorkoutToolsCarousel preChoices={['Spoon']} disabled />);
  expect(screen.toJSON()).toBeNull();
});

test('a level is sent once the circle was moved, as it shows; the page hears of it after a pause', () => {
  jest.useFakeTimers();
  const [onValueChange, onPressSend] = [jest.fn(), jest.fn()];
  render(
    <UserActivityLevel withSendButton value={98} onValueChange={onValueChange} onPressSend={onPressSend} />,
  );
  const send = () => fireEvent.press(screen.getByText('متابعة'));
  const move = (actionName: string) =>
    fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', { nativeEvent: { actionName } });
  // The circle has not been moved yet, so this press must send nothing, although a value was
  // given.
  send();
  expect(onPressSend).not.toHaveBeenCalled();
  move('decrement');
  move('increment');
  move('increment');
  // `getByText` throws when it finds nothing, so this line is a check in itself.
  screen.getByText('أنا شخص رياضي وبقدر أعمل تمارين متقدمة');
  send();
  // The button sends at once, before the clock has moved.
  expect(onPressSend.mock.calls).toEqual([[100]]);
  act(() => jest.advanceTimersByTime(100));
  // Three moves lead to a single call, with the last value.
  expect(onValueChange.mock.calls).toEqual([[100]]);
  jest.useRealTimers();
});

test('each swipe of a screen reader leads to the next level, wherever a finger has left the circle', () => {
  render(<UserActivityLevel value={60} />);
  const levels = ['increment', 'increment', 'decrement', 'decrement', 'decrement'].map((actionName) => {
    fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', { nativeEvent: { actionName } });
    return screen.getByRole('adjustable').props['aria-valuenow'];
  });
  // From 60 the first step goes to 75 and not to 85: the steps lead to the levels themselves, not
  // 25 further.
  expect(levels).toEqual([75, 100, 75, 50, 25]);
  screen.getByText(trainingLevelText(25));
});

// A type that matches no answer still hands over an object, but its `id` is undefined.
test.each([
  ['ramadan', 1],
  ['2', 2],
  ['vegan', undefined],
])('the question about the fast takes over %p', (userType, id) => {
  const onPressContinue = jest.fn();
  render(<RamadanNutritionConfirmation userType={userType} onPressContinue={onPressContinue} />);
  fireEvent.press(screen.getByText('متابعة'));
  expect(onPressContinue.mock.calls[0][0].id).toBe(id);
  fireEvent.press(screen.getAllByRole('radio')[1]);
  fireEvent.press(screen.getByText('متابعة'));
  expect(onPressContinue.mock.calls[1][0].value).toBe(2);
});

test('a card hands over its question and its rules, and is chosen by a number or a text', () => {
  const onChoice = jest.fn();
  const choices = [
    { value: 4, summary: 'four', reset_target_prop: 'a,b' },
    { value: 5, summary: 'five' },
  ];
  const props = { choices, target_prop: 'count', onChoice };
  // The text '4' has to match the number 4 of the first card.
  render(<ChoicesList {...props} selectedChoices={[{ target_prop: 'count', value: '4' }]} />);
  expect(screen.getAllByRole('radio', { checked: true })).toHaveLength(1);
  fireEvent.press(screen.getByRole('radio', { checked: true }));
  expect(onChoice).toHaveBeenCalledWith({
    choice: 'four',
    target_prop: 'count',
    value: 4,
    reset_target_prop: 'a,b',
  });
  // The same value under another `target_prop` belongs to another question and marks no card.
  screen.rerender(<ChoicesList {...props} selectedChoices={[{ target_prop: 'other', value: 4 }]} />);
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
  screen.rerender(<ChoicesList {...props} choices={null} selectedChoices={[]} />);
  expect(screen.queryByRole('radio')).toBeNull();
});
