// React Native's own modules, and AsyncStorage.
(phone, { modules, quiet }) => {
  const app = globalThis;
  const { later, stored } = phone;
  // If this function exists, React Native sends all commands in one list instead.
  const animations = quiet({ ...phone.animations, queueAndExecuteBatchedOperations: undefined });

  Object.assign(modules, {
    NativeReactNativeFeatureFlagsCxx: quiet(),
    NativeMicrotasksCxx: { queueMicrotask: app.queueMicrotask },
    NativeDOMCxx: quiet({
      linkRootNode: (tag) => ({ tag: -tag }),
      isConnected: () => true,
      getChildNodes: () => [],
      getBorderWidth: () => [0, 0, 0, 0],
      getTagName: () => 'RN:View',
      ...phone.measuring,
    }),
    NativeAnimatedModule: animations,
    NativeAnimatedTurboModule: animations,
    AppState: quiet({
      getConstants: () => ({ initialAppState: 'active' }),
      // Answers through a timer, so the callback runs after the caller has finished its own step.
      getCurrentAppState: (tell) => later(() => tell({ app_state: 'active' }), 0),
    }),
    ExceptionsManager: quiet({ reportException: phone.report }),
    UIManager: quiet({
      getConstants: () => ({}),
      getConstantsForViewManager: () => ({}),
      getDefaultEventTypes: () => [],
    }),
    ImageLoader: quiet({
      getSize: async () => [320, 240],
      prefetchImage: async () => true,
      queryCache: async () => ({}),
    }),
    AccessibilityInfo: quiet({
      isReduceMotionEnabled: (tell) => tell(false),
      // Whether a screen reader is on. Android asks this module, iOS the one below, so both take
      // it from `phone.isRead`.
      isTouchExplorationEnabled: (tell) => tell(phone.isRead),
      announceForAccessibility: phone.say,
    }),
    AccessibilityManager: quiet({
      getCurrentReduceMotionState: (tell) => tell(false),
      getCurrentVoiceOverState: (tell) => tell(phone.isRead),
      announceForAccessibilityWithOptions: phone.say,
    }),
    RNCAsyncStorage: {
      // Gives a pair for each key in the order asked, with null for a key that isn't stored. The
      // values are read when the timer fires, so a write made in between is already seen.
      multiGet: (keys, tell) =>
        later(
          () =>
            tell(
              null,
              keys.map((key) => [key, stored[key] ?? null]),
            ),
          2,
        ),
      multiSet: (pairs, tell) => {
        // Stores the texts at once; the callback alone waits. A `getAllKeys` right after this call
        // therefore lists the new keys before the app is told that they are saved.
        for (const [key, text] of pairs) stored[key] = text;
        later(() => tell(null), 2);
      },
      multiRemove: (keys, tell) => {
        for (const key of keys) delete stored[key];
        later(() => tell(null), 2);
      },
      getAllKeys: (tell) => tell(null, Object.keys(stored)),
    },
  });
  // React Native throws when a module that it requires is null. These need no behaviour here, but
  // they have to exist.
  for (const name of [
    'Networking',
    'Vibration',
    'Clipboard',
    'SegmentFetcher',
    'DevSettings',
    'SoundManager',
    'KeyboardObserver',
    'HeadlessJsTaskSupport',
    'FrameRateLogger',
  ])
    modules[name] = quiet();
  // Looks the name up at each call, so modules that are put into `modules` later are found too. An
  // unknown name gives null, by which React Native knows that a module is missing.
  app.__turboModuleProxy = (name) => modules[name] ?? null;
  app.nativeModuleProxy = new Proxy({}, { get: (_, name) => modules[name] });
};
