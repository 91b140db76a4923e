declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** What the phone's health store holds. Only links lead there. */
      HealthScreen: undefined;
    }
  }
}

export {};
