// Expo's modules for the device, its network, secure storage and the like.
(phone, kit) => {
  const { expoModules } = kit;
  const { secure } = phone;
  const isIPhone = phone.platform === 'ios';
  const randomBytes = (length) => Uint8Array.from({ length }, () => Math.random() * 256);
  const uuid = () =>
    'xxxxxxxx-xxxx-4xxx-8xxx-xxxxxxxxxxxx'.replace(/x/g, () => Math.floor(Math.random() * 16).toString(16));
  kit.uuid = uuid;

  Object.assign(expoModules, {
    ExponentConstants: {
      executionEnvironment: 'standalone',
      manifest: '{"name":"Trivona","slug":"trivona"}',
      statusBarHeight: phone.insets.top,
      systemFonts: [],
      platform: { [phone.platform]: {} },
    },
    ExpoDevice: {
      isDevice: true,
      modelName: 'Phone',
      deviceType: 1,
      osName: isIPhone ? 'iOS' : 'Android',
      osVersion: isIPhone ? '17.4' : '13',
    },
    ExpoApplication: {
      applicationId: 'app.trivona',
      applicationName: 'Trivona',
      nativeApplicationVersion: phone.release.version,
      nativeBuildVersion: String(phone.release.build),
      androidId: 'phone',
      getInstallReferrerAsync: async () => {
        if (phone.referrer === undefined) throw new Error('The store has no referrer');
        return phone.referrer;
      },
    },
    ExpoLocalization: {
      getLocales: () => [
        phone.isRTL
          ? { languageTag: 'ar-EG', languageCode: 'ar', regionCode: 'EG', textDirection: 'rtl' }
          : { languageTag: 'en-GB', languageCode: 'en', regionCode: 'GB', textDirection: 'ltr' },
      ],
      getCalendars: () => [{ calendar: 'gregory', timeZone: 'Africa/Cairo' }],
    },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key) => secure[key] ?? null,
      setValueWithKeyAsync: async (text, key) => {
        secure[key] = text;
      },
      deleteValueWithKeyAsync: async (key) => {
        delete secure[key];
      },
    },
    ExpoNetwork: {
      getNetworkStateAsync: async () => ({ type: 'WIFI', isConnected: true, isInternetReachable: true }),
      getIpAddressAsync: async () => '10.0.0.2',
    },
    ExpoUpdates: {
      isEnabled: false,
      isEmbeddedLaunch: true,
      isUsingEmbeddedAssets: true,
      manifest: null,
      manifestString: null,
      localAssets: {},
      initialContext: {},
      reload: async () => phone.ask('restart'),
    },
    ExpoFontLoader: { getLoadedFonts: () => [] },
    ExpoAsset: { downloadAsync: async (url) => url },
    ExpoCrypto: {
      randomUUID: uuid,
      getRandomValues: (list) => {
        list.set(randomBytes(list.length));
        return list;
      },
      digestStringAsync: async (algorithm, text, { encoding }) =>
        phone.createHash(algorithm.replace('-', '')).update(text).digest(encoding),
      getRandomBytes: randomBytes,
      getRandomBytesAsync: async (length) => randomBytes(length),
    },
  });
};
