import { METRIC_IDS, SCREEN_IDS } from '../../../api/metricIds';
import type { ScreenProps } from '../../../runtime/routes';
import { METRIC_CONFIGS } from '../../../services/metrics/catalogue';
import { WorkoutsLabel } from '../../../widgets/tracking';
import { MetricChart } from './MetricChart';
import { MetricComparison } from './MetricComparison';
import { ProgressExpandedContainer } from './ProgressExpandedContainer';
import { ShowInOverview } from './ShowInOverview';
import { useGoal } from './useGoal';
import { useMetricScreen } from './useMetricScreen';

const WORKOUTS = METRIC_CONFIGS[SCREEN_IDS.WORKOUTS];

/** The exercises done in a period. */
export function WorkoutExpanded({ navigation }: ScreenProps<'WorkoutExpanded'>) {
  const { figures, metric, chart, frame, flipSuccess } = useMetricScreen(SCREEN_IDS.WORKOUTS, WORKOUTS);
  return (
    <ProgressExpandedContainer {...frame} navigation={navigation}>
      <MetricComparison {...metric} kind="workouts" goal={useGoal(METRIC_IDS.WORKOUT_COUNT)} />
      <MetricChart {...chart}>
        {figures && (
          <WorkoutsLabel
            caloriesCount={figures.workoutsCalories}
            workoutCount={figures.workoutsCount}
            duration={figures.workoutsTime}
          />
        )}
      </MetricChart>
      <ShowInOverview
        id={SCREEN_IDS.WORKOUTS}
        label={WORKOUTS.showInOverViewText}
        tip={WORKOUTS.willShowInOverViewText}
        onSwitch={flipSuccess}
      />
    </ProgressExpandedContainer>
  );
}
