// Modules that lead out of the app: links, sharing, alerts, permissions and health stores.
(phone, { expoModules, modules, quiet }) => {
  const app = globalThis;
  const links = quiet({
    getInitialURL: async () => phone.startLink ?? null,
    canOpenURL: async () => true,
    openURL: async (url) => {
      phone.ask('open', url);
      return true;
    },
  });

  expoModules.ExpoSharing = {
    shareAsync: async (uri, options) => phone.ask('share', { uri, ...options }),
  };
  Object.assign(modules, {
    IntentAndroid: links,
    LinkingManager: links,
    DialogManagerAndroid: quiet({
      getConstants: () => ({
        buttonClicked: 'buttonClicked',
        dismissed: 'dismissed',
        buttonPositive: -1,
        buttonNegative: -2,
        buttonNeutral: -3,
      }),
      showAlert: (alert) => phone.ask('alert', alert),
    }),
    AlertManager: quiet({ alertWithArgs: (alert) => phone.ask('alert', alert) }),
    ShareModule: quiet({
      share: async (content) => {
        phone.ask('share', content);
        return { action: 'sharedAction' };
      },
    }),
    ActionSheetManager: quiet({
      getConstants: () => ({}),
      showShareActionSheetWithOptions: (content, _fail, done) => {
        phone.ask('share', content);
        done(true, null);
      },
    }),
    PermissionsAndroid: quiet({
      checkPermission: async () => true,
      requestPermission: async () => 'granted',
      requestMultiplePermissions: async () => ({}),
    }),
    DeviceEventManager: quiet({ invokeDefaultBackPressHandler: () => phone.ask('leave') }),
    HealthConnect: quiet({
      getSdkStatus: async () => 3,
      initialize: async () => true,
      getGrantedPermissions: async () => [],
      requestPermission: async () => [],
      readRecords: async () => ({ records: [] }),
      aggregateRecord: async () => ({}),
    }),
    // Apple's health store is available, and empty.
    NitroModules: quiet({
      install: () => {
        app.NitroModulesProxy = quiet({
          version: 'unknown',
          createHybridObject: () =>
            quiet({ isHealthDataAvailable: () => true, isHealthDataAvailableAsync: async () => true }),
        });
      },
    }),
    RNCWebViewModule: quiet(),
    RNViewShot: quiet({ captureRef: async () => 'file:///picture.jpg' }),
    ToastAndroid: quiet({ getConstants: () => ({}) }),
  });
};
