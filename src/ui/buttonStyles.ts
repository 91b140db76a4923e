import { useMemo } from 'react';
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { getFontByDirection } from '../i18n/fonts';
import { COLORS } from './colors';
import { rf, rw } from './NewResponsive';

export const ButtonsTypes = {
  primary: 'primary',
  secondary: 'secondary',
  tertiary: 'tertiary',
  link: 'link',
  blacked: 'blacked',
  gray: 'gray',
  disabled: 'disabled',
} as const;

export const ButtonsEffects = {
  default: 'default',
  success: 'success',
  warning: 'warning',
  danger: 'danger',
  blacked: 'blacked',
} as const;

export type ButtonType = keyof typeof ButtonsTypes;
export type ButtonEffect = keyof typeof ButtonsEffects;

export interface ButtonCell {
  btn?: ViewStyle;
  text?: TextStyle;
  icon?: { fill?: string; stroke?: string };
}

const cell = (colour: string, btn: ViewStyle = {}): ButtonCell => ({
  btn,
  text: { color: colour },
  icon: { fill: colour },
});
const filled = (backgroundColor: string) => cell(COLORS.primary.white, { backgroundColor });
const outlined = (colour: string) => cell(colour, { borderColor: colour });
const tinted = (colour: string, backgroundColor: string) => cell(colour, { backgroundColor });

const { primary, text, gray } = COLORS;

export const BUTTONS_STYLES: Record<ButtonType, Partial<Record<ButtonEffect, ButtonCell>>> = {
  primary: {
    default: filled(primary.orange),
    success: filled(text.green),
    warning: filled(text.yellow),
    danger: filled(text.red),
  },
  secondary: {
    default: outlined(primary.orange),
    success: outlined(text.green),
    warning: outlined(text.yellow),
    danger: outlined(text.red),
  },
  tertiary: {
    default: tinted(primary.orange, COLORS.orange.o50),
    success: tinted(text.green, COLORS.green.g50),
    warning: tinted(text.yellow, COLORS.yellow.y50),
    danger: tinted(text.red, COLORS.red.r50),
  },
  link: {
    default: cell(primary.orange),
    success: cell(text.green),
    warning: cell(text.yellow),
    danger: cell(text.red),
    blacked: cell(text.t700),
  },
  blacked: { default: filled(gray.g900) },
  gray: { default: tinted(text.t700, gray.g50) },
  disabled: { default: tinted(text.t400, gray.g100) },
};

export const styles = StyleSheet.create({
  btn: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    padding: rw(16),
    borderRadius: rw(12),
    borderWidth: rw(1),
    borderColor: 'transparent',
    backgroundColor: 'transparent',
  },
  text: {
    textAlign: 'center',
    color: primary.white,
    fontSize: rf(17),
    fontFamily: getFontByDirection('Bold', 'Bold'),
  },
  textBesideIcon: { marginEnd: rw(8) },
  icon: { width: rw(10), height: rw(10) },
});

const EMPTY: ButtonCell = {};

export interface ButtonLook {
  buttonType: ButtonType;
  buttonEffect: ButtonEffect;
  isDisabled?: boolean;
  withStroke?: boolean;
}

export function useButtonStyles({ buttonType, buttonEffect, isDisabled, withStroke }: ButtonLook) {
  return useMemo(() => {
    const look = isDisabled
      ? BUTTONS_STYLES.disabled.default
      : (BUTTONS_STYLES[buttonType]?.[buttonEffect] ?? EMPTY);
    const { btn, text: label, icon } = look ?? EMPTY;
    return {
      btnStyle: [styles.btn, btn],
      textStyle: [styles.text, label],
      iconStyle: { ...styles.icon, ...(withStroke && icon ? { stroke: icon.fill } : icon) },
      textBesideIconStyle: styles.textBesideIcon,
    };
  }, [buttonType, buttonEffect, isDisabled, withStroke]);
}
