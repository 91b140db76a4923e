/*
 * Lays out the water screen from the figures of one hook, `useMetricScreen`, which supplies the
 * props of the frame, the comparison and the chart. Saving a new goal and switching the card in
 * the overview both report back through the same `flipSuccess`.
 */
import { METRIC_IDS, SCREEN_IDS } from '../../../api/metricIds';
import type { ScreenProps } from '../../../runtime/routes';
import { METRIC_CONFIGS } from '../../../services/metrics/catalogue';
import { DayAndGoal } from '../expanded/DayAndGoal';
import { MetricChart } from '../expanded/MetricChart';
import { MetricComparison } from '../expanded/MetricComparison';
import { ProgressExpandedContainer } from '../expanded/ProgressExpandedContainer';
import { ShowInOverview } from '../expanded/ShowInOverview';
import { useGoal } from '../expanded/useGoal';
import { useMetricScreen } from '../expanded/useMetricScreen';
import { WaterGoalModel } from './WaterGoalModel';

const WATER = METRIC_CONFIGS[SCREEN_IDS.WATER];

/** The water drunk in a period, and the daily goal. */
export function WaterExpanded({ navigation }: ScreenProps<'WaterExpanded'>) {
  // The goal is for a single day, so it's drawn in the chart only while `isDay` holds. `figures`
  // may still be missing then, and the amount shows as 0.
  const { isDay, figures, gran, metric, chart, frame, flipSuccess } = useMetricScreen(
    SCREEN_IDS.WATER,
    WATER,
  );
  // Shared by the comparison and the day's figure, so that both measure against the same goal.
  const goal = useGoal(METRIC_IDS.WATER_LITERS);
  return (
    <ProgressExpandedContainer {...frame} navigation={navigation}>
      <MetricComparison {...metric} kind="water" goal={goal} />
      <MetricChart {...chart}>
        {isDay && (
          <DayAndGoal value={figures?.value ?? 0} goal={goal} goalText={WATER.dailyTargetText} gran={gran} />
        )}
      </MetricChart>
      <WaterGoalModel onSave={flipSuccess} />
      <ShowInOverview
        id={SCREEN_IDS.WATER}
        label={WATER.showInOverViewText}
        tip={WATER.willShowInOverViewText}
        onSwitch={flipSuccess}
      />
    </ProgressExpandedContainer>
  );
}
