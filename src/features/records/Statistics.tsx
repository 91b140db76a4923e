/*
 * Lays out one exercise's statistics as a scrolling page: first and last performance, the chart,
 * and common questions. All data and the state of the hint come from `useAnalyticsHook`; the
 * components here hold no state of their own. One unit, asked for once per render, goes to both
 * performances and to the chart, so that their numbers can be compared. While loading, a spinner
 * takes the place of the whole page.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { roundIfNeeded } from '../../helpers/numbers';
import { translate } from '../../i18n';
import {
  AppColors,
  CloseButton,
  COLORS,
  letters,
  NewResponsive,
  TrivonaLoading,
  TrivonaScrollView,
  TrivonaText,
  TrivonaView,
} from '../../ui';
import { SVG } from '../../ui/assets';
import { LineChart } from '../../widgets/charts';
import { LeaderRow } from './LeaderRow';
import { Questions } from './Questions';
import { useAnalyticsHook } from './useAnalyticsHook';

const { rw } = NewResponsive;

const styles = StyleSheet.create({
  loading: { flex: 1 },
  part: { padding: rw(16), gap: rw(12) },
  title: letters('Bold', 16, COLORS.gray.g800),
  note: letters('Regular', 13, COLORS.gray.g600),
  divider: { height: rw(8), backgroundColor: COLORS.gray.g100 },
  chart: { alignItems: 'center' },
  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(8),
    marginHorizontal: rw(16),
    paddingStart: rw(12),
    borderRadius: rw(12),
    backgroundColor: COLORS.orange.o50,
  },
  hintText: { ...letters('Regular', 14, COLORS.gray.g700), flex: 1, paddingVertical: rw(12) },
  close: { alignSelf: 'flex-start', padding: rw(12) },
});

/**
 * Both a missing value and 0 read '-- --', since 0 is falsy. With the unit "kg", 22.5 reads "22.5
 * kg".
 */
const Performance = ({ name, value, unit }: { name: string; value?: number; unit: string }) => (
  <LeaderRow icon="DumbbellIcon3" name={name} value={value ? `${roundIfNeeded(value)} ${unit}` : '-- --'} />
);

/**
 * Keeps no record of having been closed. `onClose` has to change the state from which the parent
 * decides whether to render it.
 */
const Hint = ({ onClose }: { onClose: () => void }) => (
  <TrivonaView style={styles.hint}>
    <SVG.InfoIcon width={rw(20)} height={rw(20)} fill={AppColors.pumpkinOrange90} />
    <TrivonaText style={styles.hintText}>{translate('weightLogging.analytics.tooltip', true)}</TrivonaText>
    <CloseButton size={rw(16)} color={COLORS.gray.g600} style={styles.close} onPress={onClose} />
  </TrivonaView>
);

/**
 * The component is wrapped in `memo`, so a parent's render reaches it only when one of these three
 * props has changed.
 */
interface StatisticsProps {
  workoutId: number;
  type?: string;
  /**
   * Renders nothing when true, yet the component stays mounted and its hook keeps running.
   */
  hideUI?: boolean;
}

/** How the user's performance in one exercise has developed. */
export const Statistics = memo(({ workoutId, type, hideUI = false }: StatisticsProps) => {
  // Has to stay above both early returns: React requires the same hooks in the same order on each
  // render, and `hideUI` or `loading` may change between two of them.
  const { typography, ...shown } = useAnalyticsHook({ workoutId, type });
  const { chartData, firstAndLastRecord } = shown;
  const unit = shown.unit();
  if (hideUI) return null;
  if (shown.loading)
    return <TrivonaLoading size="large" color={AppColors.pumpkinOrange90} style={styles.loading} />;
  // The hint needs two things: it hasn't been dismissed, and the chart has no labels. The chart
  // itself is drawn in either case, with empty lists if there are no values.
  return (
    <TrivonaScrollView>
      <TrivonaView style={styles.part}>
        <TrivonaText accessibilityRole="header" style={[styles.title, typography.alignStart]}>
          {translate('weightLogging.details', true)}
        </TrivonaText>
        <Performance
          name={translate('weightLogging.firstLogging')}
          value={firstAndLastRecord.first}
          unit={unit}
        />
        <Performance
          name={translate('weightLogging.endLogging')}
          value={firstAndLastRecord.last}
          unit={unit}
        />
      </TrivonaView>
      <TrivonaView style={styles.divider} />
      <TrivonaView style={styles.part}>
        <TrivonaText accessibilityRole="header" style={[styles.title, typography.alignStart]}>
          {translate('weightLogging.analyticsTitle', true)}
        </TrivonaText>
        <TrivonaText style={[styles.note, typography.alignStart]}>
          {translate('weightLogging.analytics.graphNote')}
        </TrivonaText>
      </TrivonaView>
      {!shown.isWorkoutLoggingToolTipHidden && !chartData.labels.length && (
        <Hint onClose={shown.onDismissToolTip} />
      )}
      <TrivonaView style={styles.chart}>
        <LineChart
          data={{ labels: chartData.labels, datasets: [{ data: chartData.values }] }}
          unit={unit}
          themeColor={AppColors.pumpkinOrange90}
          label={translate('weightLogging.analyticsTitle', true)}
        />
      </TrivonaView>
      <TrivonaView style={styles.divider} />
      <TrivonaView style={styles.part}>
        <Questions />
      </TrivonaView>
    </TrivonaScrollView>
  );
});
