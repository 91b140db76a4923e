/*
 * Shows a share by sliding a fill as long as the track, which cuts off what sticks out. Each new
 * share becomes the target of a spring, and the measured length of the track turns the share into
 * a distance.
 */
import { memo, useEffect, useState } from 'react';
import { Animated, type DimensionValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { translate } from '../../i18n';
import { direction } from '../../platform/direction';
import { AppColors, TrivonaView } from '../../ui';
import { useNativeDriver } from '../../ui/windows/animations';

const WIDTH = 200;

const styles = StyleSheet.create({
  track: { height: 6, borderRadius: 4, overflow: 'hidden', backgroundColor: '#f3f3f3' },
  fill: { position: 'absolute', inset: 0, borderRadius: 4 },
});

export interface ProgressBarProps {
  /** From 0 to 100. `value` and `goal` win over it. */
  percentage?: number;
  goal?: number;
  value?: number;
  /** What the bar shows, for screen readers. */
  label?: string;
  color?: string;
  width?: number;
  height?: DimensionValue;
  style?: StyleProp<ViewStyle>;
}

/**
 * A `value` or `goal` of 0 leaves the percentage to decide: 0 of 8 with a percentage of 40 gives
 * 0.4. Without a `value`, a goal of 1 gives 0.5. What isn't a number becomes 0.
 */
function shareOf({ percentage, goal, value = 0.5 }: ProgressBarProps): number {
  const share = value && goal ? value / goal : (percentage ?? 0) / 100;
  return Math.min(Math.max(share || 0, 0), 1);
}

export const ProgressBar = memo((props: ProgressBarProps) => {
  const { color = AppColors.pumpkinOrange, width = WIDTH, height, style } = props;
  const share = shareOf(props);
  const [length, setLength] = useState(width);
  // Begins at the first share, so only later changes move the bar.
  const [filled] = useState(() => new Animated.Value(share));
  useEffect(() => {
    const run = Animated.spring(filled, { toValue: share, bounciness: 0, useNativeDriver });
    run.start();
    return () => run.stop();
  }, [share, filled]);
  // An empty bar is moved out by its whole length, towards the side where reading starts. At a
  // length of 200, a share of 0.25 puts it at -150, or at 150 from right to left.
  const hidden = direction.isRightToLeft() ? length : -length;
  const translateX = filled.interpolate({ inputRange: [0, 1], outputRange: [hidden, 0] });
  return (
    <TrivonaView
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={props.label || translate('screen.progress')}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(share * 100)}
      style={[styles.track, { width }, height !== undefined && { height }, style]}
      onLayout={({ nativeEvent }) => setLength(nativeEvent.layout.width)}
    >
      <Animated.View style={[styles.fill, { backgroundColor: color, transform: [{ translateX }] }]} />
    </TrivonaView>
  );
});
