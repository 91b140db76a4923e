declare global {
  namespace ReactNavigation {
    interface BodyRoutes {
      /** Values of the phone's health store. Only opened by links. */
      HealthScreen: undefined;
    }
  }
}

export {};
