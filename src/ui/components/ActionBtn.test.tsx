import { fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, PixelRatio, StyleSheet, type ViewStyle } from 'react-native';
import { ActionBtn, type ActionBtnProps } from './ActionBtn';
import { generateShadow } from './generateShadow';
import { getStyle } from './getStyle';
import { StickyBottomButton } from './StickyBottomButton';

const styleOf = (element: { props: { style?: object } }) =>
  StyleSheet.flatten(element.props.style) as ViewStyle;

function showOn(width: number, height: number): void {
  jest.spyOn(PixelRatio, 'get').mockReturnValue(1);
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 1, fontScale: 1 });
}
afterEach(() => jest.restoreAllMocks());

test.each([
  [1, 0.2, 1.41, 1],
  [2, 0.22, 2.22, 1],
  [3, 0.23, 2.62, 2],
  [4, 0.25, 3.84, 2],
  [5, 0.27, 4.65, 3],
  [8, 0.32, 5.46, 4],
  [23, 0.58, 16, 12],
])('the shadow of elevation %i', (elevation, shadowOpacity, shadowRadius, height) => {
  const shadow = { elevation, shadowOpacity, shadowRadius, shadowOffset: { width: 0, height } };
  expect(generateShadow(elevation)).toEqual(shadow);
  if (elevation === 1) expect([generateShadow(), generateShadow(-4)]).toEqual([shadow, shadow]);
  if (elevation === 23) expect(generateShadow(99)).toEqual(shadow);
});

test.each([
  [414, 896, undefined, 54, 27],
  [414, 896, 49, 54, 27],
  [414, 896, 40, 44, 22],
  [360, 640, undefined, 31, 19],
])(
  'on a window of %i × %i the height %s gives %i and the corners %i',
  (width, height, wished, own, corners) => {
    showOn(width, height);
    expect(getStyle(wished).btn).toMatchObject({ height: own, borderRadius: corners });
  },
);

const button = () => screen.getByRole('button');
const draw = (props: ActionBtnProps) => render(<ActionBtn text="  Go on " {...props} />);

test("a user's own height stays, and only a single record tells one", () => {
  showOn(414, 896);
  draw({ style: { height: 56 } });
  expect(styleOf(button())).toMatchObject({ height: 56, borderRadius: 27 });
  draw({ style: [{ minHeight: 20 }] });
  expect(styleOf(button())).toMatchObject({ height: 54, minHeight: 20 });
});

test.each<[string, ActionBtnProps]>([
  ['plain', {}],
  ['native', { native: true }],
  ['gradient', { linearGradientInfo: {} }],
])('%s: disabled stops presses, negative only looks like it', (_, look) => {
  const onPress = jest.fn();
  const { rerender } = draw({ ...look, onPress, disabled: true });
  fireEvent.press(screen.getByText('Go on'));
  expect(onPress).not.toHaveBeenCalled();
  expect(styleOf(button()).backgroundColor).toBe('#ff6d38');
  rerender(<ActionBtn text="Go on" {...look} onPress={onPress} negative />);
  fireEvent.press(screen.getByText('Go on'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(styleOf(button()).backgroundColor).toBe('#F3F3F3');
});

test('while it loads there is no button', () => {
  draw({ loading: true, native: true });
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.queryByText('Go on')).toBeNull();
});

test('the disabled look of the wide button wins over all colours', () => {
  render(
    <StickyBottomButton
      text="Next"
      disabled
      bgColor="#00c853"
      textColor="blue"
      style={{ backgroundColor: 'red' }}
    />,
  );
  expect(styleOf(button())).toMatchObject({ backgroundColor: '#e5e5e5', borderColor: 'transparent' });
  expect(styleOf(screen.getByText('Next'))).toMatchObject({ color: '#a0a0a0' });
});
