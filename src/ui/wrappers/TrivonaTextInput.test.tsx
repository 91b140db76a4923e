/*
 * Types into a controlled field inside a window and checks the sequence of values that the native
 * field is given. The mocked field notes its `value` at each render, and `Question` plays the
 * owner that answers through `keep`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import type { TextInputProps } from 'react-native';
import { Window, WindowHost } from '../windows';
import { TrivonaTextInput } from './TrivonaTextInput';

const shown: (string | undefined)[] = [];
// Like the real one, it draws itself anew after each key.
jest.mock('react-native/Libraries/Components/TextInput/TextInput', () => ({
  __esModule: true,
  default: function Field(props: TextInputProps) {
    // Jest lifts `jest.mock` above the imports, so the factory fetches React itself.
    const react = require('react');
    const [, noteText] = react.useState('');
    shown.push(props.value);
    const onChangeText = (text: string) => {
      props.onChangeText?.(text);
      noteText(text);
    };
    return react.createElement('TextInput', { ...props, onChangeText });
  },
}));

function Question({ keep }: { keep: (text: string) => string }) {
  const [text, setText] = useState('1');
  return (
    <Window>
      <TrivonaTextInput value={text} onChangeText={(typed) => setText(keep(typed))} />
    </Window>
  );
}

test.each<[string, (text: string) => string, string[]]>([
  ['keeps', (text) => text, ['12']],
  ['changes', (text) => `${text}.0`, ['12', '12.0']],
  ['refuses', () => '1', ['12', '1']],
])('a field in a window never goes back to the old text if its owner %s the new one', (_, keep, texts) => {
  render(
    <WindowHost>
      <Question keep={keep} />
    </WindowHost>,
  );
  // Forgets the first render, so that the old '1' counts only if it comes back.
  shown.length = 0;
  fireEvent.changeText(screen.getByDisplayValue('1'), '12');
  // Drops repeats of the same value. For 'refuses', '12' must come before '1'; a list that begins
  // with '1' would mean a lost letter.
  expect(shown.filter((text, place) => text !== shown[place - 1])).toEqual(texts);
});
