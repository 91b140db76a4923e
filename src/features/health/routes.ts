declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** Values of the phone's health store. Only opened by links. */
      HealthScreen: undefined;
    }
  }
}

export {};
