import { createService } from '../../service';
import type { SampleName } from '../../service/types';

// Otherwise the testing library would want to clean up after the tests that load it again.
process.env.RNTL_SKIP_AUTO_CLEANUP = 'true';

type Library = typeof import('@testing-library/react-native/pure');
type Element = ReturnType<Library['screen']['getByText']>;
type Listener = (state: { isConnected: boolean }) => void;

/** What lasts: the phone's stores, its line, and the one clock. */
const stored = new Map<string, string>();
const secured = new Map<string, string>();
/** The titles of the notifications to come, and the files, both by name. */
const scheduled = new Map<string, string>();
const files = new Map<string, string>();
const line = { isConnected: true, listeners: new Set<Listener>() };
/** Who follows whether the app is in front. */
const followers = new Set<(state: string) => void>();

/** One run of the app. Once it has died nothing of it reaches the phone or the line any more. */
interface Life {
  isOver: boolean;
  library: Library;
}
let life: Life | undefined;

const never = () => new Promise<never>(() => undefined);

/** So many more times what is kept may change, here or on the service, until the phone ends the app. */
let stepsLeft = Number.POSITIVE_INFINITY;

/** The phone ends the app by itself once so many changes were made, until it starts again. */
export function endAfter(steps: number): void {
  stepsLeft = steps;
}

/** Before each change, and before the app hears of one that the service has made. */
function countStep(own?: Life): void {
  if (!own || own.isOver) return;
  if (stepsLeft) stepsLeft -= 1;
  else own.isOver = true;
}

/** A store of the phone, as one run of the app uses it. */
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
      // One after the other, but all or none.
      multiSet: (pairs: [string, string][]) => set(...pairs),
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
    }: {
      identifier: string;
      content: { title: string };
    }) => set([identifier, content.title]),
    getAllScheduledNotificationsAsync: async () =>
      [...scheduled].map(([identifier, title]) => ({ identifier, content: { title } })),
    cancelScheduledNotificationAsync: remove,
  };
});
jest.doMock('expo-file-system/legacy', () => {
  const { set, remove } = storeOf(files);
  return {
    cacheDirectory: 'file:///caches/',
    getInfoAsync: async (uri: string) => ({ exists: files.has(uri) }),
    makeDirectoryAsync: async () => undefined,
    moveAsync: async ({ from, to }: { from: string; to: string }) => {
      await remove(from);
      await set([to, '']);
    },
    deleteAsync: async (uri: string) => {
      for (const name of files.keys()) if (`${name}/`.startsWith(`${uri}/`)) await remove(name);
    },
    createDownloadResumable: (_address: string, uri: string) => ({
      downloadAsync: async () => {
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

/** By which the service reaches this phone. */
export const PUSH_TOKEN = 'PUSH';

export const service = createService();

// The app brings its own, which waits for the clock.
const { setImmediate: soon } = globalThis;
const settle = async () => {
  for (let i = 0; i < 20; i++) await new Promise((go) => soon(go));
};

/** Nothing waits for this time yet. It leaves the answers of the service alone. */
const beginTime = (now: number) =>
  jest.useFakeTimers({ now, doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });

/** Lets time pass: second by second at first, since what is drawn begins something new; then the app rests. */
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

/** The whole app starts, with what the phone has kept. */
export async function startApp(): Promise<void> {
  jest.resetModules();
  endAfter(Number.POSITIVE_INFINITY);
  const own: Life = { isOver: false, library: undefined as never };
  life = own;
  // The library sets the clock back when it loads, unless that is a real one.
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

/** The phone ends the app between two moments: nothing of it gets to say goodbye. */
export function killApp(): void {
  if (life) life.isOver = true;
  line.listeners.clear();
  followers.clear();
  // Both hold on to whoever has used them: each run takes a hundred megabytes.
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

/** She does something else on her phone for so long, and comes back. */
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

/** What can be pressed, by name, the uppermost last. */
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

/** A button that counts on while a finger holds it, touched once. */
export async function step(label: string): Promise<void> {
  const button = life?.library.screen.getByLabelText(label);
  life?.library.fireEvent(button as Element, 'pressIn');
  life?.library.fireEvent(button as Element, 'pressOut');
  await wait(1);
}

/** Moves a switch. */
export async function turn(label: string, isOn: boolean): Promise<void> {
  life?.library.fireEvent(life.library.screen.getByLabelText(label), 'valueChange', isOn);
  await wait(1);
}

/** The boxes that are ticked, by name. */
export const ticked = () =>
  [...pressable()]
    .filter(([, { props }]) => props.accessibilityState?.checked ?? props['aria-checked'])
    .map(([name]) => name);

export async function type(label: string | RegExp, text: string): Promise<void> {
  life?.library.fireEvent.changeText(life.library.screen.getByLabelText(label), text);
  await wait(1);
}

/** Moves what scrolls inside a ruler or a strip. */
export async function scroll(label: string, x: number): Promise<void> {
  const box = life?.library.screen.getByLabelText(label);
  const isList = (node: Element) => typeof node.type === 'string' && node.props.onScroll;
  const [list] = box?.findAll(isList) ?? [];
  life?.library.fireEvent(list, 'contentSizeChange', 10_000, 100);
  life?.library.fireEvent.scroll(list, { nativeEvent: { contentOffset: { x, y: 0 } } });
  await wait(1);
}

/** A page, as a link or a message opens it. */
export async function openPage(route: string): Promise<void> {
  const { openLink } = require('../services/dynamicLinks');
  const link = `trivonaapp://appaction?action=open&type=nav&link=${route}`;
  await life?.library.act(() => openLink(link));
  await wait(2);
}

/** A page that only the app itself leads to. */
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

/** What the service answers a sample user without the app, for example to "GET /api/sub/profile". */
export async function ask<Answer>(call: string, body?: object, user: SampleName = 'member'): Promise<Answer> {
  const [method, path] = call.split(' ');
  const headers = {
    Authorization: `Bearer ${service.tokenOf(user)}`,
    'Content-Type': 'application/json',
  };
  const init = { method, headers, body: body && JSON.stringify(body) };
  // Meanwhile an app that runs goes on.
  let answer = new Response();
  const send = async () => {
    answer = await service.fetch(`http://service${path}`, init);
  };
  await (life && !life.isOver ? life.library.act(send) : send());
  if (!answer.ok) throw new Error(`${call}: ${answer.status}`);
  return answer.json();
}

/** All that is left on the phone, place by place. */
export const phone = { stored, secured, scheduled, files };

/** Another world at that time, and in it a phone on which the sample member has signed in and looked around. */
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
