import { createService } from '../../service';
import type { SampleName } from '../../service/types';

// Otherwise the testing library registers a clean-up whenever it is loaded, even in the middle of a test.
process.env.RNTL_SKIP_AUTO_CLEANUP = 'true';

type Library = typeof import('@testing-library/react-native/pure');
type Element = ReturnType<Library['screen']['getByText']>;
type Listener = (state: { isConnected: boolean }) => void;

/** What outlives a run of the app: the phone's stores, its connection, and the clock. */
const stored = new Map<string, string>();
const secured = new Map<string, string>();
/** The scheduled notifications, by identifier: the title, and the local time of one that comes only once. */
const scheduled = new Map<string, string>();
/** By path; the contents are missing. */
const files = new Map<string, string>();
const line = { isConnected: true, listeners: new Set<Listener>() };
/** The listeners for the app going into the background or coming back. */
const followers = new Set<(state: string) => void>();

/** One run of the app. Once it is over, nothing from it reaches the phone or the service. */
interface Life {
  isOver: boolean;
  library: Library;
}
let life: Life | undefined;

const never = () => new Promise<never>(() => undefined);

/** How many more changes of stored data, on the phone or on the service, the app may make before it is ended. */
let stepsLeft = Number.POSITIVE_INFINITY;

/** Ends the app after this many changes of stored data. The next start removes the limit. */
export function endAfter(steps: number): void {
  stepsLeft = steps;
}

/** Called before each change, and again before the app gets the service's answer to it. */
function countStep(own?: Life): void {
  if (!own || own.isOver) return;
  if (stepsLeft) stepsLeft -= 1;
  else own.isOver = true;
}

/** A store of the phone for the current run of the app. Once that is over, its calls never settle. */
function storeOf(texts: Map<string, string>) {
  const own = life;
  const alive = async <Answer>(answer: () => Answer) => (own?.isOver ? never() : answer());
  return {
    get: (key: string) => alive(() => texts.get(key) ?? null),
    async set(...pairs: [string, string][]): Promise<void> {
      if (texts !== files && pairs.some(([key, text]) => texts.get(key) !== text)) countStep(own);
      return alive(() => {
        for (const [key, text] of pairs) texts.set(key, text);
      });
    },
    async remove(key: string): Promise<void> {
      if (texts !== files && texts.has(key)) countStep(own);
      return alive(() => void texts.delete(key));
    },
    keys: () => alive(() => [...texts.keys()]),
  };
}

jest.doMock('@react-native-async-storage/async-storage', () => {
  const { get, set, remove, keys } = storeOf(stored);
  return {
    __esModule: true,
    default: {
      getItem: get,
      setItem: (key: string, text: string) => set([key, text]),
      removeItem: remove,
      getAllKeys: keys,
      multiGet: (keys: string[]) => Promise.all(keys.map(async (key) => [key, await get(key)])),
      // All pairs are written, or none. Phones throw at once if there are none.
      multiSet(pairs: [string, string][]) {
        if (!pairs.length) throw new Error('There are no pairs to write');
        return set(...pairs);
      },
    },
  };
});
jest.doMock('expo-secure-store', () => {
  const { get, set, remove } = storeOf(secured);
  return {
    getItemAsync: get,
    setItemAsync: (key: string, text: string) => set([key, text]),
    deleteItemAsync: remove,
  };
});
const quietNotifications = jest.requireMock('expo-notifications');
jest.doMock('expo-notifications', () => {
  const { set, remove } = storeOf(scheduled);
  return {
    ...quietNotifications,
    getDevicePushTokenAsync: async () => ({ data: PUSH_TOKEN }),
    scheduleNotificationAsync: ({
      identifier,
      content,
      trigger,
    }: {
      identifier: string;
      content: { title: string };
      trigger: { date?: number };
    }) => set([identifier, [content.title, trigger.date && new Date(trigger.date).toString()].join(' ')]),
    getAllScheduledNotificationsAsync: async () =>
      [...scheduled.keys()].map((identifier) => ({ identifier, content: {} })),
    cancelScheduledNotificationAsync: remove,
  };
});
jest.doMock('expo-file-system/legacy', () => {
  const { set, remove } = storeOf(files);
  const FileSystemSessionType = { BACKGROUND: 0, FOREGROUND: 1 };
  return {
    FileSystemSessionType,
    cacheDirectory: 'file:///caches/',
    getInfoAsync: async (uri: string) => ({ exists: files.has(uri) }),
    makeDirectoryAsync: async () => undefined,
    moveAsync: async ({ from, to }: { from: string; to: string }) => {
      if (!files.has(from)) throw new Error(`There is no file ${from}`);
      await remove(from);
      await set([to, '']);
    },
    deleteAsync: async (uri: string) => {
      for (const name of files.keys()) if (`${name}/`.startsWith(`${uri}/`)) await remove(name);
    },
    createDownloadResumable: (_address: string, uri: string, { sessionType = 0 }) => ({
      downloadAsync: async () => {
        // In the background, iPhones go on trying until there is a connection.
        if (!line.isConnected && sessionType === FileSystemSessionType.BACKGROUND) return never();
        if (!line.isConnected) throw new Error('No connection');
        await set([uri, '']);
        return { status: 200 };
      },
      cancelAsync: async () => undefined,
    }),
  };
});
jest.doMock('expo-network', () => ({
  getNetworkStateAsync: async () => ({ isConnected: line.isConnected }),
  addNetworkStateListener(listener: Listener) {
    line.listeners.add(listener);
    return { remove: () => line.listeners.delete(listener) };
  },
}));
jest.doMock('react-native/Libraries/AppState/AppState', () => ({
  __esModule: true,
  default: {
    currentState: 'active',
    addEventListener(_: string, follower: (state: string) => void) {
      followers.add(follower);
      return { remove: () => followers.delete(follower) };
    },
  },
}));
jest.doMock('../platform/Video', () => ({ Video: 'Video' }));

export const PUSH_TOKEN = 'PUSH';

export const service = createService();

// Taken before the app replaces it by its own, which waits for the fake clock.
const { setImmediate: soon } = globalThis;
const settle = async () => {
  for (let i = 0; i < 20; i++) await new Promise((go) => soon(go));
};

/** Starts a fake clock without any timers. What the service needs for its answers stays real. */
const beginTime = (now: number) =>
  jest.useFakeTimers({ now, doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });

/** Lets time pass: at first second by second, since what is rendered starts new timers, then all at once. */
export async function wait(seconds: number): Promise<void> {
  for (let passed = 0, step = 1; passed < seconds; passed += step) {
    step = passed < 10 ? Math.min(1, seconds - passed) : seconds - passed;
    await life?.library.act(async () => {
      await settle();
      await jest.advanceTimersByTimeAsync(step * 1000);
      await settle();
    });
  }
}

/** For changes that a test makes by the app's own code. */
export async function act(work: () => unknown): Promise<void> {
  await life?.library.act(async () => void (await work()));
}

/** Starts the whole app with what is stored on the phone. */
export async function startApp(): Promise<void> {
  jest.resetModules();
  endAfter(Number.POSITIVE_INFINITY);
  const own: Life = { isOver: false, library: undefined as never };
  life = own;
  // The testing library would reset a fake clock when it loads.
  const now = Date.now();
  jest.useRealTimers();
  own.library = require('@testing-library/react-native/pure');
  beginTime(now);
  const { createElement } = require('react');
  require('../platform/http').replaceFetch(async (...request: Parameters<typeof service.fetch>) => {
    const isChange = (request[1]?.method ?? 'GET') !== 'GET' && !String(request[0]).includes('/analytics/');
    if (isChange && line.isConnected) countStep(own);
    if (own.isOver) return never();
    if (!line.isConnected) throw new TypeError('Failed to fetch');
    const answer = await service.fetch(...request);
    if (isChange) countStep(own);
    return own.isOver ? never() : answer;
  });
  const { CodePushRoot } = require('./CodePushRoot');
  own.library.render(createElement(CodePushRoot));
  for (let seconds = 0; !names().length && seconds < 20; seconds++) await wait(1);
  await wait(2);
}

/** Ends the app without any notice, as a phone does. */
export function killApp(): void {
  if (life) life.isOver = true;
  line.listeners.clear();
  followers.clear();
  // Both keep references to the run that has used them: a hundred megabytes each time.
  jest.clearAllMocks();
  Reflect.deleteProperty(globalThis, Symbol.for('react-redux-context'));
  beginTime(Date.now());
}

export async function setLine(isConnected: boolean): Promise<void> {
  line.isConnected = isConnected;
  await life?.library.act(async () => {
    for (const listener of line.listeners) listener({ isConnected });
  });
  await wait(3);
}

/** Puts the app into the background for this long, and brings it back. */
export async function beElsewhere(seconds: number): Promise<void> {
  const tell = (state: string) =>
    life?.library.act(async () => {
      for (const follower of followers) follower(state);
    });
  await tell('background');
  await wait(seconds);
  await tell('active');
  await wait(3);
}

const PRESSABLE = /^(button|radio|checkbox|link|tab)$/;

const isHidden = ({ props }: Element) =>
  props.accessibilityElementsHidden ||
  props.importantForAccessibility === 'no-hide-descendants' ||
  props['aria-hidden'] ||
  props.style?.display === 'none';

const textOf = (node: Element | string): string =>
  typeof node === 'string' ? node : node.children.map(textOf).filter(Boolean).join(' ');

/** Everything that can be pressed, by name, the topmost last. */
function pressable(): Map<string, Element> {
  const found = new Map<string, Element>();
  const look = (node: Element | string): void => {
    if (typeof node === 'string') return;
    if (typeof node.type === 'string') {
      if (isHidden(node)) return;
      if (PRESSABLE.test(node.props.accessibilityRole ?? node.props.role)) {
        const name = node.props.accessibilityLabel ?? textOf(node);
        found.delete(name);
        found.set(name, node);
      }
    }
    node.children.forEach(look);
  };
  if (life) look(life.library.screen.UNSAFE_root);
  return found;
}
export const names = () => [...pressable().keys()];

const matches = (name: string, wanted: string | RegExp) =>
  typeof wanted === 'string' ? name === wanted : wanted.test(name);

export const isThere = (wanted: string | RegExp) => names().some((name) => matches(name, wanted));

export async function press(wanted: string | RegExp, seconds = 1): Promise<void> {
  const shown = pressable();
  const name = [...shown.keys()].findLast((one) => matches(one, wanted));
  if (name === undefined)
    throw new Error(`Nobody can press "${wanted}", but ${[...shown.keys()].join(' | ')}`);
  life?.library.fireEvent.press(shown.get(name) as Element);
  await wait(seconds);
}

export async function pressBackKey(): Promise<void> {
  await life?.library.act(async () => require('react-native').BackHandler.mockPressBack());
  await wait(1);
}

/** Presses and releases a button that repeats while it is held. */
export async function step(label: string): Promise<void> {
  const button = life?.library.screen.getByLabelText(label);
  life?.library.fireEvent(button as Element, 'pressIn');
  life?.library.fireEvent(button as Element, 'pressOut');
  await wait(1);
}

/** Turns a switch on or off. */
export async function turn(label: string, isOn: boolean): Promise<void> {
  life?.library.fireEvent(life.library.screen.getByLabelText(label), 'valueChange', isOn);
  await wait(1);
}

export const ticked = () =>
  [...pressable()]
    .filter(([, { props }]) => props.accessibilityState?.checked ?? props['aria-checked'])
    .map(([name]) => name);

export async function type(label: string | RegExp, text: string): Promise<void> {
  life?.library.fireEvent.changeText(life.library.screen.getByLabelText(label), text);
  await wait(1);
}

/** Scrolls the list inside a ruler or a strip. */
export async function scroll(label: string, x: number): Promise<void> {
  const box = life?.library.screen.getByLabelText(label);
  const isList = (node: Element) => typeof node.type === 'string' && node.props.onScroll;
  const [list] = box?.findAll(isList) ?? [];
  life?.library.fireEvent(list, 'contentSizeChange', 10_000, 100);
  life?.library.fireEvent.scroll(list, { nativeEvent: { contentOffset: { x, y: 0 } } });
  await wait(1);
}

/** Opens a page as a link or a push notification does. */
export async function openPage(route: string): Promise<void> {
  const { openLink } = require('../services/dynamicLinks');
  const link = `trivonaapp://appaction?action=open&type=nav&link=${route}`;
  await life?.library.act(() => openLink(link));
  await wait(2);
}

/** Opens a page that no link can open. */
export async function leadTo(route: string, params: object): Promise<void> {
  const { navigationRef } = require('./navigation/navigationRef');
  await life?.library.act(() => navigationRef.navigate(route, params));
  await wait(2);
}

type Drawn = ReturnType<Library['screen']['toJSON']> | string;
const textsOf = (drawn: Drawn | Drawn[]): string[] => {
  if (!drawn) return [];
  if (typeof drawn === 'string') return [drawn];
  return Array.isArray(drawn) ? drawn.flatMap(textsOf) : textsOf(drawn.children as Drawn[]);
};
export const texts = () => textsOf(life?.library.screen.toJSON() ?? null);

const MEMBER = 200;

/** Sends a request to the service as a sample user, without the app. `call` is for example "GET /api/sub/profile". */
export async function ask<Answer>(call: string, body?: object, user: SampleName = 'member'): Promise<Answer> {
  const [method, path] = call.split(' ');
  const headers = {
    Authorization: `Bearer ${service.tokenOf(user)}`,
    'Content-Type': 'application/json',
  };
  const init = { method, headers, body: body && JSON.stringify(body) };
  // With `act`, since a running app goes on meanwhile.
  let answer = new Response();
  const send = async () => {
    answer = await service.fetch(`http://service${path}`, init);
  };
  await (life && !life.isOver ? life.library.act(send) : send());
  if (!answer.ok) throw new Error(`${call}: ${answer.status}`);
  return answer.json();
}

export const phone = { stored, secured, scheduled, files };

/**
 * Resets the service and the phone, and sets the time. The sample member is signed in and has seen the introductions.
 */
export function newPhone(now: Date): void {
  killApp();
  jest.setSystemTime(now);
  service.reset();
  line.isConnected = true;
  const root = {
    appLang: 'en',
    selectedLanguage: 3,
    alreadySelectedLanguage: true,
    verticalWorkoutGuideStatus: true,
    user: { id: MEMBER, info: { gender: 'female', finish_wizard: true } },
  };
  const global = { isUserShowDemoVideo: true };
  stored.clear();
  for (const [name, copy] of Object.entries({ root, GLOBAL_STORAGE: global }))
    stored.set(name, JSON.stringify({ ...copy, '@user': MEMBER }));
  for (const place of [secured, scheduled, files]) place.clear();
  secured.set('session', JSON.stringify({ userId: MEMBER, ac: service.tokenOf('member') }));
}
