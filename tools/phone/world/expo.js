// Makes Expo's modules known to the app.
(phone, { EventEmitter, NativeModule, SharedObject, SharedRef, expoModules, uuid }) => {
  const app = globalThis;

  /** Everything else exists, too: other functions resolve with undefined, and other classes are empty. */
  const expoModule = (name) => {
    const module = Object.assign(new NativeModule(), expoModules[name]);
    return new Proxy(module, {
      get: (own, key) => {
        if (key in own || typeof key !== 'string' || /^(then|toJSON|__.*)$/.test(key)) return own[key];
        return /^[A-Z]/.test(key) ? class extends SharedObject {} : async () => undefined;
      },
    });
  };
  const ABSENT = [
    'ExpoGo',
    'ExpoModulesCoreJSLogger',
    'ExpoObserve',
    'ExpoAppMetrics',
    'ExpoDomWebViewModule',
    'NativeModulesProxy',
    'EXDevLauncher',
  ];
  const found = {};
  const EVENTS = [
    'onLoadStart',
    'onProgress',
    'onError',
    'onLoad',
    'onDisplay',
    'onFirstFrameRender',
    'onFullscreenEnter',
    'onFullscreenExit',
    'onCameraReady',
    'onMountError',
    'onBarcodeScanned',
  ];
  const ATTRIBUTES = [
    'source',
    'contentFit',
    'contentPosition',
    'placeholder',
    'tintColor',
    'colors',
    'borderRadii',
    'startPoint',
    'endPoint',
    'locations',
    'player',
    'nativeControls',
  ];
  app.expo = {
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    uuidv4: uuid,
    uuidv5: uuid,
    reloadAppAsync: async () => phone.ask('restart'),
    getViewConfig: () => ({
      validAttributes: Object.fromEntries(ATTRIBUTES.map((name) => [name, true])),
      directEventTypes: Object.fromEntries(
        EVENTS.map((name) => [name.replace('on', 'top'), { registrationName: name }]),
      ),
    }),
    modules: new Proxy(
      {},
      {
        get: (_, name) => {
          if (typeof name !== 'string' || ABSENT.includes(name)) return undefined;
          found[name] ??= expoModule(name);
          return found[name];
        },
      },
    ),
  };
};
