/*
 * Renders the strip with a body fat outside its scale and checks that a screen reader's action
 * still scrolls to one percent inside the nearest end.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { resetStore } from '../../../store/testing';
import { FatStrip } from './FatStrip';
import { CELL, fatScaleOf } from './fatScale';

beforeEach(() => void resetStore({ appState: { selectedLanguage: 3 } }));

// The men's scale runs from 7 to 42. 0 counts as 7 and steps to 8, a fifth of the way to 12. 60
// counts as 42 and steps to 41, which is four fifths of the way from 37, at index 6, to 42.
it.each([
  [0, 'increment', CELL / 5],
  [60, 'decrement', 6.8 * CELL],
])('from %p percent, beside the pictures, an %s leads along them', (fat, actionName, x) => {
  const lastOffset = { current: undefined };
  render(
    <FatStrip
      label="Body fat"
      scale={fatScaleOf('male')}
      fat={fat}
      lastOffset={lastOffset}
      onChange={() => undefined}
    />,
  );
  expect(screen.getByLabelText('Body fat')).toHaveAccessibilityValue({ text: `${fat}%` });
  fireEvent(screen.getByLabelText('Body fat'), 'accessibilityAction', { nativeEvent: { actionName } });
  expect(ScrollView.prototype.scrollTo).toHaveBeenLastCalledWith({ x, animated: false });
});
