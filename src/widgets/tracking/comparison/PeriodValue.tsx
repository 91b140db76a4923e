/*
 * Draws one column of the comparison: a label, the figure with its unit and, if asked for, a
 * progress bar. A value of 0 or less counts as not available: a text then takes the place of the
 * figure, and the bar is left out whatever the percentage.
 */
import { StyleSheet } from 'react-native';
import { roundIfNeeded } from '../../../helpers/numbers';
import type { Unit } from '../../../helpers/withUnit';
import { translate } from '../../../i18n';
import { AppColors, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { ProgressBar } from '../../gauges';
import { Figure } from '../Figure';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  column: { flex: 1, gap: rh(4) },
  label: { ...letters('Regular', 14, AppColors.dimGray), textAlign: 'left' },
  missing: { ...letters('SemiBold', 14, AppColors.dimGray), textAlign: 'left' },
  bar: { maxWidth: '100%' },
});

interface PeriodValueProps {
  label?: string;
  /**
   * Rounded here for display, so the caller can pass the raw number.
   */
  value: number;
  gran?: Unit;
  color?: string;
  /**
   * Goes to the bar alone; the figure takes `color`.
   */
  barColor?: string;
  /** How far the bar is filled. Without it there is no bar. */
  percentage?: number;
}

/**
 * The bar depends on `percentage` being undefined, not on its being falsy, so 0 percent still
 * draws one.
 */
export const PeriodValue = ({
  label,
  value,
  gran,
  color = 'black',
  barColor,
  percentage,
}: PeriodValueProps) => (
  <TrivonaView style={styles.column}>
    <TrivonaText style={styles.label}>{label}</TrivonaText>
    {value > 0 ? (
      <Figure value={roundIfNeeded(value)} gran={gran} size={26} granSize={14} color={color} />
    ) : (
      <TrivonaText style={styles.missing}>{translate('GoalTracking.common.notAvailable')}</TrivonaText>
    )}
    {value > 0 && percentage !== undefined && (
      <ProgressBar
        label={label}
        percentage={percentage}
        color={barColor}
        width={rw(150)}
        height={rh(9)}
        style={styles.bar}
      />
    )}
  </TrivonaView>
);
