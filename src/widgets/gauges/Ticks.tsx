/*
 * Draws a column for each whole number from `min` to `max`, both included, and writes the number
 * under the large ticks. `LineGauge` mounts it for the sheets near the line, and the comparison by
 * content keeps sheets that are already there from being drawn again while the ruler scrolls.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { getIndianNumber } from '../../i18n';
import { AppColors, TrivonaText, TrivonaView } from '../../ui';
import { letters } from '../../ui/components/letters';
import { type Ruler, STEP } from './ruler';

export interface RulerStyles {
  container?: StyleProp<ViewStyle>;
  intervals?: StyleProp<ViewStyle>;
  interval?: StyleProp<ViewStyle>;
  small?: StyleProp<ViewStyle>;
  medium?: StyleProp<ViewStyle>;
  large?: StyleProp<ViewStyle>;
  intervalValue?: StyleProp<TextStyle>;
  centerline?: StyleProp<ViewStyle>;
}

/**
 * Wider than a tick, so the margins become negative to keep the number centred: -7 on each side
 * for a STEP of 8.
 */
const NUMBER_WIDTH = 22;
const tick = { width: 3, borderRadius: 1, backgroundColor: '#b1b1b1', opacity: 0.5 };

const styles = StyleSheet.create({
  interval: { width: STEP, alignItems: 'center' },
  small: { ...tick, height: 17 },
  large: { ...tick, height: 33 },
  number: {
    ...letters('Regular', 11, AppColors.dimGray),
    position: 'absolute',
    top: 40,
    width: NUMBER_WIDTH,
    marginHorizontal: (STEP - NUMBER_WIDTH) / 2,
    textAlign: 'center',
    opacity: 0.5,
  },
});

export interface TicksProps extends Ruler {
  mediumInterval: number;
  largeInterval: number;
  showRanges: boolean;
  styles: RulerStyles;
}

/**
 * Compares the content: callers may create their styles at each render, and drawing hundreds of ticks again would make
 * the ruler stutter.
 */
const isSame = (before: TicksProps, after: TicksProps) => JSON.stringify(before) === JSON.stringify(after);

export const Ticks = memo((props: TicksProps) => {
  const { min, max, mediumInterval, largeInterval, showRanges, styles: own } = props;
  return Array.from({ length: max - min + 1 }, (_, index) => {
    const value = min + index;
    // Goes by the value, not by its place in the sheet, so the pattern runs on across sheets.
    const isLarge = value % largeInterval === 0;
    // Without a style of its own a medium tick looks like a plain small one, as `own.small` isn't
    // used for it.
    const small = value % mediumInterval === 0 ? own.medium : own.small;
    return (
      <TrivonaView key={value} style={[styles.interval, own.interval]}>
        <TrivonaView style={isLarge ? [styles.large, own.large] : [styles.small, small]} />
        {isLarge && showRanges && (
          <TrivonaText style={[styles.number, own.intervalValue]}>{getIndianNumber(value)}</TrivonaText>
        )}
      </TrivonaView>
    );
  });
}, isSame);
