import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../i18n';
import { windowSize } from '../../platform/window';
import { TrivonaView } from '../../ui';

const BLUE = '#28cbff';
/** The width of a circle and the gap after it. */
const ROOM = 34.5;
const SIZE = 26;
const PARTS = Math.round(windowSize().width / ROOM);
/** The share from which each circle is filled, from the start of the row. The row fills from its end. */
const THRESHOLDS = Array.from({ length: PARTS - 1 }, (_, index) => (PARTS - index) / PARTS);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  circle: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    borderWidth: 1,
    borderColor: BLUE,
    backgroundColor: 'white',
  },
});

interface WaterProgressBarProps {
  value?: number;
  goal?: number;
  /** Only used without `value` and `goal`. */
  percentage?: number;
  color?: string;
}

/** A row of circles that shows how much of the day's water the user has drunk. */
export const WaterProgressBar = memo((props: WaterProgressBarProps) => {
  const { value = 0, goal = 0, percentage = 0, color = BLUE } = props;
  const share = Math.round((value || goal ? value / goal : percentage / 100) * 10) / 10;
  return (
    <TrivonaView
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={translate('screen.progress')}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.min(share, 1) * 100}
      style={styles.row}
    >
      {THRESHOLDS.map((threshold) => (
        <TrivonaView
          key={threshold}
          style={[styles.circle, share >= threshold && { backgroundColor: color }]}
        />
      ))}
    </TrivonaView>
  );
});
