import type { BodyMeasure } from '../../api/metricIds';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** The day, the measurements (1) or the photos (2); without a number, what was open last. */
      GoalTrackingPerUserSub: { activeTab?: number } | undefined;
      /** The same page over the tabs. Only links lead there. */
      GoalTracking: undefined;
      /** What was recorded of one measure of the body. */
      MetricHistory: { metricId: BodyMeasure };
      NutrationExpanded: undefined;
      PerformanceBodyfat: undefined;
      /** The measurements over the tabs. Only links lead there. */
      PerformanceOverview: undefined;
      PerformanceWeight: undefined;
      StepsExpanded: undefined;
      /** After a level of the program: its name, the program's, and the subscription. */
      UserProgress: { level?: string; program?: string; sub_id?: number | string } | undefined;
      WaterExpanded: undefined;
      WorkoutExpanded: undefined;
    }
  }
}
