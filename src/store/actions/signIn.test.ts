/*
 * Runs the sign-in and registration thunks against a real store and a served table of replies,
 * then compares the requests sent, their tokens and the state left behind. A successful run goes
 * from registration to token, to the user of that token, to the stored sign-in and last to the
 * report. The other tests break that path at one point: a refusal, a lost answer, a second sign-in
 * meanwhile. Each store starts from resetStore, so the state a test needs is passed in there.
 */
import type { User } from '../../api/records';
import { provide } from '../../runtime/services';
import { State } from '../state';
import { resetStore } from '../testing';
import {
  appleLogin,
  appleRegister,
  fblogin,
  googleLogin,
  googleRegister,
  guestRegister,
  login,
  mobileLogin,
  mobileRegistration,
  registerByMail,
  twitterLogin,
  twitterRegistration,
  userChangePassword,
  userResetPassword,
} from './index';
import { type Call, namesOf, serve, settle } from './testing';

const user = { id: 7, username: 'a@b.c', info: { name: 'Sara' } };
const token = { body: { access_token: 'T7' } };
const google = { id: 'g1', email: 'a@b.c', name: 'Sara' };
const refused = (body: object) => ({ status: 400, body });

/**
 * Replies for a run that succeeds throughout. The registration says that the account exists
 * already, so a test about a new account has to override that entry; the others spread this table
 * and replace just the path they are about.
 */
const registered = {
  'POST /user/social_register': { body: { info: { already_registered: true } } },
  'POST /oauth/token': token,
  'GET /user/me': { body: user },
  'PATCH /user/info': { body: user },
};
/**
 * Reads the first request, which must therefore be the registration: it is the one whose body
 * wraps its fields in a form with an info record.
 */
const formOf = (calls: Call[]) => (calls[0].body as { form: { info: Record<string, unknown> } }).form;

describe('a registration', () => {
  it('signs in before it reports, so that the reports carry the new token', async () => {
    // The device token makes the sign-in send its report, the last request expected below. The
    // guest's token and reg_method make signUpInfo add import_guest, and his goal travels along as
    // an answer given so far.
    const store = resetStore({
      appState: {
        ac: 'GUEST',
        deviceToken: 'D',
        user: { id: 3, info: { reg_method: 'guest', goal: ['x'] } },
      },
    });
    const calls = serve(registered);

    expect(await store.dispatch(googleRegister(google))).toBe(true);
    // The sign-in dispatches the report without waiting for it, so the request has to be given
    // time before the calls are counted.
    await settle();

    expect(formOf(calls)).toMatchObject({
      user_id: 'g1',
      network: 'google',
      info: { goal: ['x'], import_guest: true, orient_status: 'new' },
    });
    expect(namesOf(calls)).toEqual([
      'POST /user/social_register',
      'POST /oauth/token',
      'GET /user/me',
      'PATCH /user/info',
    ]);
    // The first two requests go out before there is a new token. The user is read with T7 set just
    // for that call, and the report gets T7 from the store, which works only if the sign-in has
    // been stored by then.
    expect(calls.slice(2).map((call) => call.token)).toEqual(['T7', 'T7']);
    const types = store.actions.map(({ type }) => type);
    expect(types.indexOf('LoginSucc')).toBeLessThan(types.indexOf('InternalUserUpdateInfo'));
    // The account counts as existing: neither it nor the guest has a createdAt, an empty date
    // parses to NaN, and a comparison with NaN is false, so isOfGuest doesn't overrule the
    // registration's answer.
    expect(store.getState().appState).toMatchObject({
      ac: 'T7',
      login_: true,
      user: { id: 7, info: { already_registered: true } },
    });
  });

  // The guest dates from 2026-03-03. An account of 03-04 is younger, so it counts as new although
  // the registration calls it existing; one of 03-02 is older and stays an existing account.
  it.each([
    [
      'younger than a guest counts as made by the guest, whose last attempt got no answer',
      '2026-03-04',
      false,
    ],
    ['older than a guest does not', '2026-03-02', true],
  ])('of an existing account that is %s', async (_, createdAt, existed) => {
    const guest = { id: 3, createdAt: '2026-03-03', info: { reg_method: 'guest' } };
    const store = resetStore({ appState: { ac: 'GUEST', user: guest }, metricsState: { steps: 900 } });
    serve({ ...registered, 'GET /user/me': { body: { ...user, createdAt } } });
    await store.dispatch(googleRegister(google));
    expect(State.getUserInfo().already_registered).toBe(existed);
    // Steps counted as a guest go on in an account that he has made himself, but must not mix with
    // the values of an account that was there before.
    expect(store.getState().metricsState).toEqual(existed ? {} : expect.objectContaining({ steps: 900 }));
  });

  it('of a guest is no sign-up for the screens', async () => {
    const store = resetStore();
    serve(registered);
    await store.dispatch(guestRegister({ id: 'u', email: 'u', name: 'Guest' }));
    // storeSignIn adds login_ to the action just when the caller passes it, so an undefined value
    // here shows that the guest's registration didn't ask for the screens of a new user.
    expect(store.getState().appState).toMatchObject({ ac: 'T7', login_: undefined });
  });

  it('with Apple carries the answers and the link too', async () => {
    provide({ hasHMS: () => true });
    const store = resetStore({
      appState: { user: { info: { place: 'gym' } }, dynamicURLInfo: { setup_params: 's' } },
    });
    const calls = serve(registered);
    await store.dispatch(appleRegister({ user: 'a1', email: null, name: null }));
    // Three sources meet in one record: place from the stored profile, setup_params from the link
    // and isHuawei from the phone's services. The status is written after them, so none of them
    // can replace 'new'.
    expect(formOf(calls).info).toEqual(
      expect.objectContaining({ place: 'gym', setup_params: 's', orient_status: 'new', isHuawei: true }),
    );
    // Put back so that signUpInfo adds isHuawei to no form of the tests that follow.
    provide({ hasHMS: () => false });
  });
});

const account = { email: 'a@b.c', name: 'Sara' };
it.each([
  ['google', googleLogin({ id: '1', ...account }), googleRegister({ id: '1', ...account })],
  ['apple', appleLogin({ user: '1', ...account }), appleRegister({ user: '1', ...account })],
  [
    'twitter',
    twitterLogin({ userID: '1', email: 'a@b.c', userName: 'Sara' }),
    twitterRegistration({ userID: '1', email: 'a@b.c', userName: 'Sara' }),
  ],
])('an account of %s is told by its id, address and name', async (network, signIn, signUp) => {
  // Runs one creator on a fresh store and keeps the requests that identify the account. A
  // registration nests these fields in a form, whereas a token request has them at the top of its
  // body, hence the fallback.
  const formsOf = async (creator: typeof signIn) => {
    const calls = serve(registered);
    expect(await resetStore().dispatch(creator)).toBe(true);
    const told = calls.filter(({ name }) => /social_register|token/.test(name));
    return told.map(({ body }) => (body as { form?: object }).form ?? body);
  };
  const expected = expect.objectContaining({ network, user_id: '1', ...account });
  // Who signs up is signed in afterwards.
  expect([await formsOf(signIn), await formsOf(signUp)]).toEqual([[expected], [expected, expected]]);
});

describe('without success', () => {
  const noConnection = expect.stringContaining('تأكد من اتصالك بالانترنت');

  // Each row has a request, the replies and the state expected afterwards. A refusal with status
  // 400 is an answer about the account, so a social sign-in sets alreadySocialRegistered to false.
  // A 5xx status or no answer says nothing about the account: the flag stays undefined and the
  // text speaks of the connection.
  it.each([
    [
      'a registration that is refused',
      googleRegister(google),
      { 'POST /user/social_register': refused({ error: 'exists' }) },
      { error: 'انت مشترك بالفعل , برجاء الدخول!', alreadySocialRegistered: true },
    ],
    [
      'a registration without answer',
      googleRegister(google),
      { 'POST /user/social_register': 'no answer' as const },
      { error: noConnection, alreadySocialRegistered: undefined },
    ],
    [
      'a registration while the service is out of order',
      googleRegister(google),
      { 'POST /user/social_register': { status: 500, body: {} } },
      { error: noConnection, alreadySocialRegistered: undefined },
    ],
    [
      'a social sign-in while the service is out of order',
      googleLogin(google),
      { 'POST /oauth/token': { status: 502, body: '<html>' } },
      { error: noConnection, alreadySocialRegistered: undefined },
    ],
    [
      'an unknown account',
      googleLogin(google),
      { 'POST /oauth/token': refused({ error: 'unknown' }) },
      { error: '', alreadySocialRegistered: false },
    ],
    [
      'an unknown account, in words only',
      googleLogin(google),
      { 'POST /oauth/token': refused({ error_description: 'Unknown account' }) },
      { error: '', alreadySocialRegistered: false },
    ],
    [
      'a social sign-in without answer',
      googleLogin(google),
      { 'POST /oauth/token': 'no answer' as const },
      { error: noConnection, alreadySocialRegistered: undefined },
    ],
    [
      'a token whose user cannot be read',
      googleLogin(google),
      { 'POST /oauth/token': token, 'GET /user/me': 'no answer' as const },
      { error: 'حاول مرة اخرى !' },
    ],
    [
      'a wrong password',
      login('a@b.c', 'x'),
      { 'POST /oauth/token': refused({ error: 'invalid_grant', error_description: 'Wrong password' }) },
      { error: 'Wrong password', loginError: '' },
    ],
    [
      'an address that is not confirmed',
      login('a@b.c', 'x'),
      { 'POST /oauth/token': { body: { access_token: 'NOT_ACTIVATED' } } },
      { error: '', loginError: 'NOT_ACTIVATED' },
    ],
    [
      'a Facebook sign-in that the user cancels',
      fblogin(),
      {},
      { error: expect.stringContaining('فيسبوك'), loginError: '' },
    ],
    [
      'a server that answers a registration with a page',
      registerByMail({ name: 'S', email: 'a@b.c', password: 'p' }),
      { 'POST /user/register': { status: 502, body: '<HTML><body>Bad Gateway</body>' } },
      { error: 'Generic.Error.Message.text' },
    ],
    [
      'a refused change of the password',
      userChangePassword('old', 'new'),
      { 'PATCH /user/password': refused({ error: 'x', error_description: 'Too short' }) },
      { error: 'Too short' },
    ],
  ])('%s ends the loader and says so', async (_name, creator, replies, expected) => {
    // An old refusal is put in first, so that the rows expecting an empty loginError prove that a
    // new attempt clears it.
    const store = resetStore({ appState: { loginError: 'NOT_ACTIVATED' } });
    serve(replies);
    expect(await store.dispatch(creator)).toBe(false);
    const { appState } = store.getState();
    // toMatchObject wants a key to exist even where undefined is expected. The default supplies
    // it, and the spread after it lets a real value from the state win.
    expect({ alreadySocialRegistered: undefined, ...appState }).toMatchObject({ busy: false, ...expected });
    // Holds for the row with a valid token too: a token whose user can't be read is not stored.
    expect(appState.ac).toBeUndefined();
  });
});

describe('what was said before a sign-in', () => {
  const said = { description: 'Hi', notification_system: { water: { enabled: true } }, af_status: 'Organic' };
  const guest = { id: 3, info: { ...said, name: 'Guest', reg_method: 'guest', trackingUID: 'U' } };
  // What is known about the phone rather than the person. It survives even where the guest's
  // answers are dropped for those of an existing account.
  const ofPhone = { af_status: 'Organic', trackingUID: 'U' };
  const isNew = { 'POST /user/social_register': { body: { info: { already_registered: false } } } };

  // The columns are the stored user, the request, replies that replace the usual ones, and the
  // fields that must remain. Without a registration's answer the account counts as existing, so a
  // guest's description is dropped. It is kept if the registration says the account is new, if the
  // guest has the same id 7, or if nobody with an id was there before.
  it.each<[string, User, ReturnType<typeof login>, object, object]>([
    ["a guest's stays out of an account", guest, login('a@b.c', 'p'), {}, ofPhone],
    ['also if he meant to sign up', guest, googleRegister(google), {}, ofPhone],
    ["a guest's goes into a new account", guest, googleRegister(google), isNew, { ...said, ...ofPhone }],
    [
      'also by e-mail',
      guest,
      login('a@b.c', 'p', undefined, { already_registered: false }),
      {},
      { ...said, ...ofPhone },
    ],
    ['a guest who signs in again keeps it', { ...guest, id: user.id }, login('a@b.c', 'p'), {}, said],
    ['that of somebody without an account goes along', { info: said }, login('a@b.c', 'p'), {}, said],
  ])('%s', async (_, stored, creator, replies, expected) => {
    const store = resetStore({ appState: { ac: stored.id ? 'GUEST' : '', user: stored } });
    serve({ ...registered, ...replies });
    expect(await store.dispatch(creator)).toBe(true);
    const { description, notification_system, af_status, trackingUID, name } = State.getUserInfo();
    // The name comes last because the account's own must win over 'Guest' in every row. The
    // tracking id of the stored user is the default that a row may repeat.
    expect({ description, notification_system, af_status, trackingUID, name }).toEqual({
      trackingUID: stored.info?.trackingUID,
      ...expected,
      name: 'Sara',
    });
  });
});

it('a late answer signs nobody in when somebody else has signed in meanwhile', async () => {
  for (const path of ['POST /oauth/token', 'GET /user/me']) {
    const store = resetStore();
    const other = { type: 'LoginSucc', data: { ac: 'T9', user: { id: 9, info: {} } } } as const;
    // The reply is a function, so the other sign-in happens while the request is under way. It
    // goes straight to the store and doesn't raise the signIns counter; the changed token alone
    // tells that the answer is late.
    const meanwhile = (reply: { body: unknown }) => () => {
      store.dispatch(other);
      return reply;
    };
    const replies = { ...registered, [path]: meanwhile(path === 'GET /user/me' ? { body: user } : token) };
    const calls = serve(replies);
    expect(await store.dispatch(login('a@b.c', 'p'))).toBe(false);
    // The path that was overtaken must be the last one asked: after a late token, its user isn't
    // loaded any more.
    expect(calls[calls.length - 1].name).toBe(path);
    expect(store.getState().appState).toMatchObject({ ac: 'T9', user: { id: 9 } });
  }
});

it('the token of a sign-in that fails goes out no more', async () => {
  const store = resetStore({ appState: { ac: 'GUEST' } });
  const calls = serve({ 'POST /oauth/token': token, 'GET /user/me': 'no answer' });
  await store.dispatch(login('a@b.c', 'p'));
  await store.dispatch(userChangePassword('old', 'new'));
  // T7 is used for reading its user and then dropped by API.Init() without an argument. When that
  // reading fails, the next request carries the guest's token again.
  expect(calls.map((call) => call.token)).toEqual(['GUEST', 'T7', 'GUEST']);
});

describe('by mobile number', () => {
  it('sends Latin digits and signs in', async () => {
    const store = resetStore();
    const calls = serve(registered);
    // Both arguments mix Arabic-Indic digits with the extended set used for Persian, such as the
    // last digit of the number and the first of the code. Both sets must become Latin digits.
    expect(await store.dispatch(mobileLogin('٢٠١۰', '۱٢٣٤'))).toBe(true);
    expect(calls[0].body).toMatchObject({ user_id: '2010', code: '1234', network: 'mobile' });
  });

  // A known code becomes a text key, an unknown one is shown as it came, and a refusal without a
  // code falls back to a general text. Without an answer the code typed in isn't to blame, so
  // isotperror is false.
  it.each([
    [refused({ error: 'incorrect' }), 'otp.code.errorIncorrect', true],
    [refused({ error: 'mobile_taken' }), 'mobile_taken', true],
    [refused({ message: '?' }), 'حاول مرة اخرى !', true],
    ['no answer' as const, expect.stringContaining('بالانترنت'), false],
  ])('a registration that fails with %j tells why', async (reply, error, isotperror) => {
    const store = resetStore();
    serve({ 'POST /user/social_register': reply });
    const onFail = jest.fn();
    expect(await store.dispatch(mobileRegistration('1', '2', onFail))).toBe(false);
    expect(store.getState().appState).toMatchObject({ busy: false, error, isotperror });
    // The callback runs once for each kind of failure, the lost connection included.
    expect(onFail).toHaveBeenCalledTimes(1);
  });

  // For a sign-in the reason comes in error_description, not in error as for the registration
  // above.
  it.each([
    ['code_expired', 'otp.code.errorCodeExpired'],
    ['not_registered', 'otp.code.errorNotRegistered'],
  ])('turns "%s", for which a sign-in was refused, into a text', async (error_description, text) => {
    const store = resetStore();
    serve({ 'POST /oauth/token': refused({ error_description }) });
    await store.dispatch(mobileLogin('1', '2'));
    expect(store.getState().appState.error).toBe(text);
  });
});

it('keeps of a password reset only that the code was sent', async () => {
  const store = resetStore();
  serve({ 'POST /user/reset_password': { body: { status: true, code: '1234' } } });
  expect(await store.dispatch(userResetPassword('a@b.c'))).toBe(true);
  // The reply contains the code itself, 1234, but the state may hold no more than true.
  expect(store.getState().appState.resetPasswordCode).toBe(true);
});
