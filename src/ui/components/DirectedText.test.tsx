/*
 * Checks the text and the direction that DirectedText writes. Each case gives the platform,
 * whether the language runs right to left, both texts as expected, and the direction of the
 * percentage.
 */
import { render, screen } from '@testing-library/react-native';
import { Platform, StyleSheet } from 'react-native';
import { direction } from '../../platform/direction';
import { DirectedText } from './DirectedText';

afterEach(() => jest.restoreAllMocks());

test.each([
  ['android', true, '\u200f30%', '\u200e+20', 'rtl'],
  ['android', false, '30%', '+20', 'ltr'],
  ['ios', true, '30%', '+20', 'rtl'],
] as const)('figures on %s, Arabic: %s', (os, isArabic, share, number, written) => {
  jest.replaceProperty(Platform, 'OS', os);
  jest.spyOn(direction, 'isRightToLeft').mockReturnValue(isArabic);
  render(
    <>
      <DirectedText>30%</DirectedText>
      <DirectedText isLeftToRight>+20</DirectedText>
    </>,
  );
  const directionOf = (text: string) =>
    StyleSheet.flatten(screen.getByText(text).props.style).writingDirection;
  // The lookup needs the exact text, so a missing or extra mark already fails there.
  expect([directionOf(share), directionOf(number)]).toEqual([written, 'ltr']);
});
