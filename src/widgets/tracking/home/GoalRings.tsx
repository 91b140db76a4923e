/*
 * Maps the figures of the day to three rings and gives each its colour, title and press handler.
 * The rings are memoised, so the work here is to pass them plain numbers and handlers that keep
 * their identity, even if the parent sends a new `onPressSteps` at each render. Steps follow the
 * user's unit, and their ring is off without permission.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { METRIC_IDS, SCREEN_IDS } from '../../../api/metricIds';
import { translate } from '../../../i18n';
import { METRIC_CONFIGS } from '../../../services/metrics/catalogue';
import { State } from '../../../store/state';
import { Responsive, TrivonaView } from '../../../ui';
import type { DayFigures } from '../dayFigures';
import { ProgressGoalGear } from '../gauges/ProgressGoalGear';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    paddingVertical: rh(16),
    paddingHorizontal: rw(8),
  },
});

export interface GoalRingsProps {
  /**
   * May be a new object each time, because only single numbers from it reach the rings.
   */
  values: DayFigures;
  onPressSteps: () => void;
}

/** Today's workouts, meals and steps against their goals. A new value redraws its own ring only. */
export function GoalRings({ values, onPressSteps }: GoalRingsProps) {
  const navigation = useNavigation();
  const isPermitted = useSelector(State.isStepsPermitted);
  // Switches value and goal together, so that a distance is never measured against a number of
  // steps.
  const isDistance = useSelector(State.getStepsUnit) === METRIC_IDS.STEP_DISTANCE;
  const latest = useRef(onPressSteps);
  // Has no dependency list, so it runs after each commit and keeps the ref at the newest callback.
  useEffect(() => {
    latest.current = onPressSteps;
  });
  // The initialiser runs once, so the three handlers stay the same for as long as the component is
  // mounted. `steps` reads the ref when pressed, not when created, and so reaches the current
  // callback.
  const [press] = useState(() => ({
    workouts: () => navigation.navigate('WeightLoggingPerformance'),
    calories: () => navigation.navigate('NutrationExpanded'),
    steps: () => latest.current(),
  }));
  // With 2 workouts the first ring gets 2 of 2 and is full; with none it gets 0 of 0, which the
  // gear treats as empty.
  return (
    <TrivonaView style={styles.row}>
      <ProgressGoalGear
        isEnabled
        counterId="workouts"
        title={translate('FastWorkouts.workoutsFeed.screen.title')}
        themeColor={METRIC_CONFIGS[SCREEN_IDS.WORKOUTS].themeColor}
        // Workouts have no goal: the ring is full from the first one on.
        value={values.workoutsCount}
        goal={values.workoutsCount}
        onPress={press.workouts}
      />
      <ProgressGoalGear
        isEnabled
        counterId="calories"
        title={translate('Nutrition.titles.nutrition')}
        themeColor={METRIC_CONFIGS[SCREEN_IDS.NUT].themeColor}
        value={values.caloriesIntake}
        goal={values.caloriesIntakeGoal}
        onPress={press.calories}
      />
      <ProgressGoalGear
        isEnabled={isPermitted}
        counterId="steps"
        title={translate('GoalTracking.progress.steps.periodicComparisonTitle')}
        themeColor={METRIC_CONFIGS[METRIC_IDS.STEP_COUNT].themeColor}
        value={isDistance ? values.stepsDistance : values.stepsValue}
        goal={isDistance ? values.distanceGoal : values.stepsGoal}
        onPress={press.steps}
      />
    </TrivonaView>
  );
}
