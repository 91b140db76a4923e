/*
 * Draws a ring filled to a percentage, with an optional text and children in its middle. It keeps
 * no state and doesn't animate, so an owner that wants movement passes a new `percentage` each
 * time. The whole circle is one element for screen readers, which get its label and value from
 * here and not from the parts inside.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { translate } from '../../i18n';
import { AppColors } from '../AppColors';
import { TrivonaView } from '../wrappers/plain';
import { Arc } from './Arc';
import { DirectedText } from './DirectedText';
import { letters } from './letters';

export interface CircleStyle {
  size?: number;
  thickness?: number;
  unfilledColor?: string;
  color?: string;
  textStyle?: StyleProp<TextStyle>;
}

const styles = StyleSheet.create({
  middle: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  text: { ...letters('Bold', 20, AppColors.semiBlack), textAlign: 'center' },
});

interface ProgressCircleProps {
  /** From 0 to 100. */
  percentage: number;
  style?: CircleStyle;
  /** What is in progress, for screen readers. */
  label?: string;
  /** What they hear in place of the percentage. */
  valueText?: string;
  /** In the middle. */
  text?: string;
  /**
   * Stacked below `text` if both are given.
   */
  children?: ReactNode;
}

/** The base of `RealProgressCircle` and `VirtualProgressCircle`. */
export function ProgressCircle({ percentage, style = {}, label, text, ...props }: ProgressCircleProps) {
  const { valueText, children } = props;
  // Defaults apply to each entry by itself, so a style with only a `color` keeps the size of 68.
  const { size = 68, thickness = 6, unfilledColor = '#f3f3f3', color = AppColors.pumpkinOrange } = style;
  // Screen readers get a whole number of at most 100: 37.5 is given as 38, and 104 as 100. The arc
  // gets the exact share, such as 0.375, without that limit. An empty `text` still counts as
  // given; only undefined leaves it out.
  return (
    <TrivonaView
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={label || translate('screen.progress')}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.min(Math.round(percentage), 100)}
      aria-valuetext={valueText}
      style={{ width: size, height: size }}
    >
      <Arc
        share={percentage / 100}
        size={size}
        thickness={thickness}
        color={color}
        unfilledColor={unfilledColor}
      />
      {(text !== undefined || children) && (
        <TrivonaView style={styles.middle}>
          {text !== undefined && <DirectedText style={[styles.text, style.textStyle]}>{text}</DirectedText>}
          {children}
        </TrivonaView>
      )}
    </TrivonaView>
  );
}
