/*
 * Checks how a `Screen` deals with the keyboard on an iPhone. Without scrolling, it has to add a
 * spacer under the content; with scrolling, it has to leave the work to the scroll view. The first
 * test replaces the keyboard's listeners with its own set, so that it can send notices by hand.
 */
import { act, screen } from '@testing-library/react-native';
import { Keyboard, type KeyboardEvent, ScrollView, Text } from 'react-native';
import type { ScreenNavigation } from './goBack';
import { Screen } from './Screen';
import { openScreen } from './testing';

test('iPhone: the content keeps room for the keyboard where it is asked to', () => {
  // Holds the argument list of each `addListener` call. The list itself is the key, so `remove`
  // takes out exactly its own entry.
  const listeners = new Set<[string, (event: KeyboardEvent) => void]>();
  jest.spyOn(Keyboard, 'addListener').mockImplementation((...own) => {
    listeners.add(own);
    return { remove: () => listeners.delete(own) } as never;
  });
  const tell = (notice: string, height = 0) =>
    act(() => {
      for (const [name, hear] of listeners)
        if (name === notice) hear({ endCoordinates: { height } } as KeyboardEvent);
    });
  // Undefined means that there is no spacer, which is drawn only for a height above 0.
  const room = () => screen.queryByTestId('keyboardSpace')?.props.style.height;
  openScreen(({ navigation }: { navigation: ScreenNavigation }) => (
    <Screen navigation={navigation} withKeyboardHandle useScrollView={false}>
      <Text>content</Text>
    </Screen>
  ));
  tell('keyboardWillShow', 300);
  expect(room()).toBe(300);
  tell('keyboardWillHide');
  expect(room()).toBeUndefined();
  // A listener that outlives its screen would stay in the set.
  screen.unmount();
  expect(listeners.size).toBe(0);
});

test('iPhone: a page that scrolls brings the field that is written in above the keyboard', () => {
  const adjusts = (withKeyboardHandle: boolean) => {
    openScreen(({ navigation }: { navigation: ScreenNavigation }) => (
      <Screen navigation={navigation} withKeyboardHandle={withKeyboardHandle}>
        <Text>content</Text>
      </Screen>
    ));
    return screen.UNSAFE_getByType(ScrollView).props.automaticallyAdjustKeyboardInsets;
  };
  expect([adjusts(true), adjusts(false)]).toEqual([true, false]);
});
