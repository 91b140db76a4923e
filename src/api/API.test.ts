/*
 * Pins down what the app's `API` methods send and how their promises settle. `givenAnswers`
 * supplies the answers and returns the list of sent requests, so it has to be called before the
 * method under test. Device, clock and store are set anew before each test, because addresses and
 * headers are built from them. The main API and the challenges and timelines are checked apart,
 * since they judge success differently.
 */
import { device } from '../platform/device';
import { HttpFailure, replaceFetch } from '../platform/http';
import { runtime } from '../runtime/values';
import { resetStore } from '../store/testing';
import { API } from './API';
import release from './release.json';
import { givenAnswers } from './testing';

/**
 * Taken from the release data, so that a new release does not break the expected addresses and
 * headers.
 */
const { version, build, cp_version } = release;
const SERVICE = 'http://localhost:4000';
const SOCIAL = `${SERVICE}/social/api/v1`;
const ACCOUNT = { name: 'Sara', email: 's@x.y', password: 'P' };
/**
 * Fields of the server's own. A registration must drop them from the form itself but leave them
 * alone inside `info`.
 */
const OF_SERVICE = { createdAt: 'x', __typename: 'U' };

beforeEach(() => {
  Object.assign(device, { platform: 'android', appBuild: String(build), osVersion: '14' });
  // Ten past midnight local time on 5 January 2026; months count from 0. East of Greenwich by an
  // hour or more, the UTC date is still the 4th, so a mix-up of local time and UTC would show in
  // the start-up address.
  jest.useFakeTimers({ now: new Date(2026, 0, 5, 0, 10, 7) });
  resetStore({ appState: { ac: 'T200', appLang: 'ar' } });
});
// The fake clock and the replaced fetch are global and would otherwise reach into the next test.
afterEach(() => {
  jest.useRealTimers();
  replaceFetch();
});

describe('headers', () => {
  const headersOf = async (call: () => Promise<unknown>) => {
    // Carries both `status` and `id`, because challenge and timeline calls reject an answer
    // without a status.
    const sent = givenAnswers(() => ({ body: { status: true, id: 1 } }));
    await call();
    return sent[0].headers;
  };

  test('a request carries the token, update version and language of its moment', async () => {
    const expected = { Authorization: 'Bearer T200', 'trivona-ver': cp_version, lang: 'ar' };
    expect(await headersOf(() => API.UserMe())).toMatchObject(expected);
    expect(await headersOf(() => API.getPost({ timeline_id: 't', id: 1 }))).toMatchObject(expected);
    // The store now has another language and no token. `toEqual` also proves that the
    // Authorization header is left out, not sent empty.
    resetStore({ appState: { appLang: 'en' } });
    expect(await headersOf(() => API.UserMe())).toEqual({ 'trivona-ver': cp_version, lang: 'en' });
  });

  test('a token that was handed over goes out until it is taken back or the store has its own', async () => {
    const token = async () => (await headersOf(() => API.UserMe())).Authorization;
    // The handed-over token wins over the T200 in the store, for the main API and for challenges
    // alike. An empty string takes it back.
    API.Init('NEW');
    expect(await token()).toBe('Bearer NEW');
    expect((await headersOf(() => API.getChallenges())).Authorization).toBe('Bearer NEW');
    API.Init('');
    expect(await token()).toBe('Bearer T200');
    API.Init('NEW');
    // Once the store holds a different token, T201, that one goes out although `NEW` was never
    // taken back.
    resetStore({ appState: { ac: 'T201' } });
    expect(await token()).toBe('Bearer T201');
  });

  test('analytics have no Authorization', async () => {
    const analytics = await headersOf(() => API.trackEvent({ type: 'track' }));
    expect(analytics).toMatchObject({ apiKey: expect.stringMatching(/^[0-9a-f]{32}$/) });
    expect(analytics).not.toHaveProperty('Authorization');
  });
});

// Each row holds a name, the call, method with address, and the body if there is one. A text body
// must match to the letter, including the order of fields and `%20` for a space; an object is
// compared after parsing, so its order is free. Among the edge cases, a replaced meal's `123-2` is
// sent as element 123, `sad` becomes 0, and slashes in a photo's id are encoded so that it stays
// one piece of the path.
test.each<[string, () => Promise<unknown>, string, unknown?]>([
  [
    'mobile sign-in',
    () => API.MobileLogin('2010 0', '1234'),
    `POST ${SERVICE}/api/oauth/token`,
    'user_id=2010%200&email=&name=&photo=&grant_type=social&network=mobile&code=1234&channel=sms',
  ],
  [
    'guest sign-in sends no code',
    () => API.GuestLogin('g1', null, 'Guest', undefined),
    `POST ${SERVICE}/api/oauth/token`,
    'user_id=g1&email=&name=Guest&photo=&grant_type=social&network=guest',
  ],
  [
    'twitter registration takes the name first',
    () => API.TwitterRegister('Sara', 's@x.y', 'u1', null, { level: 2 }),
    `POST ${SERVICE}/api/user/social_register`,
    {
      form: {
        user_id: 'u1',
        email: 's@x.y',
        name: 'Sara',
        photo: null,
        network: 'twitter',
        info: { level: 2 },
      },
      code: '',
      channel: 'sms',
    },
  ],
  [
    'an Apple sign-in, with what Apple vouches by',
    () => API.AppleLogin('a1', null, 'Sara', 'PROOF'),
    `POST ${SERVICE}/api/oauth/token`,
    'user_id=a1&email=&name=Sara&photo=&grant_type=social&network=apple&code=&channel=sms&subject_token=PROOF',
  ],
  [
    'a Google registration, with what Google vouches by',
    () => API.GoogleRegister('g1', 's@x.y', 'Sara', null, {}, 'PROOF'),
    `POST ${SERVICE}/api/user/social_register`,
    {
      form: { user_id: 'g1', email: 's@x.y', name: 'Sara', photo: null, network: 'google', info: {} },
      subject_token: 'PROOF',
    },
  ],
  [
    "a registration goes without the server's own fields, its info keeps them",
    () => API.UserRegister({ ...ACCOUNT, ...OF_SERVICE, info: { level: 2, ...OF_SERVICE } }),
    `POST ${SERVICE}/api/user/register`,
    { form: { ...ACCOUNT, info: { level: 2, ...OF_SERVICE } } },
  ],
  [
    'start-up data with the local time',
    () => API.StartupData(),
    `GET ${SERVICE}/api/startupdata?app_ver=${version}&app_build=${build}&os=android&os_ver=14&cp_ver=${cp_version}&isHuawei=false&now=2026-01-05%2000%3A10%3A07`,
  ],
  [
    'update settings',
    () => API.CodePushConfig(),
    `GET ${SERVICE}/api/cp_config?ac=T200&app_ver=${version}&app_build=${build}&os=android&isHuawei=false&env=Production`,
  ],
  [
    'a day done, with the time of the stopwatch',
    () => {
      // `SubFollow` has no argument for the time; it reads the stopwatch at the moment of the
      // call. The line stands inside the function so that it runs with its row, not when the table
      // is built.
      runtime.workoutTime = 1500;
      return API.SubFollow(7, 203, 2, 1);
    },
    `POST ${SERVICE}/api/sub/follow`,
    { sub_id: 7, program_id: 203, day: 2, week: 1, type: 1, feedback: null, day_type: 1, workout_time: 1500 },
  ],
  [
    'a rated meal that was replaced',
    () => API.MealFeedback('sad', { recipe_id: '123-2', gamification: { type: 'Meal' } }),
    `POST ${SERVICE}/api/feedback`,
    'feedback_value=0&element_id=123&info=',
  ],
  ['live classes', () => API.GetLiveClasses(), `GET ${SERVICE}/api/sessions/`],
  ['a server event done', () => API.FlashDeactive(42), `POST ${SERVICE}/api/flash/deactivate/42`],
  ['a photo', () => API.UserProgressGet('a/../b?c'), `GET ${SERVICE}/api/user_progress/a%2F..%2Fb%3Fc`],
  [
    'a scanned code',
    () => API.validationQRCode('A&b=1 #'),
    `GET ${SERVICE}/api/validateQRCode?code=A%26b%3D1%20%23`,
  ],
  [
    'actions',
    () => API.LogUserActions([{ id: 1, quantity: 1 }]),
    `POST ${SERVICE}/api/useraction/log_actions`,
    { actions: [{ id: 1, quantity: 1 }], calc_points: true },
  ],
  ['posts', () => API.challengePosts('t-1'), `GET ${SOCIAL}/social/post/t-1/index?limit=200&start_key=`],
  ['a body sheet', () => API.uploadInbody('iVBO'), `POST ${SOCIAL}/inbody/base64`, { image: 'iVBO' }],
  ['joining', () => API.subscribeChallenge({ id: 'c-1' }), `POST ${SERVICE}/api/challenge/subscribe/c-1`, {}],
  ['leaders', () => API.getLeaderBoard('c-1'), `GET ${SERVICE}/api/challenge/leaderBoard/c-1?metric=`],
])('%s on the wire', async (_name, call, address, ...[body]) => {
  // One answer serves all rows: `status` for challenges and timelines, `access_token` for
  // sign-ins, `data` for the rest. The body is a rest parameter because Jest would pass its `done`
  // callback as a declared fourth parameter to rows that have three entries.
  const sent = givenAnswers(() => ({ body: { status: true, access_token: 'T', data: [] } }));
  await call();
  const [{ method, url, body: text }] = sent;
  expect(`${method} ${url}`).toBe(address);
  // Rows without a body expect undefined here, so a body sent by mistake fails. For an object this
  // checks just that text was sent, and the next line compares the content.
  expect(text).toEqual(typeof body === 'object' ? expect.any(String) : body);
  if (typeof body === 'object') expect(JSON.parse(text as string)).toEqual(body);
});

// An empty piece, `.` or `..` would change which address the path means, so a deletion could hit
// something else. The refusal must come as a rejected promise and before anything is sent.
test.each(['', '.', '..', undefined])('the path piece %p is refused and nothing sent', async (piece) => {
  const sent = givenAnswers(() => ({ body: {} }));
  await expect(API.UserProgressDel(piece as string)).rejects.toThrow('Not a path piece');
  await expect(API.deletePost({ timeline_id: 't-1', id: piece as never })).rejects.toThrow(
    'Not a path piece',
  );
  expect(sent).toEqual([]);
});

describe('the main API', () => {
  test('resolves with the part of the answer that the call names', async () => {
    givenAnswers(() => ({ body: { access_token: 'NOT_ACTIVATED', data: { Profile: { subs: [] } } } }));
    // The marker for an unverified account is passed on like a token, so callers have to check for
    // it.
    await expect(API.Login('a', 'b')).resolves.toBe('NOT_ACTIVATED');
    await expect(API.GetProfile()).resolves.toEqual({ subs: [] });
    givenAnswers(() => ({ body: '1' }));
    await expect(API.InviteActivate('t', 'p')).resolves.toBe('1');
  });

  test('rejects with the body of a refusal, else with the failure itself', async () => {
    const refusal = { error: 'incorrect', error_description: 'Wrong' };
    givenAnswers(() => ({ status: 400, body: refusal }));
    // Callers get the server's own body and can read `error` from it. Where there is no body or no
    // answer at all, they get an `HttpFailure` instead.
    await expect(API.Login('a', 'b')).rejects.toEqual(refusal);
    givenAnswers(() => ({ status: 500 }));
    await expect(API.UserMe()).rejects.toBeInstanceOf(HttpFailure);
    givenAnswers(() => 'no answer');
    await expect(API.UserMe()).rejects.toBeInstanceOf(HttpFailure);
    // A successful answer without `data`: reading `Profile` from undefined throws, and the call
    // rejects with that error.
    givenAnswers(() => ({ body: {} }));
    await expect(API.GetProfile()).rejects.toBeInstanceOf(TypeError);
  });

  test('an answer without a token signs nobody in, least of all the one before', async () => {
    // The store still holds T200 here. Falling back to it would leave the previous user signed in
    // under a new sign-in.
    givenAnswers(() => ({ body: {} }));
    await expect(API.Login('a', 'b')).rejects.toThrow('no token');
    await expect(API.UserVerify('a', '1234')).rejects.toThrow('no token');
  });

  test('a server that is out of order has no words for the user, a refusal has', async () => {
    // Both answers are plain text; the status makes the difference. The text of a 500 is kept from
    // the caller, that of a 400 is what the call rejects with.
    givenAnswers(() => ({ status: 500, body: 'Internal error' }));
    await expect(API.UserMe()).rejects.toBeInstanceOf(HttpFailure);
    givenAnswers(() => ({ status: 400, body: 'Wrong code' }));
    await expect(API.UserMe()).rejects.toBe('Wrong code');
  });
});

describe('challenges and timelines', () => {
  const post = { id: 10, timeline_id: 't-1' };

  test('resolve with the named part', async () => {
    // Both calls get the same answer: adding resolves with `item`, deleting with `status`.
    givenAnswers(() => ({ body: { status: true, item: post } }));
    await expect(API.addPost(post)).resolves.toEqual(post);
    await expect(API.deletePost(post)).resolves.toBe(true);
  });

  test('fail without a status, whatever the HTTP status says', async () => {
    // The HTTP status is a success here, but `status: false` in the body decides, and the call
    // rejects with `errors`.
    givenAnswers(() => ({ body: { status: false, errors: ['No'] } }));
    await expect(API.addPost(post)).rejects.toEqual(['No']);
    givenAnswers(() => ({ body: {} }));
    // Without `status` and without `errors` the rejection has no value, so a handler must cope
    // with undefined.
    await expect(API.getChallenges()).rejects.toBeUndefined();
    givenAnswers(() => ({ status: 422, body: { errors: ['Late'] } }));
    await expect(API.getChallenges()).rejects.toEqual(['Late']);
    // An empty list says nothing about the reason, so the HTTP failure itself is passed on.
    givenAnswers(() => ({ status: 422, body: { errors: [] } }));
    await expect(API.addPost(post)).rejects.toBeInstanceOf(HttpFailure);
  });
});
