/*
 * Runs the router as the home tab does, after every change of the store, with a fake navigation
 * and a fake home that write their calls into one list. Each test calls start, leaves content
 * through openContent, and then compares the list and looks at whether the content is still in the
 * store. The fakes change the store themselves, so the router is also called while it is still
 * opening something.
 */
import { act } from '@testing-library/react-native';
import { settings } from '../../api/settings';
import { runtime } from '../../runtime/values';
import { openContent } from '../../services/dynamicLinks';
import { root } from '../../store/root';
import { State } from '../../store/state';
import { resetStore } from '../../store/testing';
import type { DynamicContent } from '../../store/types';
import { type HomeNavigation, handleDynamicContent } from './contentRouter';
import type { HomeOperations } from './home';

/**
 * Shared by all fakes, so it shows the order between navigation and home calls as well. start
 * empties it.
 */
const done: unknown[][] = [];
const note =
  (name: string) =>
  (...given: unknown[]) =>
    void done.push([name, ...given]);

// As on the home tab, opening or closing anything changes the store, which calls the router again.
const touch = () => void root.dispatch({ type: 'Refresh' });
/**
 * Changing the store from inside a call is what puts the router's isOpening guard to the test:
 * without it, the content would be opened again before it is removed.
 */
const home = {
  showVideo: (video: unknown) => {
    note('video')(video);
    touch();
  },
  dropVideo: note('drop'),
  openPermissions: note('permissions'),
} as unknown as HomeOperations;

let isBroken = false;
const navigation = {
  navigate: (...given: unknown[]) => {
    // Thrown before the note, so a failed attempt leaves no trace in the list.
    if (isBroken) throw new Error('not ready');
    note('go')(...given);
    touch();
  },
} as unknown as HomeNavigation;

const MEMBER = { subs: [{ id: 1, type: 'Workout', range: { days: 30 } }] };

/**
 * Each test gets a new store, and the router is subscribed to that one. For others than members
 * subsState is left out altogether. The value of ac is what the last test looks for in the
 * address.
 */
function start(isMember = true) {
  done.length = 0;
  isBroken = false;
  runtime.dynamicContent = undefined;
  const store = resetStore({ appState: { ac: 'secret' }, ...(isMember && { subsState: MEMBER as never }) });
  store.subscribe(() => handleDynamicContent(navigation, home));
}

const leave = (dynamicContent: DynamicContent) => openContent(() => dynamicContent);
/**
 * Removed content reads as an object without keys.
 */
const left = () => Object.keys(State.getDynamicContent()).length > 0;

// Each row has the content and the exact calls in their order. toEqual ignores properties that are
// undefined, so the post's row passes without the singleFeed that the router sends along.
test.each<[string, DynamicContent, unknown[][]]>([
  [
    'a video, at home',
    { type: 'video', link: `${settings.content}b.mp4`, title: 'T', summary: 'S' },
    [
      ['go', 'Landing'],
      ['video', { link: `${settings.content}b.mp4`, title: 'T', summary: 'S', auto_play: true }],
    ],
  ],
  [
    'an article',
    { type: 'article', link: 'https://a/post/1' },
    [['drop'], ['go', 'Browser', { url: 'https://a/post/1' }]],
  ],
  [
    'a page',
    { type: 'web_url', link: 'https://a/' },
    [['drop'], ['go', 'Browser', { type: 'normal', showBusy: false, url: 'https://a/' }]],
  ],
  [
    'a post',
    { type: 'social', details: { postid: '7' } },
    [['go', 'FeedDetails', { currentNotification: { type: 'social', details: { postid: '7' } } }]],
  ],
  ['a route', { type: 'nav', link: 'More' }, [['go', 'More', { screen: undefined }]]],
  [
    'a page of a route',
    { type: 'nav', link: 'FeedsNavigator;Challenges' },
    [['go', 'FeedsNavigator', { screen: 'Challenges' }]],
  ],
  [
    'a screen',
    { type: 'screen', link: 'BodyMeasurements' },
    [['go', 'GoalTrackingPerUserSub', { activeTab: 1 }]],
  ],
  ['the steps', { type: 'screen', link: 'HealthPerm' }, [['go', 'Landing'], ['permissions']]],
  // Links can't open these, but the content must still be removed from the store.
  ['no running workout', { type: 'nav', link: 'Element' }, []],
  ['no running workout inside a route', { type: 'nav', link: 'Tabbed; Element ' }, []],
  ['no unknown screen', { type: 'screen', link: 'nutrations' }, []],
])('opens %s, once', async (_, content, expected) => {
  start();
  await leave(content);
  // A further change after the content is gone must add nothing to the list.
  touch();
  expect(done).toEqual(expected);
  expect(left()).toBe(false);
});

// The router reports these as handled even though no screen opens, so the content is removed and
// doesn't open later, when the user has become a member.
test('screens for members stay closed to others', async () => {
  start(false);
  await leave({ type: 'screen', link: 'BodyMeasurements' });
  await leave({ type: 'screen', link: 'ProgramDetails' });
  expect(done).toEqual([]);
  expect(left()).toBe(false);
});

// The same content meets three obstacles in turn, and the single entry at the end shows that no
// earlier attempt got through.
test('waits for a busy app, for a running workout and for a route that fails', async () => {
  start();
  const page: DynamicContent = { type: 'nav', link: 'More' };
  act(() => void root.dispatch({ type: 'Busy2' }));
  await leave(page);
  expect(done).toEqual([]);
  State.setCurrentScreen('Element');
  act(() => void root.dispatch({ type: 'RefreshAll' }));
  expect(done).toEqual([]);
  State.setCurrentScreen('Landing');
  // The router swallows the error and keeps the content, so the next change of the store is a new
  // attempt.
  isBroken = true;
  touch();
  expect(left()).toBe(true);
  isBroken = false;
  touch();
  expect(done).toHaveLength(1);
  expect(left()).toBe(false);
});

// For an unknown type the router's open returns false, and only true leads to removal.
test('content of another kind is left for others', async () => {
  start();
  await leave({ type: 'message' });
  expect(done).toEqual([]);
  expect(left()).toBe(true);
});

test('a page of the service opens signed in, by an address that is never stored', async () => {
  start();
  // Holds the content back in the store, so that it can be examined before it is opened.
  act(() => void root.dispatch({ type: 'Busy' }));
  await leave({ type: 'web_url', link: 'http://localhost:4000/offer', signedIn: true });
  expect(JSON.stringify(root.state.appState.dynamicContent)).not.toContain('secret');
  touch();
  // The token appears only here, in the address given to the browser. The last entry is taken
  // because dropping the video is noted before it.
  expect(done.at(-1)).toEqual([
    'go',
    'Browser',
    { type: 'normal', showBusy: false, url: 'http://localhost:4000/offer?u=secret' },
  ]);
});
