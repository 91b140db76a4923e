import { StyleSheet } from 'react-native';
import { outOf } from '../../i18n';
import { AppColors } from '../AppColors';
import { TrivonaView } from '../wrappers/plain';

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', gap: 6, paddingTop: 16, paddingBottom: 4 },
  dot: { width: 10, height: 3, borderRadius: 5, backgroundColor: '#e5e5e5' },
  activeDot: { width: 16, backgroundColor: AppColors.pumpkinOrange },
});

/** One dot for each item of a row. `active` counts from 0. */
export const PageDots = ({ count, active }: { count: number; active: number }) => (
  <TrivonaView
    accessible
    accessibilityRole="image"
    accessibilityLabel={outOf(active + 1, count)}
    style={styles.dots}
  >
    {Array.from({ length: count }, (_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: dots only differ in their place
      <TrivonaView key={index} style={[styles.dot, index === active && styles.activeDot]} />
    ))}
  </TrivonaView>
);
