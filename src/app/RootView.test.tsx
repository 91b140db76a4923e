import { act, render, screen } from '@testing-library/react-native';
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
  // The system counts from its bar, which lies under the keyboard.
  tell('keyboardDidShow', 300);
  expect(look()).toMatchObject({ paddingTop: 24, paddingBottom: 0, marginBottom: 348 });
  tell('keyboardDidHide');
  expect(look()).toMatchObject({ paddingBottom: 48 });
});
