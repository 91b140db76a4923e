/*
 * Checks where an address from a link or a push notification ends up: in the app's own frame, in
 * the phone's browser, on the home as a video, or nowhere. `opens` sends the address through a
 * `FirebaseManager`, which leaves it as content in the store's keeping; the small `Home` page
 * hands that to `handleDynamicContent`. Mocks of the web view, of `Linking` and of the home's
 * operations write what was opened into `mockOpened`, which `opens` returns.
 */
import { act } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Linking } from 'react-native';
import { runtime } from '../../runtime/values';
import { FirebaseManager } from '../../services/messaging/FirebaseManager';
import { fakeTime, settle } from '../../store/actions/testing';
import { root } from '../../store/root';
import { State } from '../../store/state';
import { Browser } from '../../widgets/pages/Browser';
import { openScreen } from '../../widgets/screen/testing';
import { type HomeNavigation, handleDynamicContent } from './contentRouter';
import type { HomeOperations } from './home';

// Only the hosts are replaced; the other settings stay real. The expectations about own and other
// sites depend on these hosts.
jest.mock('../../api/settings', () => {
  const { settings } = jest.requireActual('../../api/settings');
  const hosts = {
    site: 'https://trivona.test/',
    service: 'https://api.trivona.test',
    longRunningService: 'https://slow.trivona.test',
    helpCentre: 'https://help.test/',
    content: 'https://cdn.test/',
  };
  return { settings: { ...settings, ...hosts } };
});

/**
 * The name has to begin with "mock": Jest moves `jest.mock` calls above the imports and lets their
 * factories use only such outer variables.
 */
const mockOpened: string[][] = [];
jest.mock('react-native-webview', () => ({
  WebView({ source }: { source: { uri: string } }) {
    const { useEffect } = require('react');
    // Runs once for an address, so redrawing the same page adds no second entry.
    useEffect(() => void mockOpened.push(['frame', source.uri]), [source.uri]);
    return null;
  },
}));

const home = {
  showVideo: ({ link }: { link: string }) => void mockOpened.push(['home', link]),
  dropVideo: () => undefined,
} as unknown as HomeOperations;

function Home({ navigation }: { navigation: HomeNavigation }) {
  // Tries after every change of the store. The effect returns the unsubscribe function, so a
  // closed page no longer listens.
  useEffect(() => root.subscribe(() => handleDynamicContent(navigation, home)), [navigation]);
  return null;
}

/**
 * Opens a link or a push notification as a member. Returns each opened page: "frame" (in the app) or "browser", and the
 * address.
 */
async function opens(way: (manager: FirebaseManager) => unknown): Promise<string[][]> {
  // Emptied in place, because the mocks write into this very array.
  mockOpened.length = 0;
  // A test may call `opens` several times, and content left by one call would open in the next.
  runtime.dynamicContent = undefined;
  openScreen(Home, {
    routes: ['Tested'],
    others: ['Landing'],
    screens: { Browser },
    state: { appState: { ac: 'MINE', user: { id: 1 } } },
  });
  await act(async () => {
    way(new FirebaseManager());
    await settle();
  });
  // The content must be used up, or the next change of the store would open the page again.
  expect(State.getDynamicContent()).toEqual({});
  // A copy, since the next call empties the array.
  return [...mockOpened];
}

/**
 * The address is a parameter of another address, so it is encoded; otherwise its own `&` or `#`
 * would cut it short.
 */
const inLink = (type: string, address: string) => (manager: FirebaseManager) =>
  manager.handleDynamicLink(
    `trivonaapp://appaction?action=open&type=${type}&link=${encodeURIComponent(address)}`,
    'open',
  );
/**
 * Values in `more` are strings, such as 'true'.
 */
const inPush = (address: string, more?: object) => (manager: FirebaseManager) =>
  manager.dispatch({ data: { action: 'web_url', link: address, ...more } });

beforeEach(() => {
  fakeTime();
  jest.spyOn(Linking, 'openURL').mockImplementation(async (address) => {
    mockOpened.push(['browser', address]);
  });
});
afterEach(() => jest.useRealTimers());

const FAQ = 'https://trivona.test/faq';

/**
 * Address, place, and the address that opens if it differs. The frame takes only `https` on the
 * usual port and the listed hosts, plus `www` for the site; `old.trivona.test` is a stranger.
 * `%75` is an encoded `u`, so in `?%75=THEIRS&u` both parameters go, and the question mark with
 * them. Spellings whose host can be misread, for example with `\` or `@`, go to the browser.
 */
const PAGES: [string, 'frame' | 'browser', string?][] = [
  [FAQ, 'frame'],
  ['https://www.trivona.test/faq', 'frame'],
  ['https://api.trivona.test/post/1', 'frame'],
  ['https://slow.trivona.test/', 'frame'],
  ['https://help.test/ar/articles', 'frame'],
  // A token in a link (`u`) is removed, since it isn't the user's own.
  [`${FAQ}?u=THEIRS`, 'frame', FAQ],
  [`${FAQ}?a=1&u=THEIRS&b=2#u`, 'frame', `${FAQ}?a=1&b=2#u`],
  [`${FAQ}?%75=THEIRS&u`, 'frame', FAQ],
  // Other sites, even if their addresses look similar
  ['https://evil.test/login', 'browser'],
  ['https://old.trivona.test/?u=THEIRS', 'browser', 'https://old.trivona.test/'],
  ['https://trivona.test.evil.test/', 'browser'],
  ['https://eviltrivona.test/', 'browser'],
  ['http://trivona.test/faq', 'browser'],
  ['https://trivona.test:8443/faq', 'browser'],
  // Unusual spellings
  ['HTTPS://evil.test/', 'browser'],
  ['https://trivona.test@evil.test/', 'browser'],
  ['https://trivona.test\\@evil.test/', 'browser'],
  ['https://evil.test\\@trivona.test/', 'browser'],
  ['https://trivona.test./faq', 'browser'],
  ['https://trivona%2Etest/faq', 'browser'],
  ['https://trivona.test%2F@evil.test/', 'browser'],
];
/**
 * None of these has `http` or `https` as its scheme. `blob:` only contains such an address, and
 * `//evil.test/` has no scheme at all.
 */
const NO_PAGES = [
  'javascript:alert(1)',
  'JavaScript://trivona.test/%0Aalert(1)',
  'java\nscript:alert(1)',
  'file:///data/data/app.trivona/databases/store',
  'content://app.trivona/store',
  'intent://trivona.test/#Intent;scheme=https;end',
  'data:text/html,<script>alert(1)</script>',
  'blob:https://trivona.test/1',
  '//evil.test/',
  'tel:123',
];

test.each(PAGES.map(([address, place, opened = address]) => ({ address, place, opened })))(
  '$address opens in the $place',
  async ({ address, place, opened }) => {
    expect(await opens(inLink('web_url', address))).toEqual([[place, opened]]);
    expect(await opens(inPush(address))).toEqual([[place, opened]]);
    // `external` changes the place but not the address: a foreign `u` is still removed.
    expect(await opens(inPush(address, { external: 'true' }))).toEqual([['browser', opened]]);
  },
);

test.each(NO_PAGES)('%j opens nowhere', async (address) => {
  expect(await opens(inLink('web_url', address))).toEqual([]);
  expect(await opens(inPush(address))).toEqual([]);
  expect(await opens(inPush(address, { external: 'true' }))).toEqual([]);
});

// Signing in puts the user's own token in place of a foreign one and before the `#`:
// `?u=THEIRS#end` becomes `?u=MINE#end`. On the sub-domain `u` is removed and nothing is added.
test.each<[string, string[]]>([
  [`${FAQ}?u=THEIRS#end`, ['frame', `${FAQ}?u=MINE#end`]],
  ['https://www.trivona.test/faq?a=1', ['frame', 'https://www.trivona.test/faq?a=1&u=MINE']],
  ['https://old.trivona.test/faq?u=THEIRS', ['browser', 'https://old.trivona.test/faq']],
])('the site opens signed in, a sub-domain does not: %s', async (page, expected) => {
  expect(await opens((manager) => manager.handleDynamicLink(page))).toEqual([expected]);
  expect(await opens(inPush(page, { force_login: 'true' }))).toEqual([expected]);
});

test('blanks around a pushed address are no part of it', async () => {
  expect(await opens(inPush(` ${FAQ}\n`))).toEqual([['frame', FAQ]]);
});

// Here `force_login` asks for the token, yet each address opens unchanged.
test('the token goes neither to the help centre nor to strangers, whoever asks for it', async () => {
  for (const page of ['https://help.test/', 'https://evil.test/', 'https://trivona.test@evil.test/'])
    expect(await opens(inPush(page, { force_login: 'true', external: 'true' }))).toEqual([['browser', page]]);
});

// An article that is no address, such as `rest`, becomes a page of the service. A video plays on
// the home only if it comes from the content host; from elsewhere it opens in the browser.
test('articles follow the same rules, and the home plays only the videos of the service', async () => {
  expect(await opens(inLink('article', 'rest'))).toEqual([['frame', 'https://api.trivona.test/post/rest']]);
  expect(await opens(inLink('article', 'https://evil.test/'))).toEqual([['browser', 'https://evil.test/']]);
  expect(await opens(inLink('video', 'https://cdn.test/1.mp4?t=New'))).toEqual([
    ['home', 'https://cdn.test/1.mp4'],
  ]);
  expect(await opens(inLink('video', 'https://evil.test/1.mp4?t=New'))).toEqual([
    ['browser', 'https://evil.test/1.mp4'],
  ]);
});
