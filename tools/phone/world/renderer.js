// The globals that React Native's renderer needs, besides the modules.
(phone) => {
  const app = globalThis;
  app.calls = {};
  Object.assign(app, {
    RN$Bridgeless: true,
    RN$enableMicrotasksInReact: true,
    RN$registerCallableModule: (name, create) => {
      // Keeps the function that makes the module, not the module itself: whoever takes an entry
      // from `calls` has to call it first.
      app.calls[name] = create;
    },
    RN$handleException: (problem) => {
      phone.report(problem);
      // Tells React Native that the problem has been dealt with, so it doesn't handle it a second
      // time.
      return true;
    },
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => [],
    __nativeComponentRegistry__hasComponent: () => true,
    nativeFabricUIManager: {
      // A layout animation counts as finished at once, so code that waits for its end goes on.
      configureNextLayoutAnimation: (_config, done) => done?.(),
      sendAccessibilityEvent: (view, type) => {
        if (type === 'focus') phone.focusReader(view);
      },
      setNativeProps() {},
      findNodeAtPoint: (_view, _x, _y, tell) => tell(null),
      // Only called for views that have been removed.
      findShadowNodeByTag_DEPRECATED: () => null,
      compareDocumentPosition: () => 0,
      unstable_DefaultEventPriority: 32,
      unstable_DiscreteEventPriority: 2,
      unstable_ContinuousEventPriority: 8,
      unstable_IdleEventPriority: 268435456,
      // The same number as the default priority above, so an update counts as neither a tap nor a
      // scroll.
      unstable_getCurrentEventPriority: () => 32,
      ...phone.views,
    },
  });
};
