/*
 * Checks how much bottom padding the keyboard view adds when the keyboard event arrives before the
 * view's position has been measured. Keyboard listeners and measurements are both captured by
 * mocks, so the test decides their order: layout, keyboard, then the answers.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard, type KeyboardEvent, StyleSheet, Text, View } from 'react-native';
import { windowSize } from '../../platform/window';
import { TrivonaKeyboardAvoidingView } from './TrivonaKeyboardAvoidingView';

const WINDOW = windowSize().height;

// The keyboard covers the lowest 270. The first view ends at the window's edge (20 + WINDOW - 20),
// so it loses all 270; the second ends 50 higher (20 + WINDOW - 70) and loses 220.
test.each([
  ['below the status bar', { y: 20, height: WINDOW - 20 }, 270],
  ['above a bar', { y: 20, height: WINDOW - 70 }, 220],
])(
  'a view %s ends above a keyboard that opens before it knows its place',
  async (_, { y, height }, covered) => {
    const heard = new Map<string, ((event: KeyboardEvent) => void)[]>();
    jest.spyOn(Keyboard, 'addListener').mockImplementation((name, hear) => {
      heard.set(name, [...(heard.get(name) ?? []), hear as (event: KeyboardEvent) => void]);
      return { remove: () => undefined } as never;
    });
    // Held back until the keyboard has been announced.
    const answers: (() => void)[] = [];
    jest.spyOn(View.prototype, 'measureInWindow').mockImplementation((tell) => {
      answers.push(() => tell(0, y, 0, height));
    });
    render(
      <TrivonaKeyboardAvoidingView>
        <Text>field</Text>
      </TrivonaKeyboardAvoidingView>,
    );
    const layout = { x: 0, y: 0, width: 375, height };
    for (const view of screen.UNSAFE_getAllByType(View))
      fireEvent(view, 'layout', { nativeEvent: { layout } });
    const endCoordinates = { screenX: 0, screenY: WINDOW - 270, width: 375, height: 270 };
    await act(async () => {
      for (const hear of heard.get('keyboardWillShow') ?? []) hear({ endCoordinates } as KeyboardEvent);
    });
    await act(async () => {
      for (const answer of answers) answer();
    });
    const padded = screen
      .UNSAFE_getAllByType(View)
      .map(({ props }) => StyleSheet.flatten(props.style)?.paddingBottom);
    // The test doesn't depend on which view carries the padding, so it takes the largest.
    expect(Math.max(...padded.map((padding) => padding ?? 0))).toBe(covered);
  },
);
