import { act, render, screen } from '@testing-library/react-native';
import { use } from 'react';
import { Keyboard, type KeyboardEvent, StyleSheet, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { RootView } from './RootView';

const bars = { top: 24, bottom: 48, left: 0, right: 0 };

test('Android: the app keeps clear of the bars, and ends above the keyboard', () => {
  const hear = jest.spyOn(Keyboard, 'addListener');
  render(
    <SafeAreaInsetsContext value={bars}>
      <RootView route="Landing">
        <Text>screen</Text>
      </RootView>
    </SafeAreaInsetsContext>,
  );
  const look = () =>
    StyleSheet.flatten((screen.toJSON() as never as { props: { style: object } }).props.style);
  expect(look()).toMatchObject({ paddingTop: 24, paddingBottom: 48 });
  expect(look()).not.toHaveProperty('marginBottom');

  const tell = (notice: string, height = 0) => {
    const [, listener] = hear.mock.calls.find(([name]) => name === notice) ?? [];
    act(() => listener?.({ endCoordinates: { height } } as KeyboardEvent));
  };
  // Android measures the keyboard from its navigation bar, which is below it.
  tell('keyboardDidShow', 300);
  expect(look()).toMatchObject({ paddingTop: 24, paddingBottom: 0, marginBottom: 348 });
  tell('keyboardDidHide');
  expect(look()).toMatchObject({ paddingBottom: 48 });
});

const drawn = jest.fn();
function Page() {
  drawn(use(SafeAreaInsetsContext));
  return null;
}

test('another route draws no screen anew that keeps clear of the bars', () => {
  const page = <Page />;
  const draw = (route: string) => (
    <SafeAreaInsetsContext value={bars}>
      <RootView route={route}>{page}</RootView>
    </SafeAreaInsetsContext>
  );
  render(draw('Landing'));
  screen.rerender(draw('Workouts'));
  expect(drawn.mock.calls).toEqual([[{ ...bars, top: 0, bottom: 0 }]]);
  screen.rerender(draw('Intro'));
  expect(drawn).toHaveBeenLastCalledWith(bars);
});
