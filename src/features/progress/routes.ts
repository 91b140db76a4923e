declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** The day, the measurements (1) or the photos (2); without a number, what was open last. */
      GoalTrackingPerUserSub: { activeTab?: number } | undefined;
      /** The same page over the tabs. Only links lead there. */
      GoalTracking: undefined;
      NutrationExpanded: undefined;
      StepsExpanded: undefined;
      WaterExpanded: undefined;
      WorkoutExpanded: undefined;
    }
  }
}

export {};
