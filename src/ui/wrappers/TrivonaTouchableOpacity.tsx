/*
 * Turns a button type and effect into a pressable label with an optional icon. `useButtonStyles`
 * works out the look for the button, its text and its icon, and the caller's styles are laid over
 * it. `disabled` is taken out of the other props because both the look and `FadingButton` need it.
 */
import type { ComponentType, Ref } from 'react';
import type { StyleProp, TextStyle, TouchableOpacityProps, View, ViewStyle } from 'react-native';
import type { IconProps } from '../assets/icons/Icon';
import { type ButtonLook, useButtonStyles } from '../buttonStyles';
import { FadingButton } from './FadingButton';
import { TrivonaView } from './plain';
import { TrivonaText } from './TrivonaText';

export interface TrivonaTouchableOpacityProps
  extends TouchableOpacityProps,
    Pick<ButtonLook, 'buttonType' | 'buttonEffect'> {
  ref?: Ref<View>;
  buttonText?: string;
  textStyle?: StyleProp<TextStyle>;
  /** Drawn after the label. */
  SVGIcon?: ComponentType<IconProps>;
  /**
   * Spread over the icon look of the button, so a `width` or `stroke` given here wins. A `fill`
   * given here has no effect, since `iconColor` is set after it.
   */
  iconStyle?: IconProps;
  /** Gives the icon the button's colour as `stroke`, for icons that are drawn with lines. */
  SVGIconWithStroke?: boolean;
  iconColor?: string;
  /**
   * Styles the box around the icon, which is drawn only with `SVGIcon`.
   */
  iconContainerStyle?: StyleProp<ViewStyle>;
}

/** The app's styled button. */
export function TrivonaTouchableOpacity({
  buttonType,
  buttonEffect,
  disabled,
  buttonText,
  style,
  textStyle,
  SVGIcon,
  iconStyle,
  SVGIconWithStroke = false,
  iconColor = '',
  iconContainerStyle,
  ...others
}: TrivonaTouchableOpacityProps) {
  const look = useButtonStyles({
    buttonType,
    buttonEffect,
    isDisabled: disabled,
    withStroke: SVGIconWithStroke,
  });
  return (
    <FadingButton {...others} disabled={disabled} style={[look.btnStyle, style]}>
      <TrivonaText style={[look.textStyle, SVGIcon && look.textBesideIconStyle, textStyle]}>
        {buttonText}
      </TrivonaText>
      {SVGIcon && (
        <TrivonaView style={iconContainerStyle}>
          <SVGIcon {...look.iconStyle} {...iconStyle} fill={iconColor} />
        </TrivonaView>
      )}
    </FadingButton>
  );
}
