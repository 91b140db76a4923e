// The phone's model, screen and settings.
(phone, { modules, quiet }) => {
  const { insets, reactNativeVersion } = phone;
  const isIPhone = phone.platform === 'ios';
  // In layout points, not pixels. The window and the screen both get this size, so nothing is
  // taken off for system bars.
  const size = { width: phone.width, height: phone.height, scale: phone.scale, fontScale: 1 };
  // Physical pixels: a phone of 400 by 800 at scale 3 has 1200 by 2400. Android counts 160 dpi as
  // scale 1, so scale 3 gives 480.
  const pixels = {
    ...size,
    width: size.width * size.scale,
    height: size.height * size.scale,
    densityDpi: 160 * size.scale,
  };

  Object.assign(modules, {
    PlatformConstants: {
      getConstants: () =>
        isIPhone
          ? {
              reactNativeVersion,
              isTesting: false,
              interfaceIdiom: 'phone',
              osVersion: '17.4',
              systemName: 'iOS',
            }
          : {
              reactNativeVersion,
              isTesting: false,
              Version: 33,
              Release: '13',
              Model: 'Phone',
              Brand: 'Phone',
              Manufacturer: 'Phone',
              uiMode: 'normal',
            },
    },
    SourceCode: { getConstants: () => ({ scriptURL: 'file:///app.js' }) },
    DeviceInfo: {
      // On an iPhone the spread of `false` adds nothing, so the sizes in physical pixels exist on
      // Android alone.
      getConstants: () => ({
        isEdgeToEdge: true,
        Dimensions: {
          window: size,
          screen: size,
          ...(!isIPhone && { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels }),
        },
      }),
    },
    I18nManager: quiet({
      // Reads `phone.isRTL` at each call, so a later change of direction shows up the next time
      // the constants are asked for.
      getConstants: () => ({
        isRTL: phone.isRTL,
        doLeftAndRightSwapInRTL: true,
        localeIdentifier: phone.isRTL ? 'ar_EG' : 'en_GB',
      }),
      // Changes nothing here: the wish goes to `phone.ask`, and the constants above follow
      // `phone.isRTL`.
      forceRTL: (isRTL) => phone.ask('direction', isRTL),
    }),
    StatusBarManager: quiet({
      getConstants: () => ({ HEIGHT: insets.top }),
      getHeight: (tell) => tell({ height: insets.top }),
    }),
    Appearance: quiet({ getColorScheme: () => 'light' }),
    SettingsManager: quiet({ getConstants: () => ({ settings: {} }) }),
    RNCSafeAreaContext: {
      getConstants: () => ({
        initialWindowMetrics: { insets, frame: { x: 0, y: 0, width: size.width, height: size.height } },
      }),
    },
  });
};
