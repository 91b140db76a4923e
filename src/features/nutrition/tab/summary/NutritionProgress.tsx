/*
 * Draws a bar with a bubble that carries the eaten calories and moves along with them. Without
 * usable figures it renders nothing, and from the target on `ProgressCelebration` takes its place.
 * The props are plain values, so `memo` skips the render while they stay equal.
 */
import { memo } from 'react';
import { type DimensionValue, StyleSheet } from 'react-native';
import { counted, nounAfter, outOf, shownNumber } from '../../../../i18n';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../../ui';
import { ProgressBar } from '../../../../widgets/gauges';
import { ProgressCelebration } from './ProgressCelebration';

const { rh, rw } = Responsive;

/**
 * Height of the bar's box and of the bubble, and line height of its text, which centres the
 * number. Half of it rounds the ends.
 */
const BUBBLE = 18;
/** Percent. The bubble stops before the end of the bar, so that it stays on it. */
const WAY = 92;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(12),
    paddingVertical: rh(12),
    paddingHorizontal: rw(12),
    borderWidth: 1,
    borderRadius: 8,
    borderColor: COLORS.primary.elderWhite,
  },
  label: letters('Bold', 14, COLORS.text.t500),
  target: letters('Bold', 14, '#313131'),
  bar: { flex: 1, height: BUBBLE, justifyContent: 'center' },
  track: { width: '100%', backgroundColor: COLORS.primary.elderWhite },
  bubble: {
    position: 'absolute',
    minWidth: 26,
    height: BUBBLE,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: BUBBLE / 2,
  },
  value: { ...letters('Bold', 12, 'white'), lineHeight: BUBBLE },
});

interface NutritionProgressProps {
  label: string;
  currentProgress: number | null;
  progressLimit: number | null;
  /**
   * Colours both the bar and the bubble; green if it is left out.
   */
  progressBarColor?: string;
}

/** Shows how much of the day's calories was eaten, and praise once the goal is reached. */
export const NutritionProgress = memo((props: NutritionProgressProps) => {
  const { label, currentProgress, progressLimit } = props;
  const { progressBarColor = COLORS.green.g500 } = props;
  // Zero eaten passes and shows an empty bar, but a target of zero doesn't: there is nothing to
  // reach, and the division below needs another number.
  if (currentProgress === null || !progressLimit) return null;
  const target = counted(progressLimit, 'calorie');
  // Must come before the share is computed: it keeps the share below 1, and with that the bubble
  // within its way.
  if (currentProgress >= progressLimit) return <ProgressCelebration label={target} />;
  // 500 of 2000 gives 0.25: the bar is filled to 25 percent and the bubble starts at 0.25 * 92 =
  // 23 percent.
  const share = currentProgress / progressLimit;
  // Only for the texts; the share uses the exact value. The bubble is hidden from screen readers,
  // because the bar's label already contains this number.
  const eaten = Math.round(currentProgress);
  return (
    <TrivonaView style={styles.row}>
      <TrivonaText style={styles.label}>{label}</TrivonaText>
      <TrivonaView style={styles.bar}>
        <ProgressBar
          percentage={share * 100}
          label={`${label}: ${outOf(eaten, progressLimit)} ${nounAfter(progressLimit, 'calorie')}`}
          color={progressBarColor}
          height={4}
          style={styles.track}
        />
        <TrivonaView
          aria-hidden
          style={[
            styles.bubble,
            { start: `${share * WAY}%` as DimensionValue, backgroundColor: progressBarColor },
          ]}
        >
          <TrivonaText style={styles.value}>{shownNumber(eaten)}</TrivonaText>
        </TrivonaView>
      </TrivonaView>
      <TrivonaText style={styles.target}>{target}</TrivonaText>
    </TrivonaView>
  );
});
