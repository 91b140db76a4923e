import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { ScrollView, StyleSheet, type Switch, type Text } from 'react-native';
import {
  TrivonaFlatList,
  TrivonaScrollView,
  TrivonaSwitch,
  TrivonaText,
  TrivonaTextInput,
  TrivonaTouchableOpacity,
  TrivonaTouchableWithoutFeedback,
} from '..';
import type { IconProps } from '../assets/icons/Icon';
import { BUTTONS_STYLES } from '../buttonStyles';
import { COLORS } from '../colors';

/**
 * Wrappers pass nested arrays of styles. Flattened, the last value of a property wins, as on the
 * screen.
 */
const styleOf = (element: { props: { style?: object } }) => StyleSheet.flatten(element.props.style) as object;

const drawn = jest.fn();
/**
 * Draws nothing and only notes its props, so the icon tests can read exactly what the button
 * handed over.
 */
function Star(props: IconProps) {
  drawn(props);
  return null;
}
beforeEach(() => drawn.mockClear());

test('texts and fields keep their letters whatever the size set on the phone, and hand on their reference', () => {
  const text = createRef<Text>();
  render(
    <>
      <TrivonaText ref={text}>A</TrivonaText>
      <TrivonaTextInput placeholder="B" />
    </>,
  );
  expect(text.current).toBeTruthy();
  expect(screen.getByText('A').props.allowFontScaling).toBe(false);
  expect(screen.getByPlaceholderText('B').props.allowFontScaling).toBe(false);
});

test('a text begins at the start whatever language the phone speaks, and fills a low field', () => {
  render(
    <>
      <TrivonaText>A</TrivonaText>
      <TrivonaTextInput placeholder="B" style={{ paddingHorizontal: 8 }} />
    </>,
  );
  expect(styleOf(screen.getByText('A'))).toMatchObject({ textAlign: 'left' });
  // The field's own `padding: 0` must not remove the caller's `paddingHorizontal`; both have to
  // survive the merge.
  expect(styleOf(screen.getByPlaceholderText('B'))).toMatchObject({ padding: 0, paddingHorizontal: 8 });
});

test.each([TrivonaTouchableOpacity, TrivonaTouchableWithoutFeedback])(
  'a disabled button looks it and ignores presses',
  (Button) => {
    const onPress = jest.fn();
    const button = (disabled: boolean) => (
      <Button
        buttonType="primary"
        buttonEffect="danger"
        buttonText="Go"
        onPress={onPress}
        disabled={disabled}
      />
    );
    // Disabled first, then enabled in the same mounted button. `onPress` is never cleared in
    // between, so the final count of 1 covers both presses. The disabled look must also hide the
    // effect: grey at first, red only after the rerender.
    const { rerender } = render(button(true));
    fireEvent.press(screen.getByText('Go'));
    expect(onPress).not.toHaveBeenCalled();
    expect(styleOf(screen.getByText('Go'))).toMatchObject({ color: COLORS.text.t400 });
    expect(styleOf(screen.getByRole('button'))).toMatchObject({ backgroundColor: COLORS.gray.g100 });
    rerender(button(false));
    fireEvent.press(screen.getByText('Go'));
    expect(onPress).toHaveBeenCalledTimes(1);
    expect(styleOf(screen.getByRole('button'))).toMatchObject({ backgroundColor: COLORS.text.red });
  },
);

test('a type without the effect is a transparent button with a white label', () => {
  // `gray` has no `success` effect. The button must still draw with a fallback look instead of
  // failing on the missing entry.
  render(<TrivonaTouchableOpacity buttonType="gray" buttonEffect="success" buttonText="Go" />);
  expect(styleOf(screen.getByRole('button'))).toMatchObject({ backgroundColor: 'transparent' });
  expect(styleOf(screen.getByText('Go'))).toMatchObject({ color: COLORS.primary.white });
});

test('an icon takes the colour of the button as its stroke only where it is asked to', () => {
  const icon = (withStroke: boolean, iconColor?: string) => {
    render(
      <TrivonaTouchableOpacity
        buttonType="gray"
        buttonEffect="default"
        SVGIcon={Star}
        SVGIconWithStroke={withStroke}
        iconColor={iconColor}
        iconStyle={{ width: 24 }}
      />,
    );
    // The last call holds the props of the newest render, as earlier buttons have drawn their
    // icons before it.
    return drawn.mock.lastCall[0];
  };
  // The look is worked out from this shared table. A stroke written into it would leak into other
  // buttons, so a deep copy is compared at the end.
  const before = structuredClone(BUTTONS_STYLES);
  expect(icon(true)).toMatchObject({ stroke: COLORS.text.t700, fill: '', width: 24 });
  expect(icon(true)).toMatchObject({ stroke: COLORS.text.t700 });
  expect(icon(false, 'red')).toMatchObject({ fill: 'red' });
  // Runs after two renders with a stroke, so it would also catch one that had stuck in shared
  // styles.
  expect(drawn.mock.lastCall[0]).not.toHaveProperty('stroke');
  expect(BUTTONS_STYLES).toEqual(before);
});

test('defaults give way to what the caller says', () => {
  const control = createRef<Switch>();
  const { UNSAFE_getByType } = render(
    <TrivonaScrollView showsVerticalScrollIndicator>
      <TrivonaSwitch
        ref={control}
        testID="own"
        accessibilityLabel="Own"
        trackColor={{ false: 'red', true: 'blue' }}
        style={{ marginStart: 0 }}
      />
    </TrivonaScrollView>,
  );
  // The first child is the `Scroller` inside the wrapper. The indicator that the caller named is
  // on, while the other keeps its default.
  expect(UNSAFE_getByType(TrivonaScrollView).children[0]).toMatchObject({
    props: { showsVerticalScrollIndicator: true, showsHorizontalScrollIndicator: false },
  });
  expect(styleOf(screen.getByTestId('own'))).toMatchObject({ marginStart: 0 });
  expect(screen.getByTestId('own').props).toMatchObject({
    trackColorForFalse: 'red',
    trackColorForTrue: 'blue',
  });
});

test('a caller that hands on a value of its own user, who gave none, gets the defaults', () => {
  // A key that is present but `undefined` overwrites a default that was set before a spread,
  // unlike a missing key. This is why the wrappers use `??` or defaults in destructuring.
  const none = { showsVerticalScrollIndicator: undefined };
  const { UNSAFE_getAllByType } = render(
    <>
      <TrivonaScrollView {...none} />
      <TrivonaFlatList {...none} data={[]} renderItem={null} />
      <TrivonaSwitch
        testID="plain"
        accessibilityLabel="Plain"
        trackColor={undefined}
        thumbColor={undefined}
      />
    </>,
  );
  const scrollers = UNSAFE_getAllByType(ScrollView);
  // One entry comes from the scroll view and one from the list, which draws its rows in a scroll
  // view too.
  expect(scrollers.map(({ props }) => props.showsVerticalScrollIndicator)).toEqual([false, false]);
  const { elderWhite, orange, white } = COLORS.primary;
  // The native switch gets `trackColor` as two separate props and `thumbColor` under another name,
  // so the defaults are looked up by those.
  expect(screen.getByTestId('plain').props).toMatchObject({
    trackColorForFalse: elderWhite,
    trackColorForTrue: orange,
    thumbTintColor: white,
  });
});
