import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { createStack } from './createStack';
import { PageShield } from './PageShield';

const Nothing = () => null;
const Stack = createStack({ Menu: Nothing, Page: Nothing });
const navigation = createNavigationContainerRef<{ Menu: undefined; Page: undefined }>();

const isShielded = () => {
  const shields = screen.UNSAFE_getAllByType(PageShield);
  // Phones leave out views that draw nothing, unless `collapsable` is false. Touches would pass through.
  return shields.some(({ children: [view] }) => typeof view === 'object' && view.props.collapsable === false);
};
const pass = (milliseconds: number) => act(() => void jest.advanceTimersByTime(milliseconds));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the second half of a double tap leads neither past a page nor back by two', () => {
  render(
    <NavigationContainer ref={navigation}>
      <Stack />
    </NavigationContainer>,
  );
  for (const move of [() => undefined, () => navigation.navigate('Page'), () => navigation.goBack()]) {
    act(() => void move());
    pass(300);
    expect(isShielded()).toBe(true);
    pass(100);
    expect(isShielded()).toBe(false);
  }
});
