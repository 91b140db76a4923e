/*
 * Shows one performance as a captioned value: an icon with the caption above, the value in a
 * tinted chip below.
 */
import { StyleSheet } from 'react-native';
import { AppColors, COLORS, letters, NewResponsive, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets';

const { rh, rw } = NewResponsive;

/**
 * `flexShrink` lets a long caption wrap beside the icon, and `alignSelf` keeps the chip as wide as
 * its text instead of stretching it over the column.
 */
const styles = StyleSheet.create({
  box: { gap: rh(4) },
  heading: { flexDirection: 'row', alignItems: 'center', gap: rw(6) },
  text: { ...letters('Regular', 14, COLORS.gray.g700), flexShrink: 1, textAlign: 'left' },
  chip: {
    alignSelf: 'flex-start',
    paddingHorizontal: rw(12),
    paddingVertical: rh(2),
    borderRadius: rw(8),
    backgroundColor: COLORS.orange.o50,
  },
  value: letters('Bold', 18, COLORS.gray.g900),
});

interface PerformanceDetailsProps {
  text: string;
  /**
   * Shown as it is, so number and unit must already be put together.
   */
  performance: string;
}

export const PerformanceDetails = ({ text, performance }: PerformanceDetailsProps) => (
  <TrivonaView style={styles.box}>
    <TrivonaView style={styles.heading}>
      <SVG.DumbbellIcon3 width={rw(18)} height={rw(18)} fill={AppColors.pumpkinOrange90} />
      <TrivonaText style={styles.text}>{text}</TrivonaText>
    </TrivonaView>
    <TrivonaView style={styles.chip}>
      <TrivonaText style={styles.value}>{performance}</TrivonaText>
    </TrivonaView>
  </TrivonaView>
);
