/*
 * Presses through the rendered screens to write, share, comment and delete, against a fake service
 * that can delay, refuse or lose single requests. Time is faked, so the number given to `press` or
 * `wait` is how many milliseconds pass, and a fault is put in place before the press whose request
 * it should meet. Results are read from the rendered text, the data of the lists, the log of
 * requests and the service's own posts. What the app's modules remember outlives a test, so the
 * posts are prepared with that in mind.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { FlatList, Keyboard } from 'react-native';
import { spoil } from '../../../api/faults';
import type { FeedComment, FeedPost } from '../../../api/records';
import type { ScreenProps } from '../../../runtime/routes';
import { fakeTime } from '../../../store/actions/testing';
import { events, find, press, pull, service, type, wait } from '../../../widgets/screen/testing';
import { Timeline } from '../timeline/Timeline';
import { openCommunity, postsOf, SOCIAL, scrolledTo, writeAs } from '../timeline/testing';
import { listedPosts } from '../timeline/useTimeline';
import { AddFeedScreen } from './AddFeedScreen';
import { FeedDetails } from './FeedDetails';
import { FeedsScreen } from './FeedsScreen';

jest.mock('../../../platform/Video', () => ({ Video: 'Video' }));
jest.mock('../../../platform/choosePicture', () => ({
  ...jest.requireActual('../../../platform/choosePicture'),
  choosePicture: async () => 'file:///1.jpg',
}));
const PIXEL =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8z8BQDwAEhQGAhKmMIQAAAABJRU5ErkJggg==';
// Reads `mockPicture` at each call, not when the mock is set up, so a test can change the picture
// between two choices. The prefix is needed: Jest moves mocks to the top and refuses other outer
// variables in their factories.
jest.mock('../../../platform/drawPicture', () => ({
  measurePicture: async () => ({ width: 1, height: 1 }),
  drawPicture: async (path: string) => ({ path, data: mockPicture, width: 1, height: 1 }),
}));
/** What the gallery offers. */
let mockPicture = PIXEL;

const Home = ({ route }: ScreenProps<'ChallengeAccepted'>) => (
  <Timeline challengeDetails={{ id: 'c-1', timeline_id: 't-1' }} {...route.params} />
);
const screens = { ChallengeAccepted: Home, AddFeedScreen, FeedDetails, FeedsScreen };

const WRITE = 'Share your progress with the others';
const COMMENT = 'Write a comment';
/** The entries of a list. 0 is the list of the lowest screen, -1 that of the top one. */
const shown = (list = 0): FeedPost[] => screen.UNSAFE_getAllByType(FlatList).at(list)?.props.data;
/**
 * Bodies of the requests to store a post or a comment, also of those that were refused. A failure
 * followed by a success thus gives two entries.
 */
const stored = () => service.log.filter(({ path }) => path.endsWith('/store')).map(({ body }) => body);

async function choosePicture() {
  await press('Add a photo', 500);
  await press('Photo gallery', 500);
}

/**
 * Grows through all tests and isn't reset before one, since deliveries live in a module map under
 * the user's and the post's id. The third call, for example, first writes two posts as filling, so
 * its own post doesn't get an id that an earlier call has used.
 */
let openedPosts = 0;

/** Stores a post with this many comments and opens it. `listed` is the post in the list below. */
async function openPost(comments: number, by: 'member' | 'organizer' = 'member') {
  // The service starts counting again in each test, but the app remembers what was written to a post.
  for (let n = 0; n < openedPosts; n++) await writeAs('organizer', 'post/t-1/store', { description: 'Look' });
  openedPosts++;
  const post = await writeAs(by, 'post/t-1/store', { description: 'Look' });
  for (let n = 1; n <= comments; n++)
    await writeAs('member', `comments/${post.id}/store`, { content: `Comment ${n}` });
  const opened = await openCommunity(Home, { screens });
  // The second post of the list, because the first one is pinned.
  fireEvent.press(screen.getAllByRole('button', { name: 'Comment' })[1]);
  await wait(500);
  // Taken as the object itself, not as a copy: later checks read its count of comments to see that
  // the lower list follows, and look for it by identity.
  const [listed] = shown().filter(({ id }) => id === post.id);
  return { ...opened, listed };
}

beforeEach(() => {
  service.reset();
  // The service starts counting again.
  listedPosts.clear();
  fakeTime();
});
afterEach(() => jest.useRealTimers());

it('sends a post once, again after a failure, and leads back to the timeline with it', async () => {
  const { go, stack } = await openCommunity(() => null, { screens });
  go('ChallengeAccepted');
  await wait(500);
  await press('Add a post', 500);
  expect(find('Share')).toBeDisabled();
  await type(WRITE, '  ');
  expect(find('Share')).toBeDisabled();
  await choosePicture();
  events.length = 0;

  service.fault({ path: `${SOCIAL}/post/t-1/store`, status: 500, times: 1 });
  await press('Share', 500);
  expect(events).toEqual([
    ['add_post', { status: 'share' }],
    ['post', { type: 'pic', status: false }],
  ]);
  await press('OK', 500);
  // The delay keeps the first request open while the second press arrives. Of the three presses on
  // Share the service then sees two: the refused one and one for the double press.
  service.fault({ path: `${SOCIAL}/post/t-1/store`, delay: 300, times: 1 });
  const button = find('Share');
  fireEvent.press(button);
  fireEvent.press(button);
  await wait(1000);
  expect(stored()).toEqual(Array(2).fill({ timeline_id: 't-1', title: 'tilte', image: PIXEL }));
  expect(events.at(-1)).toEqual(['post', { type: 'pic', status: true }]);
  expect(stack()?.at(-1)).toBe('ChallengeAccepted');
  expect(shown(-1)[0]).toMatchObject({ user: { id: 200, name: 'Sara Ali' } });
  screen.getByText('Your post was shared');
});

it('sends what is left when the picture is taken out again', async () => {
  const { go } = await openCommunity(() => null, { screens });
  go('AddFeedScreen', { timeline_id: 't-1' });
  await wait();
  await choosePicture();
  await press('Remove picture');
  expect(find('Share')).toBeDisabled();
  // This time there are words, so taking the picture out leaves a post that can be shared. They go
  // out with their outer blanks; `sharePost` trims just for comparing.
  await choosePicture();
  await type(WRITE, ' Done ');
  await press('Remove picture');
  await press('Share', 500);
  expect(stored()).toEqual([{ timeline_id: 't-1', title: 'tilte', description: ' Done ' }]);
});

it('shows a new comment at once, and gives it back when it could not be sent', async () => {
  const { listed } = await openPost(0);
  await type(COMMENT, 'Bravo');
  await press('Send comment', 1000);
  screen.getByText('Bravo');
  expect(screen.getAllByText('Now')).toHaveLength(2);
  expect(listed.stat?.comments).toBe(1);

  service.fault({ path: `${SOCIAL}/comments/*`, method: 'POST', status: 500 });
  await type(COMMENT, 'Lost');
  await press('Send comment', 1000);
  await press('OK', 500);
  expect(screen.queryByText('Lost')).toBeNull();
  expect(screen.getByLabelText(COMMENT).props.value).toBe('Lost');
  expect(listed.stat?.comments).toBe(1);
  await press('Back', 500);
  within(screen.UNSAFE_getAllByProps({ singleFeed: listed })[0]).getByText('1 comment');
});

it('shows a comment on its way once, also when the post is opened again', async () => {
  const { listed } = await openPost(1);
  const write = async (words: string, fault: object) => {
    service.fault({ path: `${SOCIAL}/comments/${listed.id}/store`, times: 1, ...fault });
    await type(COMMENT, words);
    await press('Send comment', 500);
  };
  const contents = () => (shown(-1) as FeedComment[]).map(({ content }) => content);
  // Two comments are under way at once: one that will be refused after 10 seconds, and one whose
  // answer would come later than the half minute the app waits.
  await write('Refused', { delay: 10_000, status: 500 });
  await write('Answer lost', { delay: 60_000 });
  await press('Back', 500);
  fireEvent.press(screen.getAllByRole('button', { name: 'Comment' })[1]);
  await wait(500);
  // Were both still on their way, the later one would stand on top. `Answer lost` has been found
  // in the service's list when the post was opened again, so it counts as stored, and just
  // `Refused` is put above the loaded comments.
  expect(contents()).toEqual(['Refused', 'Answer lost', 'Comment 1']);
  // Now the refusal arrives. The page that sent the comment is gone, so the words come back to the
  // one that is open now.
  await wait(10_000);
  await press('OK', 500);
  expect([contents(), screen.getByLabelText(COMMENT).props.value]).toEqual([
    ['Answer lost', 'Comment 1'],
    'Refused',
  ]);
  // Takes the second request past its time limit. Since the list has already settled that comment,
  // `send` resolves true: no message, and no second entry.
  await wait(30_000);
  expect([contents().length, listed.stat?.comments, screen.queryByText('OK')]).toEqual([2, 2, null]);
});

it('closes the keyboard after a comment, but not on somebody who writes the next one', async () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  await openPost(0);
  await type(COMMENT, 'First');
  dismiss.mockClear();
  await press('Send comment', 300);
  await type(COMMENT, 'S');
  await wait(1000);
  expect(dismiss).not.toHaveBeenCalled();
  await press('Send comment', 1000);
  expect(dismiss).toHaveBeenCalledTimes(1);
  dismiss.mockRestore();
});

it('counts the letters of a post, and lets an own comment be deleted as soon as the service has it', async () => {
  const { listed, go } = await openPost(0);
  const end = service.fault({ path: `${SOCIAL}/comments/*`, method: 'POST', delay: 3000 });
  await type(COMMENT, 'Bravo');
  await press('Send comment', 1000);
  screen.getByText('Sending…');
  expect(screen.queryByLabelText('Comment options')).toBeNull();
  // Lifted before the deletion, which is a POST below the same path: it would otherwise be held up
  // for 3 seconds too, longer than the test waits for it.
  end();
  await wait(3000);
  fireEvent.press(screen.getByLabelText('Comment options'));
  await wait(500);
  await press('Delete comment', 500);
  await press('Delete', 500);
  expect(screen.queryByText('Bravo')).toBeNull();
  expect((await postsOf('t-1')).find(({ id }) => id === listed.id)?.stat?.comments).toBe(0);

  go('AddFeedScreen', { timeline_id: 't-1' });
  await wait(500);
  await type(WRITE, 'Done!');
  screen.getByText('5 of 140 characters');
});

it('shows a post whose writer did not wait for the answer', async () => {
  const { go, stack } = await openCommunity(() => null, { screens });
  go('ChallengeAccepted');
  await wait(500);
  await press('Add a post', 500);
  await type(WRITE, 'On its way');
  service.fault({ path: `${SOCIAL}/post/t-1/store`, delay: 3000, times: 1 });
  await press('Share', 500);
  await press('Close', 500);
  expect([stack()?.at(-1), shown(-1)[0].description]).not.toContain('On its way');
  await wait(3000);
  expect([stack()?.at(-1), shown(-1)[0].description]).toEqual(['ChallengeAccepted', 'On its way']);
});

it('has text and picture ready again when sharing has failed behind its writer', async () => {
  const { go } = await openCommunity(() => null, { screens });
  go('ChallengeAccepted');
  await wait(500);
  await press('Add a post', 500);
  await type(WRITE, 'Look');
  await choosePicture();
  service.fault({ path: `${SOCIAL}/post/t-1/store`, status: 500, delay: 3000, times: 1 });
  await press('Share', 500);
  // Long enough for the refusal to arrive after the page has closed, so the draft is put aside for
  // the next time the page opens.
  await press('Close', 4000);
  await press('OK', 500);
  await press('Add a post', 500);
  find('Remove picture');
  await press('Share', 1000);
  expect(stored().at(-1)).toEqual({ timeline_id: 't-1', title: 'tilte', description: 'Look', image: PIXEL });
  await press('Add a post', 500);
  expect(screen.getByLabelText(WRITE).props.value).toBe('');
});

describe('whose answer was lost on its way back', () => {
  // The request is carried out but looks failed to the app, unlike `drop` and `status: 500`, after
  // which the tests find nothing stored.
  const LOST = 'carried out, answer lost';

  it('a post is found when it is shared again; the same words later are another post', async () => {
    const { go } = await openCommunity(() => null, { screens });
    go('ChallengeAccepted');
    await wait(500);
    const write = async () => {
      await press('Add a post', 500);
      await type(WRITE, 'Done ');
    };
    const count = async () =>
      (await postsOf('t-1')).filter(({ description }) => description === 'Done ').length;
    await write();
    spoil(service, `${SOCIAL}/post/t-1/store`, LOST);
    await press('Share', 500);
    await press('OK', 500);
    // The first attempt is remembered as unsure, so the timeline is loaded before anything is
    // sent, and the post found there ends the attempt. Sending at once would make two.
    await press('Share', 1000);
    expect(await count()).toBe(1);
    expect(shown(-1)[0].description).toBe('Done ');
    await write();
    // Really refused this time. The next try looks at the list again and must not accept the first
    // post with these words, which belongs to a finished attempt; the count of 2 shows that
    // another one was sent.
    service.fault({ path: `${SOCIAL}/post/t-1/store`, status: 500, times: 1 });
    await press('Share', 500);
    await press('OK', 500);
    await press('Share', 1000);
    expect(await count()).toBe(2);
  });

  it('a post that the timeline lists meanwhile does not count as failed', async () => {
    await openCommunity(FeedsScreen, { params: { timeline_id: 't-1' }, screens });
    await press('Add a post', 500);
    await type(WRITE, 'On its way');
    service.fault({ path: `${SOCIAL}/post/t-1/store`, delay: 40_000, times: 1 });
    await press('Share', 500);
    await press('Close', 500);
    await pull(500);
    expect(shown(-1)[1].description).toBe('On its way');
    // About 32 seconds after Share: the request has timed out, but its answer, due after 40,
    // hasn't come. The list loaded by the pull settles the matter, so no failure is shown.
    await wait(31_000);
    expect(screen.queryByText('OK')).toBeNull();
    await press('Add a post', 500);
    expect(screen.getByLabelText(WRITE).props.value).toBe('');
  });

  it('a post is not taken for another one that stood there before', async () => {
    // Matches the new post in timeline, empty text and having a picture, which is what `sharePost`
    // compares.
    await writeAs('member', 'post/t-1/store', { image: PIXEL });
    const { go } = await openCommunity(() => null, { screens });
    go('ChallengeAccepted');
    await wait(500);
    await press('Add a post', 500);
    await choosePicture();
    service.fault({ path: `${SOCIAL}/post/t-1/store`, drop: true, times: 1 });
    await press('Share', 500);
    await press('OK', 500);
    // The request was dropped, so the match in the list is the older post. Taking it for the lost
    // one would leave a single picture post instead of two.
    await press('Share', 1000);
    const pictures = (await postsOf('t-1')).filter(({ image, description }) => image && !description);
    expect(pictures).toHaveLength(2);
  });

  it('a post with another picture than the lost one is a new post', async () => {
    const { go } = await openCommunity(() => null, { screens });
    go('ChallengeAccepted');
    await wait(500);
    await press('Add a post', 500);
    await choosePicture();
    spoil(service, `${SOCIAL}/post/t-1/store`, LOST);
    await press('Share', 500);
    await press('OK', 500);
    await press('Remove picture');
    mockPicture = PIXEL.replace('AAC0lEQVR', 'AAD0lEQVR').replace('hKmMIQ', 'hKmMIR');
    await choosePicture();
    // The second one doesn't arrive at first.
    service.fault({ path: `${SOCIAL}/post/t-1/store`, drop: true, times: 1 });
    // Another picture makes this a new attempt, but its post would look like the unsure one. So
    // `sharePost` loads the timeline first, and the stored post is known before the new attempt
    // begins; after the drop it can't be mistaken for the second one.
    await press('Share', 500);
    await press('OK', 500);
    await press('Share', 1000);
    expect(stored().at(-1)).toMatchObject({ image: mockPicture });
    mockPicture = PIXEL;
    const pictures = (await postsOf('t-1')).filter(({ image, description }) => image && !description);
    expect(pictures).toHaveLength(2);
  });

  it('a comment is found though another one has gone through meanwhile', async () => {
    const { listed } = await openPost(0);
    const write = async (words: string, delay: number, milliseconds: number) => {
      service.fault({ path: `${SOCIAL}/comments/${listed.id}/store`, delay, times: 1 });
      await type(COMMENT, words);
      await press('Send comment', milliseconds);
    };
    // The first request times out after half a minute. By then the second comment is being sent.
    await write('First', 40_000, 29_000);
    // Sent at 29 seconds and answered at about 32, so the first one fails in between, at about 30.
    // Its words return to the field, which is why the next press on Send needs no typing.
    await write('Second', 3000, 5000);
    await press('OK', 500);
    await press('Send comment', 1000);
    expect((await postsOf('t-1')).find(({ id }) => id === listed.id)?.stat?.comments).toBe(2);
  });

  it('a comment is found when it is sent again, and a deletion when it is refused', async () => {
    const { listed } = await openPost(1);
    const stored = async () => (await postsOf('t-1')).find(({ id }) => id === listed.id)?.stat?.comments;
    // The same words as the comment that is already there, so the text alone can't tell which of
    // the two is the lost one.
    await type(COMMENT, 'Comment 1');
    spoil(service, `${SOCIAL}/comments/${listed.id}/store`, LOST);
    await press('Send comment', 1000);
    await press('OK', 500);
    await press('Send comment', 1000);
    expect([await stored(), listed.stat?.comments]).toEqual([2, 2]);

    fireEvent.press(screen.getAllByLabelText('Comment options')[0]);
    await wait(500);
    await press('Delete comment', 500);
    const { id } = shown(-1).at(-1)!;
    spoil(service, `${SOCIAL}/comments/${listed.id}/${id}/delete`, LOST);
    await press('Delete', 1000);
    screen.getByText('Your comment was deleted');
    expect([await stored(), listed.stat?.comments]).toEqual([1, 1]);
  });
});

it('pages the comments, and deletes an own one after a question', async () => {
  const { listed } = await openPost(12);
  const list = screen.UNSAFE_getAllByType(FlatList).at(-1)!;
  const names = () => list.props.data.map(({ content }: { content: string }) => content);
  expect(names()).toHaveLength(10);
  act(() => list.props.onScroll(scrolledTo(3000)));
  await wait();
  expect(names()).toEqual(Array.from({ length: 12 }, (_, n) => `Comment ${12 - n}`));
  // The key names the post and the last comment shown, separated by a comma, so the next page goes
  // on behind that comment.
  expect(service.log.at(-1)?.query.start_key).toMatch(new RegExp(`^${listed.id},\\d+$`));

  fireEvent.press(screen.getAllByLabelText('Comment options')[0]);
  await wait(500);
  await press('Delete comment', 500);
  await press('Delete', 500);
  screen.getByText('Your comment was deleted');
  expect(names()[0]).toBe('Comment 11');
  expect(listed.stat?.comments).toBe(11);
});

it('takes a post that was deleted off the list below, and goes back', async () => {
  const { stack, listed } = await openPost(0);
  // The screen below stays mounted and has such buttons as well; the last one belongs to the post
  // on top.
  fireEvent.press(screen.getAllByLabelText('Post options').at(-1)!);
  await wait(500);
  await press('Delete post', 500);
  await press('Delete', 500);
  expect(stack()?.at(-1)).not.toBe('FeedDetails');
  expect(shown()).not.toContain(listed);
});

it('opens the post that a notice names, or says that it is gone', async () => {
  const [post] = await postsOf('t-1', 1);
  const currentNotification = { details: { timeline_id: 't-1', postid: post.id } };
  await openCommunity(FeedDetails, { params: { currentNotification } });
  screen.getByText(String(post.description));
  // No parameters at all, and an id under which there is no post: both must end in a message with
  // a way back, not in an empty page.
  for (const params of [undefined, { currentNotification: { details: { timeline_id: 't-1', postid: 1 } } }]) {
    await openCommunity(FeedDetails, { params });
    screen.getByText('Something went wrong. Please try again.');
    find('Back');
  }
});

it('asks again for the post of a notice that came on a bad line', async () => {
  const [post] = await postsOf('t-1', 1);
  const currentNotification = { details: { timeline_id: 't-1', postid: post.id } };
  // Hits one request, so the same question succeeds when it is asked again.
  service.fault({ path: `${SOCIAL}/post/t-1/${post.id}/get`, drop: true, times: 1 });
  await openCommunity(FeedDetails, { params: { currentNotification } });
  await press('Try again', 500);
  screen.getByText(String(post.description));
});

it('lists a timeline on its own page, and nothing without one', async () => {
  const { go } = await openCommunity(FeedsScreen, { params: { timeline_id: 't-2' } });
  expect(shown()).toHaveLength(10);
  const newFeed = await writeAs('member', 'post/t-2/store', { description: 'On top' });
  go('Community', { newFeed });
  await wait();
  expect(shown()[0]).toBe(newFeed);
  // Without a timeline there is nothing to write to either, so the button is missing too.
  await openCommunity(FeedsScreen);
  expect(shown()).toEqual([]);
  expect(screen.queryByText('Add a post')).toBeNull();
});
