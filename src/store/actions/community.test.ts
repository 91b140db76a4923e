import { createService } from '../../../service';
import { replaceFetch } from '../../platform/http';
import { quietServices, services } from '../../runtime/services';
import { resetStore } from '../testing';
import { addPost, getChallengePosts, getUserPublicInfo, likePost } from '.';

const service = createService();
const STORE = '/social/api/v1/social/post/t-1/store';

let store: ReturnType<typeof resetStore>;
const event = jest.fn();

beforeEach(() => {
  service.reset();
  replaceFetch(service.fetch);
  event.mockReset();
  services.FacebookManager = { ...quietServices().FacebookManager, event };
  const info = { name: 'Sara', profile_pic: 'p.jpg' };
  store = resetStore({ appState: { ac: service.tokenOf('member'), user: { id: 200, info } } });
});
afterAll(() => replaceFetch());

test('a new post shows its author at once, and blanks are no description', async () => {
  service.fault({ path: STORE, status: 200, body: { status: true, item: { id: 10 } } });
  const post = { timeline_id: 't-1', title: 'tilte', description: '  ', image: 'iVBOR' };
  const done = jest.fn();

  expect(await addPost(post, done)).toBe(true);
  expect(service.log[0].body).toEqual({ timeline_id: 't-1', title: 'tilte', image: 'iVBOR' });
  expect(done).toHaveBeenCalledWith({ id: 10, user: { id: 200, name: 'Sara', profile_pic: 'p.jpg' } });
});

test.each([
  ['pic', { image: 'iVBOR', description: 'Done' }],
  ['text', { description: 'Done' }],
])('a failed post counts as "%s" and is not called back', async (type, content) => {
  service.fault({ path: STORE, drop: true });
  const done = jest.fn();
  expect(await addPost({ timeline_id: 't-1', ...content }, done)).toBe(false);
  expect(done).not.toHaveBeenCalled();
  expect(event).toHaveBeenCalledWith('post', { type, status: false });
});

test('a timeline comes page by page', async () => {
  const page = [{ id: 9 }];
  service.fault({
    path: '/social/api/v1/social/post/t-1/index',
    status: 200,
    body: { status: true, data: page },
  });
  const done = jest.fn();
  expect(await store.dispatch(getChallengePosts('t-1', 10, 't-1,10', done))).toBe(true);
  expect(service.log[0].query).toEqual({ limit: '10', start_key: 't-1,10' });
  expect(done).toHaveBeenCalledWith(page);
});

test('a failure stays with the caller', async () => {
  service.fault({ path: '*', drop: true });
  expect(await likePost({ type: 'like', timeline_id: 't-1', post_id: 10 })).toBe(false);
  expect(await getUserPublicInfo(201)).toBeUndefined();
  expect(store.actions).toEqual([]);
});
