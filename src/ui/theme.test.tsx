/*
 * Checks that the theme takes its direction from the stored language at the start and from
 * `setRTL` afterwards. `Reader` draws nothing: it copies the context value into the shared `theme`
 * at each render, so tests read it after `start` or `act`.
 */
import { act, render } from '@testing-library/react-native';
import { useContext } from 'react';
import { resetStore } from '../store/testing';
import { type Theme, ThemeContext, ThemeProvider } from './theme';

let theme: Theme;
function Reader() {
  theme = useContext(ThemeContext);
  return null;
}

const start = (appLang?: string) => {
  resetStore({ appState: { appLang } as object });
  render(
    <ThemeProvider>
      <Reader />
    </ThemeProvider>,
  );
};
const scales = () =>
  [theme.common.reverse, theme.common.switchReverse].map(({ transform }) => transform[0].scaleX);

test.each([
  ['en', false, [-1, 1]],
  ['eg', true, [1, -1]],
  [undefined, true, [1, -1]],
])('starts in the direction of the language %s', (language, isRTL, expected) => {
  start(language);
  expect([theme.isRTL, scales()]).toEqual([isRTL, expected]);
});

test('its readers follow a change of direction', () => {
  start('eg');
  // Kept because the next render overwrites `theme`.
  const before = theme;
  act(() => theme.setRTL(false));
  expect(theme).not.toBe(before);
  expect([theme.isRTL, scales()]).toEqual([false, [-1, 1]]);
  expect(theme.typography).toEqual(before.typography);
});
