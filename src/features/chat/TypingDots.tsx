/*
 * Shows that the trainer is typing, as a balloon of dots that each fade at their own pace and so
 * drift out of step. A screen reader meets the balloon as one element with one label.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { translate } from '../../i18n';
import { AppColors, fading, Responsive, TrivonaView } from '../../ui';

const { rw } = Responsive;

const styles = StyleSheet.create({
  balloon: {
    flexDirection: 'row',
    gap: rw(4),
    paddingHorizontal: rw(14),
    paddingVertical: rw(13),
    borderRadius: rw(18),
    backgroundColor: AppColors.fullwhite,
  },
  dot: { width: rw(7), height: rw(7), borderRadius: rw(4), backgroundColor: AppColors.gray90 },
});

/** For each dot, the lowest opacity and the milliseconds of each fade. */
const BEATS = [
  [0.2, 300],
  [0.3, 400],
  [0.4, 500],
];

function Dot({ low, time }: { low: number; time: number }) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    fading(opacity, 1, low, time);
    // Stops the animation when the dot unmounts, and before another one starts on the same value.
    return () => opacity.stopAnimation();
  }, [opacity, low, time]);
  return <Animated.View style={[styles.dot, { opacity }]} />;
}

/**
 * The times serve as keys, so no two beats may share one.
 */
export const TypingDots = () => (
  <TrivonaView accessible accessibilityLabel={translate('Chat.typing')} style={styles.balloon}>
    {BEATS.map(([low, time]) => (
      <Dot key={time} low={low} time={time} />
    ))}
  </TrivonaView>
);
