/*
 * Draws an icon and a text side by side, centred on the same line. The icon is passed as a
 * component and not as an element, so this row creates it and hands it iconStyle as its props.
 */
import type { ComponentType } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { AppColors, Responsive, TrivonaText, TrivonaView } from '../../ui';
import type { IconProps } from '../../ui/assets';
import { letters } from '../../ui/components/letters';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Responsive.rw(6) },
  text: letters('SemiBold', 13, AppColors.semiBlack),
});

export interface IconWithTextProps {
  SVGIcon: ComponentType<IconProps>;
  text?: string;
  /** Size and colours of the icon. */
  iconStyle?: IconProps;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * Spreading an absent iconStyle adds no props, so the icon is then left to its own defaults.
 */
export const IconWithText = ({ SVGIcon, text, iconStyle, textStyle, containerStyle }: IconWithTextProps) => (
  <TrivonaView style={[styles.row, containerStyle]}>
    <SVGIcon {...iconStyle} />
    <TrivonaText style={[styles.text, textStyle]}>{text}</TrivonaText>
  </TrivonaView>
);
