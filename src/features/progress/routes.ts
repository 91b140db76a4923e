import type { BodyMeasure } from '../../api/metricIds';

declare global {
  namespace ReactNavigation {
    interface BodyRoutes {
      /** `activeTab`: the day (0), the measurements (1) or the photos (2). Undefined: the tab that was last open. */
      GoalTrackingPerUserSub: { activeTab?: number } | undefined;
      /** The same screen over the tabs. Only opened by links. */
      GoalTracking: undefined;
      /** All recorded values of one body measure. */
      MetricHistory: { metricId: BodyMeasure };
      NutrationExpanded: undefined;
      PerformanceBodyfat: undefined;
      /** The measurements over the tabs. Only opened by links. */
      PerformanceOverview: undefined;
      PerformanceWeight: undefined;
      StepsExpanded: undefined;
      /** After a level of the program. `level` and `program` are names, `sub_id` is the id of the user's program. */
      UserProgress: { level?: string; program?: string; sub_id?: number | string } | undefined;
      WaterExpanded: undefined;
      WorkoutExpanded: undefined;
    }
  }
}
