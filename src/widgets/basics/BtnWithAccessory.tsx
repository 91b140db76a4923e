/*
 * Draws a pressable button holding a single row: left picture, left element, text, right element,
 * right picture. Pictures come from a source and go through one local helper, while the elements
 * come from functions that the caller passes. The caller's styles are merged last, so they win
 * over the defaults, and the margin after the text depends on what was given for the right side.
 */
import type { ReactNode } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import {
  AppColors,
  type PictureSource,
  Responsive,
  TrivonaImage,
  type TrivonaImageProps,
  TrivonaText,
  TrivonaView,
} from '../../ui';
import { letters } from '../../ui/components/letters';
import { Pressing } from '../../ui/components/Pressing';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  button: {
    width: rw(77),
    height: rh(32),
    // Room for one line of text, however low the window is.
    minHeight: 22,
    justifyContent: 'center',
    borderRadius: rw(6),
    overflow: 'hidden',
    backgroundColor: 'rgba(255, 105, 4, 0.08)',
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  text: { ...letters('Bold', 12, AppColors.pumpkinOrange), marginEnd: rw(5) },
  last: { marginEnd: 0 },
  picture: { width: rw(14), height: rw(14) },
});

const nothing = () => null;

export interface BtnWithAccessoryProps {
  text?: string;
  onPress?: () => void;
  disable?: boolean;
  leftIcon?: PictureSource;
  rightIcon?: PictureSource;
  /** Draw an element on either side of the text. */
  leftVector?: () => ReactNode;
  rightVector?: () => ReactNode;
  /** Applies to both pictures. */
  leftIconResizeMode?: TrivonaImageProps['resizeMode'];
  containerStyle?: StyleProp<ViewStyle>;
  rowStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  leftIconStyle?: StyleProp<ImageStyle>;
  rightIconStyle?: StyleProp<ImageStyle>;
}

/** A small button with icons beside its text. Some callers stretch it into a whole row. */
export function BtnWithAccessory(props: BtnWithAccessoryProps) {
  // An absent vector becomes a function that returns null, so both can be called below without a
  // check.
  const { text = '', disable = false, leftVector = nothing, rightVector = nothing } = props;
  // Looks at the raw prop, because the default has already replaced an absent rightVector in the
  // local variable. When nothing follows the text, its end margin drops from rw(5) to 0; otherwise
  // that margin would push the text off centre.
  const endsWithText = !props.rightVector && props.rightIcon === undefined;
  // Gives false for an absent source, which React draws as nothing.
  const picture = (source: PictureSource | undefined, style: StyleProp<ImageStyle>) =>
    source !== undefined && (
      <TrivonaImage
        source={source}
        resizeMode={props.leftIconResizeMode ?? 'contain'}
        style={[styles.picture, style] as TrivonaImageProps['style']}
      />
    );
  return (
    <Pressing
      disabled={disable}
      style={[styles.button, props.containerStyle]}
      onPress={() => props.onPress?.()}
    >
      <TrivonaView style={[styles.row, props.rowStyle]}>
        {picture(props.leftIcon, props.leftIconStyle)}
        {leftVector()}
        <TrivonaText style={[styles.text, endsWithText && styles.last, props.titleStyle]}>{text}</TrivonaText>
        {rightVector()}
        {picture(props.rightIcon, props.rightIconStyle)}
      </TrivonaView>
    </Pressing>
  );
}
