import { act, render, screen } from '@testing-library/react-native';
import { Keyboard, type KeyboardEvent, StyleSheet, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { WindowHost } from '../ui';
import { Window } from '../ui/windows';
import { RootView } from './RootView';

const bars = { top: 47, bottom: 34, left: 0, right: 0 };

test('iPhone: the first screen fills the phone; a window, not the app, ends above the keyboard', () => {
  const hear = jest.spyOn(Keyboard, 'addListener');
  const draw = (route?: string) => (
    <SafeAreaInsetsContext value={bars}>
      <RootView route={route}>
        <WindowHost>
          <Window>
            <Text>popup</Text>
          </Window>
        </WindowHost>
      </RootView>
    </SafeAreaInsetsContext>
  );
  render(draw());
  const look = () =>
    StyleSheet.flatten((screen.toJSON() as never as { props: { style: object } }).props.style);
  expect(look()).toMatchObject({ paddingTop: 0, paddingBottom: 0 });
  screen.rerender(draw('Landing'));
  // The bars' own height, not scaled to the phone's size: a header's buttons are right below.
  expect(look()).toMatchObject({ paddingTop: 47, paddingBottom: 34 });

  for (const [name, tell] of hear.mock.calls) {
    if (name === 'keyboardWillShow') act(() => tell({ endCoordinates: { height: 300 } } as KeyboardEvent));
  }
  expect(look()).not.toHaveProperty('marginBottom');
  expect(JSON.stringify(screen.toJSON())).toContain('"marginBottom":300');
});
