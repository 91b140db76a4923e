/**
 * Adds the screen to React Navigation's global route types, without parameters.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      NotificationsCenter: undefined;
    }
  }
}

/**
 * Makes this a module, which `declare global` requires.
 */
export {};
