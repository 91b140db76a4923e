import { METRIC_IDS, SCREEN_IDS } from '../../../api/metricIds';
import type { ScreenProps } from '../../../runtime/routes';
import { METRIC_CONFIGS } from '../../../services/metrics/catalogue';
import { DayAndGoal } from './DayAndGoal';
import { MetricChart } from './MetricChart';
import { MetricComparison } from './MetricComparison';
import { ProgressExpandedContainer } from './ProgressExpandedContainer';
import { ShowInOverview } from './ShowInOverview';
import { useGoal } from './useGoal';
import { useMetricScreen } from './useMetricScreen';

const NUTRITION = METRIC_CONFIGS[SCREEN_IDS.NUT];

/** The calories eaten in a period. */
export function NutrationExpanded({ navigation }: ScreenProps<'NutrationExpanded'>) {
  const screen = useMetricScreen(SCREEN_IDS.NUT, NUTRITION);
  const { isDay, figures, gran } = screen;
  const need = useGoal(METRIC_IDS.CALORIES_NUT);
  const eaten = figures?.value ?? 0;
  // A day shows at most what the user needs. If that is 0, there is no limit.
  const value = isDay && need ? Math.min(eaten, need) : eaten;
  return (
    <ProgressExpandedContainer {...screen.frame} navigation={navigation}>
      <MetricComparison
        {...screen.metric}
        kind="nutrition"
        figures={figures && { ...figures, value }}
        goal={need}
      />
      <MetricChart {...screen.chart}>
        {isDay && <DayAndGoal value={value} goal={need} goalText={NUTRITION.dailyTargetText} gran={gran} />}
      </MetricChart>
      <ShowInOverview
        id={SCREEN_IDS.NUT}
        label={NUTRITION.showInOverViewText}
        tip={NUTRITION.willShowInOverViewText}
        onSwitch={screen.flipSuccess}
      />
    </ProgressExpandedContainer>
  );
}
