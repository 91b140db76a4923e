declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** Every badge, earned or not. */
      Achievements: undefined;
    }
  }
}

export {};
