/*
 * Tests the small widgets through what a user can see and press: which presses get through, what
 * is drawn without a title, and how tabs, sections and shrinking buttons react. Each test renders
 * its widget anew and watches the callbacks through mocks or a list of steps.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { services } from '../../runtime/services';
import { AppColors } from '../../ui';
import { contrastOn, READABLE } from '../../ui/testing';
import { BtnWithAccessory, BtnWithTopIcon, Chip, ExpandableView, TabsHeader, TouchableRipple } from '.';

// Each row holds a name, whether the press should count, and a function that draws the widget with
// the mock it is given. The first two fill the placeholders in the test's title.
test.each([
  ['an enabled chip', true, (onPress: () => void) => <Chip title="Go" onPress={onPress} disabled={false} />],
  ['a button with a picture', true, (onPress: () => void) => <BtnWithTopIcon title="Go" onPress={onPress} />],
  [
    'and a disabled one',
    false,
    (onPress: () => void) => <BtnWithTopIcon title="Go" onPress={onPress} disabled />,
  ],
  [
    'a button with an accessory',
    true,
    (onPress: () => void) => <BtnWithAccessory text="Go" onPress={onPress} />,
  ],
  [
    'and a disabled one',
    false,
    (onPress: () => void) => <BtnWithAccessory text="Go" onPress={onPress} disable />,
  ],
])('%s: a press counts %p', (_, counts, draw) => {
  const onPress = jest.fn();
  render(draw(onPress));
  fireEvent.press(screen.getByText('Go'));
  expect(onPress).toHaveBeenCalledTimes(counts ? 1 : 0);
});

test('any other chip is a label: it takes no touch and is not told as a disabled button', () => {
  render(<Chip title="New" onPress={jest.fn()} />);
  // The exact list matters: a touch handler or an accessibility state on the root would add
  // another name to it.
  expect(Object.keys(screen.root.props)).toEqual(['style', 'children']);
});

test('without a title there is no text', () => {
  render(
    <>
      <Chip />
      <BtnWithTopIcon />
    </>,
  );
  // A text element with an empty string would be found here too, so this proves that none is drawn
  // at all.
  expect(screen.UNSAFE_queryAllByType(Text)).toEqual([]);
});

test('a tab is chosen before its event is sent, also when it is the selected one', () => {
  const steps: unknown[] = [];
  // Writes into the same list as setSelectedTab, so that the order of the calls can be compared.
  // Events are stored as arrays of arguments, which tells them from the plain indexes.
  jest.spyOn(services.FacebookManager, 'event').mockImplementation((...sent) => void steps.push(sent));
  const TABS = [{ screenName: 'one', eventName: 'howtoprepmeals' as const }, { screenName: 'two' }];
  render(<TabsHeader TABS={TABS} selectedTab={0} setSelectedTab={(index) => steps.push(index)} />);
  fireEvent.press(screen.getByText('one'));
  fireEvent.press(screen.getByText('two'));
  // The first tab is already selected and still gives 0 and its event; the second has no eventName
  // and adds only its index 1.
  expect(steps).toEqual([0, ['howtoprepmeals'], 1]);
  // The test never passes a new selectedTab back, so the first tab stays marked and the second
  // keeps its unselected colour for the contrast check.
  expect(screen.getByRole('tab', { selected: true })).toBe(screen.getAllByRole('tab')[0]);
  expect(contrastOn(AppColors.athensGray, screen.getByText('two'))).toBeGreaterThan(READABLE);
});

test('a section opens and closes by its header and tells so without arguments', () => {
  const onToggle = jest.fn();
  const section = (defaultExpandValue: boolean) => (
    <ExpandableView title="More" onToggle={onToggle} defaultExpandValue={defaultExpandValue}>
      <Text>content</Text>
    </ExpandableView>
  );
  render(section(true));
  expect(screen.getByText('content')).toBeTruthy();
  fireEvent.press(screen.getByText('More'));
  expect(screen.queryByText('content')).toBeNull();
  // The default is true again, yet the section has to stay closed, because the default counts only
  // at the first render.
  screen.rerender(section(true));
  expect(screen.queryByText('content')).toBeNull();
  // Exactly one call with an empty argument list: neither the press event nor the state is passed
  // on.
  expect(onToggle.mock.calls).toEqual([[]]);
});

test('a shrinking button answers when it is let go', () => {
  const onPress = jest.fn();
  render(
    <TouchableRipple scale={0.2} onPress={onPress}>
      <Text>card</Text>
    </TouchableRipple>,
  );
  // Going down only starts the shrinking; the callback has to wait for the whole press.
  fireEvent(screen.getByText('card'), 'pressIn');
  expect(onPress).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('card'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
