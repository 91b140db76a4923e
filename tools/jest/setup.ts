jest.mock('@react-native-async-storage/async-storage', () => {
  const store = require('@react-native-async-storage/async-storage/jest/async-storage-mock');
  const write = store.multiSet.getMockImplementation();
  // Phones throw at once if there is nothing to write.
  store.multiSet.mockImplementation((pairs: [string, string][]) => {
    if (!pairs.length) throw new Error('There are no pairs to write');
    return write(pairs);
  });
  return store;
});

jest.mock('expo-secure-store', () => {
  const kept = new Map<string, string>();
  /** Phones take no other characters, such as the "@" of `userKey`. */
  const valid = (key: string) => {
    if (!/^[\w.-]+$/.test(key)) throw new Error(`Invalid key ${key}`);
    return key;
  };
  return {
    getItemAsync: async (key: string) => kept.get(valid(key)) ?? null,
    setItemAsync: async (key: string, text: string) => void kept.set(valid(key), text),
    deleteItemAsync: async (key: string) => void kept.delete(valid(key)),
  };
});

jest.mock('expo-crypto', () => ({
  getRandomValues: <T extends Uint8Array>(array: T) =>
    require('node:crypto').webcrypto.getRandomValues(array),
  CryptoDigestAlgorithm: { SHA1: 'SHA-1' },
  digest: (algorithm: string, data: Uint8Array) =>
    require('node:crypto').webcrypto.subtle.digest(algorithm, data),
}));

// The real module's classes extend native ones, which don't exist here.
jest.mock('expo-audio', () => ({
  setAudioModeAsync: async () => undefined,
  createAudioPlayer: () => ({
    play: () => undefined,
    pause: () => undefined,
    remove: () => undefined,
    release: () => undefined,
    addListener: () => ({ remove: () => undefined }),
  }),
}));

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

// As on a new phone, whose user refuses notifications when asked.
jest.mock('expo-notifications', () => ({
  AndroidImportance: {},
  AndroidNotificationVisibility: {},
  SchedulableTriggerInputTypes: { DAILY: 'daily', DATE: 'date', TIME_INTERVAL: 'timeInterval' },
  setNotificationHandler: jest.fn(),
  setNotificationChannelAsync: jest.fn(async () => null),
  scheduleNotificationAsync: jest.fn(async () => ''),
  getAllScheduledNotificationsAsync: jest.fn(async () => []),
  getPresentedNotificationsAsync: jest.fn(async () => []),
  cancelScheduledNotificationAsync: jest.fn(async () => undefined),
  dismissNotificationAsync: jest.fn(async () => undefined),
  addNotificationReceivedListener: jest.fn(),
  addNotificationResponseReceivedListener: jest.fn(),
  getLastNotificationResponse: jest.fn(() => null),
  clearLastNotificationResponse: jest.fn(),
  getPermissionsAsync: jest.fn(async () => ({ granted: false, canAskAgain: true, status: 'undetermined' })),
  requestPermissionsAsync: jest.fn(async () => ({ granted: false, canAskAgain: false, status: 'denied' })),
}));

// `BackHandler.mockPressBack()` presses the back key. The newest listener is called first.
jest.mock('react-native/Libraries/Utilities/BackHandler', () => {
  const listeners: (() => boolean)[] = [];
  const BackHandler = {
    exitApp: () => undefined,
    addEventListener(_event: string, listener: () => boolean) {
      listeners.unshift(listener);
      return { remove: () => void listeners.splice(listeners.indexOf(listener), 1) };
    },
    mockPressBack: () => listeners.some((listener) => listener()),
  };
  return { __esModule: true, default: BackHandler };
});

// Some routes get functions as parameters on purpose: the navigation's state is never stored as text.
const { warn } = console;
console.warn = (...said) => {
  if (!String(said[0]).startsWith('Non-serializable values were found')) warn(...said);
};

// Node's TextDecoder replaces Expo's, the one that phones use: Expo's would take a tenth of the time of a test that
// loads a program.
Object.defineProperty(globalThis, 'TextDecoder', { value: require('node:util').TextDecoder });

// Replaces the preset's mock, which would store each of React's million calls.
performance.now = () => Date.now();
