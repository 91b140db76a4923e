/*
 * Shows the metrics of a program's journey side by side in a card, each as a circle that fills to
 * its percentage with its title below.
 */
import { StyleSheet } from 'react-native';
import type { ProgramJourney } from '../../../api/records';
import { AppColors, CardContainer, letters, Responsive, VirtualProgressCircle } from '../../../ui';

const { rw } = Responsive;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: 16,
    paddingHorizontal: 32,
  },
  percentage: letters('Bold', 20, '#383838'),
  title: letters('SemiBold', 13, AppColors.dimGray),
});

/**
 * Each pair holds a strong colour and the same one at a tenth of its opacity for the unfilled
 * part. The colours repeat by position: a fourth metric has position 3, and 3 % 3 = 0 gives it the
 * first pair again.
 */
const metricsColors = [
  { color: 'rgb(249, 200, 26)', unfilledColor: 'rgba(249, 200, 26, 0.1)' },
  { color: 'rgb(0, 200, 82)', unfilledColor: 'rgba(0, 200, 82, 0.1)' },
  { color: 'rgb(255, 126, 0)', unfilledColor: 'rgba(255, 126, 0, 0.1)' },
];

/** What the program is good for, in percent. */
export function JourneyMetrics({ metrics }: { metrics?: ProgramJourney['metrics'] | null }) {
  // Missing, null and empty metrics all end here, so no empty card appears. A metric without a
  // percentage is kept and counts as 0.
  if (!metrics?.length) return null;
  return (
    <CardContainer style={styles.card}>
      {metrics.map(({ title, percent = 0 }, position) => (
        <VirtualProgressCircle
          // biome-ignore lint/suspicious/noArrayIndexKey: they stay in place
          key={position}
          percentage={percent}
          time={3000}
          bottomText={title}
          style={{
            size: rw(72),
            thickness: 5,
            ...metricsColors[position % metricsColors.length],
            textStyle: styles.percentage,
            bottomTextStyle: styles.title,
          }}
        />
      ))}
    </CardContainer>
  );
}
