/*
 * Draws a short text in a small white pill, followed by a flash icon unless `withIcon` is false.
 * Styles from the owner come after the pill's own and win.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { AppColors } from '../AppColors';
import type { IconProps } from '../assets/icons/Icon';
import { SVG } from '../assets/SVG';
import { rh, rw } from '../Responsive';
import { TrivonaView } from '../wrappers/plain';
import { TrivonaText } from '../wrappers/TrivonaText';
import { letters } from './letters';

/**
 * `alignSelf` keeps the pill as narrow as its content in a column, where it would otherwise be
 * stretched.
 */
const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(4),
    paddingHorizontal: rw(8),
    paddingVertical: rh(2),
    borderRadius: rw(12),
    backgroundColor: 'white',
  },
  text: letters('Bold', 8, AppColors.semiBlack),
});

interface LabelTextProps {
  text?: string;
  withIcon?: boolean;
  /** The icon's colour. */
  fill?: string;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /**
   * Replaces the icon's default size if it has a `width` or `height`. A `fill` in here has no
   * effect, because the separate `fill` is applied after it.
   */
  iconStyle?: IconProps;
}

/** A small white pill with a flash after its text. */
export const LabelText = memo((props: LabelTextProps) => {
  const { text = '', withIcon = true, fill = AppColors.semiBlack } = props;
  return (
    <TrivonaView style={[styles.pill, props.containerStyle]}>
      <TrivonaText style={[styles.text, props.textStyle]}>{text}</TrivonaText>
      {withIcon && <SVG.SuperSVG width={rw(8)} height={rh(11)} {...props.iconStyle} fill={fill} />}
    </TrivonaView>
  );
});
