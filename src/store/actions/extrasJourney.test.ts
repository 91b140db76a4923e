import { createService } from '../../../service';
import type { FeedPost, ProgressImage } from '../../api/records';
import { replaceFetch } from '../../platform/http';
import { State } from '../state';
import { resetStore } from '../testing';
import {
  addComment,
  addPost,
  deleteProgressImageWithID,
  getAllChallenges,
  getChallengePosts,
  getComments,
  getLiveClasses,
  getProgressImageWithID,
  getScoreSchema,
  getWorkoutsFeedCategories,
  getWorkoutsPreviewCard,
  likePost,
  loadSubs,
  moveToNextWeek,
  progressImages,
  subscribeChallenge,
  unsubscribeChallenge,
} from './index';
import { fakeTime, settle } from './testing';

const service = createService();
let store: ReturnType<typeof resetStore>;

beforeEach(async () => {
  fakeTime();
  service.reset();
  replaceFetch(service.fetch);
  store = resetStore({ appState: { ac: service.tokenOf('member') } });
  expect(await store.dispatch(loadSubs())).toBe(true);
  await settle();
});
afterEach(() => {
  jest.useRealTimers();
  replaceFetch();
});

it('a member joins a challenge, takes part in its talk and leaves for good', async () => {
  expect(await store.dispatch(getAllChallenges())).toBe(true);
  expect(await store.dispatch(getScoreSchema())).toBe(true);
  const [open] = store.getState().challengesState.challenges;
  expect(await store.dispatch(subscribeChallenge(open))).toBe(true);
  await store.dispatch(getAllChallenges());
  expect(store.getState().challengesState.subscriptionsChallenges.map(({ id }) => id)).toContain(open.id);

  const timeline_id = open.timeline_id ?? '';
  expect(await addPost({ timeline_id, title: 'tilte', description: 'Day 1 done' })).toBe(true);
  let page: FeedPost[] = [];
  await store.dispatch(
    getChallengePosts(timeline_id, 10, '', (posts) => {
      page = posts;
    }),
  );
  const own = page.find(({ description }) => description === 'Day 1 done');
  const post_id = own?.id ?? 0;
  expect(await likePost({ type: 'like', timeline_id, post_id })).toBe(true);
  expect(await addComment({ content: 'Go', timeline_id, post_id })).toBe(true);
  const comments = jest.fn();
  await getComments(post_id, 10, '', comments);
  expect(comments.mock.calls[0][0]).toMatchObject([{ content: 'Go' }]);

  expect(await store.dispatch(unsubscribeChallenge(open))).toBe(true);
  await store.dispatch(getAllChallenges());
  const { challenges, subscriptionsChallenges } = store.getState().challengesState;
  expect([...challenges, ...subscriptionsChallenges].map(({ id }) => id)).not.toContain(open.id);
});

it('quick workouts and classes come with the program', async () => {
  const [challenges] = State.getWorkoutsFeedCategories();
  expect(challenges.items.length).toBeGreaterThan(0);
  expect(State.getLiveClasses()?.sessions?.length).toBeGreaterThan(0);
  const [card] = challenges.items;
  expect(await store.dispatch(getWorkoutsPreviewCard('challenges', card.id))).toBe(true);
  expect(State.getWorkoutsPreviewCards()[0].items.length).toBeGreaterThan(0);
  expect(await store.dispatch(getWorkoutsFeedCategories(true))).toBe(true);
  expect(await store.dispatch(getLiveClasses(true, true))).toBe(true);
});

it('a progress photo is kept, shown and deleted', async () => {
  expect(await store.dispatch(progressImages('data:png;base64,iVBOR', 80))).toBe(true);
  const [{ code }] = State.getUserProgressImages() as ProgressImage[];
  expect(await store.dispatch(getProgressImageWithID(code))).toBe('data:image/png;base64,iVBOR');
  expect(await store.dispatch(deleteProgressImageWithID(code))).toBe(true);
  expect(await store.dispatch(getProgressImageWithID(code))).toBe('');
});

it('impatient presses move the program by one week', async () => {
  const week = State.getDefaultSub().range?.follow?.week ?? 0;
  const presses = [1, 2, 3].map(() => store.dispatch(moveToNextWeek()));
  expect(await Promise.all(presses)).toEqual([true, true, true]);
  await settle();
  expect(State.getDefaultSub().range?.follow?.week).toBe(week + 1);
});
