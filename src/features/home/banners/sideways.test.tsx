/*
 * Renders a full-width banner in a low, wide window and then in an upright one, and checks that
 * the height leaves room for the words and that the picture fills the new width.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { windowSize } from '../../../platform/window';
import { BtnWithAccessory } from '../../../widgets/basics/BtnWithAccessory';
import { ClosableBanner } from './ClosableBanner';

// Both functions return the same object, so changing it in place is enough for the next render to
// see another window.
jest.mock('../../../platform/window', () => {
  const size = { width: 430, height: 360 };
  return { windowSize: () => size, useWindowSize: () => size };
});

const banner = () => (
  <ClosableBanner picture={1} isFull label="Banner" onPress={jest.fn()} closeSize={20} closeColor="#fff">
    <BtnWithAccessory text="Join now" />
  </ClosableBanner>
);
const styleOf = (kind: string) =>
  StyleSheet.flatten(
    screen.UNSAFE_root.findAll(({ type }: { type: unknown }) => type === kind)[0].props.style,
  );

test('a phone that lies on its side when the app starts cuts no words off a banner, nor once it is upright', () => {
  render(banner());
  // The words need 0.75 × 430 / (398 / 185), about 149.9, which sizesIn keeps as the least height.
  expect(styleOf('View').height).toBeGreaterThanOrEqual(145);
  const { minHeight } = StyleSheet.flatten(screen.getByRole('button', { name: 'Join now' }).props.style);
  expect(minHeight).toBeGreaterThan(20);

  Object.assign(windowSize(), { width: 360, height: 640 });
  screen.rerender(banner());
  // The picture is exactly as wide as the window only while the banner is at most 360 × 185 / 398,
  // about 167, high.
  expect(styleOf('ViewManagerAdapter_ExpoImage').width).toBe(360);
});
