import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { spoil } from '../../../api/faults';
import type { FeedPost } from '../../../api/records';
import type { ScreenProps } from '../../../runtime/routes';
import { fakeTime } from '../../../store/actions/testing';
import { root } from '../../../store/root';
import { TrivonaText } from '../../../ui';
import { turnReader } from '../../../ui/testing';
import { events, press, service, wait } from '../../../widgets/screen/testing';
import { Timeline } from './Timeline';
import { openCommunity, postsOf, SOCIAL, scrolledTo, writeAs } from './testing';

jest.mock('../../../platform/Video', () => ({ Video: 'Video' }));

const challengeDetails = { id: 'c-1', timeline_id: 't-1' };

const Home = ({ route }: ScreenProps<'ChallengeAccepted'>) => (
  <Timeline
    challengeDetails={challengeDetails}
    header={<TrivonaText>Above</TrivonaText>}
    newFeed={route.params?.newFeed}
    success={route.params?.success}
  />
);

const list = () => screen.UNSAFE_getByType(FlatList).props;
const shown = (): FeedPost[] => list().data;
const idsOf = (posts: FeedPost[]) => posts.map(({ id }) => id);
const cardOf = (post: FeedPost) => within(screen.UNSAFE_getAllByProps({ singleFeed: post })[0]);
const asked = () =>
  service.log.filter(({ path }) => path.endsWith('/index')).map(({ query }) => query.start_key);

/** Scrolls from far above the end of the list to near it. */
const scrollToEnd = async () => {
  act(() => list().onScroll(scrolledTo(100)));
  act(() => list().onScroll(scrolledTo(3000)));
  await wait();
};

async function pressIn(post: FeedPost, name: string | RegExp) {
  fireEvent.press(cardOf(post).getByRole('button', { name }));
  await wait(500);
}

beforeEach(() => {
  service.reset();
  fakeTime();
});
afterEach(() => jest.useRealTimers());

it('loads page after page as the end comes near, until there is no more', async () => {
  const all = idsOf(await postsOf('t-1'));
  await openCommunity(Home);
  expect(idsOf(shown())).toEqual(all.slice(0, 10));
  act(() => list().onScroll(scrolledTo(2700)));
  expect(asked()).toEqual(['']);
  await scrollToEnd();
  // A list reports its end without being scrolled if it is too short, or if rows were drawn late.
  act(() => {
    list().onContentSizeChange(400, 900);
    list().onEndReached();
  });
  await wait();
  expect(idsOf(shown())).toEqual(all);
  await scrollToEnd();
  expect(asked()).toEqual(['', `t-1,${all[9]}`, `t-1,${all[19]}`]);
});

it('asks for a page that failed once for each time that somebody wants it', async () => {
  await openCommunity(Home);
  const end = service.fault({ path: `${SOCIAL}/post/t-1/index`, status: 500 });
  await scrollToEnd();
  // The error message at the end makes the list longer. That alone must not request the page again.
  act(() => {
    list().onContentSizeChange(400, 4100);
    list().onEndReached();
    list().onScroll(scrolledTo(3050));
  });
  await wait();
  expect(asked()).toHaveLength(2);
  // Dragging at the very end doesn't move the list, but requests the page again.
  act(() => {
    list().onScrollBeginDrag(scrolledTo(3200));
    list().onScrollEndDrag(scrolledTo(3200));
  });
  await wait();
  expect(asked()).toHaveLength(3);
  end();
  await press('Try again');
  expect(shown()).toHaveLength(20);
  expect(new Set(asked().slice(1)).size).toBe(1);
  expect(screen.queryByText('Try again')).toBeNull();
});

it('ends where the service has only what came before', async () => {
  await openCommunity(Home);
  const data = await postsOf('t-1', 10);
  service.fault({ path: `${SOCIAL}/post/t-1/index`, body: { status: true, data } });
  for (let i = 0; i < 3; i++) await scrollToEnd();
  expect(shown()).toHaveLength(10);
  expect(asked().filter(Boolean)).toHaveLength(1);
});

it('is nowhere while another page covers it: a browser takes it for one without any height', async () => {
  await openCommunity(Home);
  act(() => {
    list().onScroll(scrolledTo(0));
    list().onLayout({ nativeEvent: { layout: { height: 0 } } });
    list().onContentSizeChange(0, 0);
    list().onEndReached();
  });
  await wait();
  expect(shown()).toHaveLength(10);
});

it('loads what a bad line has withheld once that is back', async () => {
  const end = service.fault({ path: `${SOCIAL}/post/t-1/index`, drop: true });
  await openCommunity(Home);
  expect(shown()).toEqual([]);
  end();
  for (const isConnected of [false, true])
    act(() => void root.dispatch({ type: 'CONNECTION_CHANGED', isConnected }));
  await wait();
  expect(shown()).toHaveLength(10);
});

it('says when the posts could not be had, and asks again for whoever wants it', async () => {
  service.fault({ path: `${SOCIAL}/post/t-1/index`, status: 500, times: 1 });
  await openCommunity(Home);
  screen.getByText("This part didn't load. Check your connection and try again.");
  fireEvent.press(screen.getByText('Try again'));
  await wait();
  expect(shown()).toHaveLength(10);
});

it('says when nobody has posted yet', async () => {
  service.fault({ path: `${SOCIAL}/post/t-1/index`, body: { status: true, data: [] } });
  await openCommunity(Home);
  screen.getByText('No posts yet. Share the first one!');
});

it('offers to write a post where posts are, not over what stands above them', async () => {
  await openCommunity(Home);
  const layout = (height: number) => ({ nativeEvent: { layout: { height } } });
  const canWrite = () => screen.queryByText('Add a post') !== null;
  act(() => list().onLayout(layout(640)));
  fireEvent(screen.getByText('Above').parent!.parent!, 'layout', layout(700));
  expect(canWrite()).toBe(false);
  // As far as a list without posts can be scrolled.
  act(() => list().onScroll(scrolledTo(140)));
  expect(canWrite()).toBe(true);
});

it('puts each shared post on top, with a banner of its own, and draws it once', async () => {
  const { go } = await openCommunity(Home);
  for (const description of ['First of mine', 'Second of mine']) {
    const newFeed = await writeAs('member', 'post/t-1/store', { description });
    go('Community', { newFeed, success: true });
    await wait();
    expect(shown()[0]).toBe(newFeed);
    screen.getByText('Your post was shared');
    await wait(5000);
    expect(screen.queryByText('Your post was shared')).toBeNull();
  }
  expect(new Set(idsOf(shown())).size).toBe(12);
});

it('counts a reaction at once, sends it, and keeps it when that fails', async () => {
  await openCommunity(Home);
  const post = shown().find(({ user_ineraction }) => !user_ineraction) as FeedPost;
  const likes = post.stat?.interactions?.likes ?? 0;
  service.fault({ path: `${SOCIAL}/interactions/*`, status: 500 });
  await pressIn(post, 'Well done');
  cardOf(post).getByText(`${likes + 1} cheer`);
  expect(service.log.at(-1)).toMatchObject({
    path: `${SOCIAL}/interactions/${post.id}/store`,
    body: { type: 'like', timeline_id: 't-1', post_id: post.id },
  });
  await pressIn(post, 'Well done');
  cardOf(post).getByText(`${likes} cheers`);
  expect(service.log.at(-1)?.path).toBe(`${SOCIAL}/interactions/${post.id}/delete`);
  expect(events).toEqual([['challenge_react', { type: '3ash' }]]);
});

it('reports the posts of others and deletes own ones, each after another try if need be', async () => {
  await writeAs('member', 'post/t-1/store', { description: 'Mine' });
  await openCommunity(Home);
  const [other, mine] = [false, true].map(
    (isMine) => shown().find(({ user }) => (user?.id === 200) === isMine) as FeedPost,
  );
  await pressIn(other, 'Post options');
  service.fault({ path: `${SOCIAL}/reports/store`, status: 500, times: 1 });
  await press('Report post', 500);
  screen.getByText('Please try again in a little while.');
  await press('OK', 500);
  await press('Report post', 500);
  expect(screen.queryByText('Report post')).toBeNull();
  screen.getByText('Thanks for telling us');
  expect(service.log.at(-1)?.body).toEqual({ description: ' ', post_id: other.id, timeline_id: 't-1' });
  expect(events).toEqual([['report']]);
  await press('OK', 500);

  await pressIn(mine, 'Post options');
  await press('Delete post', 500);
  service.fault({ path: `${SOCIAL}/post/t-1/${mine.id}/delete`, status: 500, times: 1 });
  await press('Delete', 500);
  expect(shown()).toContain(mine);
  await press('OK', 500);
  spoil(service, `${SOCIAL}/post/t-1/${mine.id}/delete`, 'carried out, answer lost');
  await press('Delete', 500);
  expect(shown()).not.toContain(mine);
  screen.getByText('Your post was deleted');
  expect(idsOf(await postsOf('t-1'))).not.toContain(mine.id);
});

it('lets an administrator pin own posts, and drops pages that were asked for before', async () => {
  await openCommunity(Home, { sample: 'organizer' });
  const [other, mine] = [false, true].map(
    (isMine) => shown().find(({ user }) => (user?.id === 218) === isMine) as FeedPost,
  );
  await pressIn(other, 'Post options');
  await press('Report post', 500);
  await press('OK', 500);

  await pressIn(mine, 'Post options');
  const end = service.fault({ path: `${SOCIAL}/post/t-1/index`, delay: 2000, times: 1 });
  await scrollToEnd();
  await press('Pin post', 500);
  await wait(3000);
  end();
  expect(idsOf(shown())).toEqual(idsOf(await postsOf('t-1', 10)));
  expect(shown()[0]).toMatchObject({ id: mine.id, pin: true });
  expect(screen.queryByText('Unpin post')).toBeNull();
});

it("a phone's screen reader finds the button for a new post before the posts", async () => {
  turnReader(true);
  await openCommunity(Home);
  const buttons = screen.getAllByRole('button', { name: /^(Add a post|Post options)$/ });
  expect(within(buttons[0]).getByText('Add a post')).toBeTruthy();
  expect(screen.getAllByText('Add a post')).toHaveLength(1);
  turnReader(false);
});
