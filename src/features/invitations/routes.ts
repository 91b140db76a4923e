/**
 * Makes the Invitation route, which takes no parameters, known to React Navigation's types.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Invitation: undefined;
    }
  }
}

/**
 * `declare global` is only allowed in a module, and this makes the file one.
 */
export {};
