/*
 * Checks that a workout trained as a guest reaches the account the guest signs up for, exactly
 * once, even if the app ends in the middle. A test first calls train, which prepares the phone and
 * blocks the guest's reports, then finishes, signs up or restarts, and at last compares what the
 * service knows with TRAINED.
 */
import type { ProfileAnswer } from '../api/records';
import {
  ask,
  endAfter,
  killApp,
  newPhone,
  openPage,
  phone,
  press,
  pressBackKey,
  service,
  startApp,
  texts,
  type,
  wait,
} from './testing';

/**
 * Kept from before train replaces it, so that it can be put back after each test and known can ask
 * the service directly.
 */
const { fetch } = service;
afterEach(() => {
  service.fetch = fetch;
});
afterAll(killApp);

const GUEST = 211;
/**
 * Required at each call, so that it is the store in use at that moment and not one from before a
 * restart.
 */
const state = () => (require('../store') as typeof import('../store')).State;

/** A guest trains in the gym. The answers to reports of the guest's workouts never come. */
async function train(): Promise<void> {
  newPhone(new Date(2026, 3, 6, 12));
  // The user in the root entry and the one in the session must agree in id. Without a stored root,
  // the empty text fails to parse and the test stops here.
  const ac = service.tokenOf('guest');
  const user = { id: GUEST, info: { gender: 'female', finish_wizard: true, reg_method: 'guest' } };
  const root = JSON.parse(phone.stored.get('root') ?? '');
  phone.stored.set('root', JSON.stringify({ ...root, user, '@user': GUEST }));
  phone.secured.set('session', JSON.stringify({ userId: GUEST, ac }));
  await ask('PATCH /api/user/info', { info: { place: 'gym' } }, 'guest');
  // Fails just the reports that carry the guest's token. Once the account has its own token, the
  // same report gets through, so it can arrive only under the new account.
  service.fetch = async (url, init) => {
    const isReport = String(url).endsWith('/sub/follow') && JSON.stringify(init?.headers).includes(ac);
    if (isReport) throw new TypeError('Failed to fetch');
    return fetch(url, init);
  };
  await startApp();
  await press("Let's train");
  await press(/^Up next/);
  await press('Start workout', 6);
  await wait(20 * 60);
}

async function finish(): Promise<void> {
  for (const name of ['Leave the workout', 'I finished my workout', 'Just right', 'Continue'])
    await press(name);
  await wait(5);
  await press('Close', 5);
}

async function restart(): Promise<void> {
  killApp();
  await startApp();
}

async function signUp(way: string): Promise<void> {
  await openPage('GuestSignup');
  if (way === 'e-mail') {
    await type('E-mail', 'aya@example.com');
    await type('Password', 'trivona123');
    await press('Sign up', 10);
  } else {
    await press(`Login with ${way}`, 3);
    await press('Omar Khaled', 10);
  }
}

/** What the service knows of the user who is signed in. */
async function known() {
  const headers = { Authorization: `Bearer ${state().getAC()}` };
  const answer = await fetch('http://service/api/get_profile', { headers });
  const { subs, gameinfo } = ((await answer.json()) as { data: { Profile: ProfileAnswer } }).data.Profile;
  return { track: subs?.[0].user_info?.track, actions: gameinfo?.actions };
}
/**
 * One day and one action: a lost workout leaves less than this, a doubled one more.
 */
const TRAINED = { track: [{ w: 1, d: 1 }], actions: { 1: 1 } };

it.each(['e-mail', 'Facebook', 'Google'])(
  'a workout that was not sent yet comes along into an account by %s',
  async (way) => {
    await train();
    await finish();
    await signUp(way);
    await press('Close', 20);
    expect(state().isUserGuest()).toBe(false);
    expect(texts()).toContain('Done');
    expect(await known()).toEqual(TRAINED);
  },
);

// With infinity the app is never ended during the sign-in; with 10 it stops partway. The restart
// afterwards happens in both cases.
it.each([
  ['', Number.POSITIVE_INFINITY],
  [', also if the app ends while the sign-in is being saved', 10],
])('so does one that was left halfway%s', async (_, changes) => {
  await train();
  await restart();
  // Puts off the question whether to go on, which otherwise stands before the sign-up. It is asked
  // again after the restart.
  await pressBackKey();
  await openPage('GuestSignup');
  await press('Login with Google', 3);
  endAfter(changes);
  await press('Omar Khaled', 10);
  await restart();
  await press('Yes, keep going', 3);
  await finish();
  expect(state().getUserName()).toBe('Omar Khaled');
  expect(await known()).toEqual(TRAINED);
});

// The numbers are tied to the order in which the app saves things. If a sign-in saves more or less
// than before, they have to be counted anew, or a case no longer hits the moment in its name.
it.each([
  ['the sign-in is saved', 6],
  ['the rest of the sign-in is saved', 8],
  ['the workout is handed over', 12],
  ['all of that is noted', 18],
])('a workout is neither lost nor doubled if the app ends before %s', async (_, changes) => {
  await train();
  await finish();
  await openPage('GuestSignup');
  await press('Login with Google', 3);
  endAfter(changes);
  await press('Omar Khaled', 10);
  await restart();
  // If the app ended too early, the user is still a guest and has to sign up again.
  if (state().isUserGuest()) await signUp('Google');
  await wait(20);
  expect(state().getUserName()).toBe('Omar Khaled');
  expect(await known()).toEqual(TRAINED);
});
