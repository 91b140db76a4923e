/*
 * Draws a small orange button with its text at the start and an arrow at the end. `Pressing`
 * handles the touch and its feedback, while the coloured row inside it holds the content. The
 * arrow also takes the `reverse` style from the theme.
 */
import { memo, use } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { AppColors } from '../AppColors';
import type { IconProps } from '../assets/icons/Icon';
import { SVG } from '../assets/SVG';
import { rh, rw } from '../Responsive';
import { ThemeContext } from '../theme';
import { TrivonaView } from '../wrappers/plain';
import { TrivonaText } from '../wrappers/TrivonaText';
import { letters } from './letters';
import { Pressing } from './Pressing';

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: rw(8),
    paddingHorizontal: rw(12),
    paddingVertical: rh(4),
    borderRadius: rw(4),
    backgroundColor: AppColors.pumpkinOrange,
  },
  text: letters('Bold', 13, '#fff'),
  alone: { flex: 1, textAlign: 'center' },
});

interface NormalBtnProps {
  text?: string;
  onPress?: () => void;
  /**
   * When false, the text fills the row and is centred in it.
   */
  withArrow?: boolean;
  /** The arrow's colour. */
  fill?: string;
  /**
   * May replace the arrow's default size. Its `fill` is overridden by the one above, and its
   * `style` is combined with the theme's, which comes last.
   */
  iconStyle?: IconProps;
  /**
   * Of the pressable area; the padding and background belong to the row, which
   * `contentContainerStyle` changes.
   */
  btnStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A small button with an arrow that points on. */
export const NormalBtn = memo((props: NormalBtnProps) => {
  const { text = '', withArrow = true, fill = '#fff', iconStyle } = props;
  // Read from the context, so a new theme value renders the button again in spite of `memo`.
  const { common } = use(ThemeContext);
  return (
    <Pressing onPress={props.onPress} style={props.btnStyle}>
      <TrivonaView style={[styles.row, props.contentContainerStyle]}>
        <TrivonaText style={[styles.text, !withArrow && styles.alone, props.textStyle]}>{text}</TrivonaText>
        {withArrow && (
          <SVG.BackButtonSVG
            width={rw(16)}
            height={rw(16)}
            {...iconStyle}
            fill={fill}
            style={[iconStyle?.style, common.reverse]}
          />
        )}
      </TrivonaView>
    </Pressing>
  );
});
