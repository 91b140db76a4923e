import type { SampleName } from '../../service/types';
import type { EndPoints } from '../api/endPoints';
import type { ProfileAnswer, SetRecord } from '../api/records';
import {
  act,
  ask,
  isThere,
  killApp,
  newPhone,
  openPage,
  press,
  pressBackKey,
  service,
  startApp,
  texts,
  type,
  wait,
} from './testing';

const SARA = 200;
const ENDED = 'Please log in again';
const LEFT_HALFWAY = 'No, drop it';
const EXERCISE = 71;

/** Sara trains at the gym. The service ends her sign-in, and then she logs a set. */
async function train(): Promise<void> {
  newPhone(new Date(2027, 0, 5, 18));
  await ask('PATCH /api/user/info', { info: { place: 'gym', nut_tour_done: true } });
  await startApp();
  await press("Let's train");
  await press(/^Up next/);
  await press('Start workout', 6);
  service.endSignIns('member');
  await press(/^Log your sets, Jumping jacks/, 3);
  await type(/^Set 1, /, '12');
  await press('Log your sets', 3);
  await wait(20 * 60);
}

async function signIn(name: string): Promise<void> {
  await press('Continue with email');
  await type('E-mail', `${name}@example.com`);
  await type('Password', 'trivona1');
  await press('Log in', 40);
}

const sum = (values: { value: number }[]) => values.reduce((total, { value }) => total + value, 0);

/** What the service has of the workout. */
async function known(user: 'member' | 'lite' = 'member') {
  const { data } = await ask<{ data: { Profile: ProfileAnswer } }>('GET /api/get_profile', undefined, user);
  const { subs = [], gameinfo } = data.Profile;
  const body = { element_id: [EXERCISE] };
  const { user_sets } = await ask<{ user_sets: Record<string, SetRecord[]> }>(
    'POST /metric/get/user/set',
    body,
    user,
  );
  const times = await ask<{ value: number }[]>(
    'GET /metric/getMetricHistory?metric=workout_time',
    undefined,
    user,
  );
  return {
    days: subs[0].user_info?.track?.length ?? 0,
    sets: user_sets[EXERCISE]?.length ?? 0,
    minutes: sum(times),
    workouts: gameinfo?.actions?.[1] ?? 0,
  };
}

afterAll(killApp);

test('a sign-in that ends during a workout is told afterwards, and nothing of it is lost', async () => {
  await train();
  const before = await known();
  expect(texts()).not.toContain(ENDED);
  await press('Leave the workout');
  await press('I finished my workout');
  await press('Just right');
  await press('Continue', 5);
  expect(texts()).toContain('Your workout is saved and reaches your account a little later');
  expect(await known()).toEqual(before);
  await press('Close', 5);
  expect(texts().filter((text) => text === ENDED)).toHaveLength(1);

  await press('OK');
  await signIn('sara');
  expect(isThere(/Chest and arms Done/)).toBe(true);
  const { days, sets, minutes, workouts } = before;
  expect(await known()).toEqual({
    days: days + 1,
    sets: sets + 1,
    minutes: minutes + 20,
    workouts: workouts + 1,
  });
});

async function restart(): Promise<void> {
  killApp();
  await startApp();
  await wait(5);
}

test('a workout left halfway waits for its own user, and shows to nobody else', async () => {
  await train();
  const [before, others] = [await known(), await known('lite')];
  await restart();
  // She may go on with it first.
  expect([isThere(LEFT_HALFWAY), texts().includes(ENDED)]).toEqual([true, false]);
  await pressBackKey();
  await wait(5);
  expect(texts()).toContain(ENDED);

  await press('OK');
  await signIn('lite');
  await restart();
  expect(isThere(LEFT_HALFWAY)).toBe(false);
  expect([await known(), await known('lite')]).toEqual([before, others]);
  await openPage('Settings');
  await press('Log out', 5);

  await press('I already have an account.');
  await signIn('sara');
  await restart();
  expect(isThere(LEFT_HALFWAY)).toBe(true);
  expect(await known()).toEqual({ ...before, sets: before.sets + 1 });
});

/** The modules of the current run of the app. */
const code = () => ({
  ...(require('../api/API') as typeof import('../api/API')),
  ...(require('../services/askedDeletion') as typeof import('../services/askedDeletion')),
  ...(require('../store') as typeof import('../store')),
});
const become = (sample: SampleName, id: number, reg_method = 'email') => {
  const user = { id, info: { gender: 'female', finish_wizard: true, reg_method } };
  code().store.dispatch({ type: 'LoginSucc', data: { ac: service.tokenOf(sample), user } });
};
const load = (calls: Pick<EndPoints, 'UserMe'> = code().API) => calls.UserMe().catch(() => undefined);

test.each<[string, () => Promise<unknown>]>([
  [
    'a request of a user who has left',
    async () => {
      const earlier = code().API.callsWith(service.tokenOf('member'));
      service.endSignIns('member');
      become('lite', 201);
      await load(earlier);
    },
  ],
  [
    'a sign-in that is under way',
    async () => {
      code().API.Init('unknown');
      await load();
      code().API.Init();
    },
  ],
  [
    'another refusal',
    async () => {
      service.fault({ path: '/api/user/me', status: 401, body: { error: 'invalid_request' } });
      await load();
    },
  ],
  [
    'a guest, who could not sign in again',
    async () => {
      become('guest', 211, 'guest');
      service.endSignIns('guest');
      await load();
    },
  ],
  [
    'an account that is being deleted',
    async () => {
      await code().noteDeletion({ user: SARA });
      service.endSignIns('member');
      await load();
    },
  ],
])('%s ends no sign-in', async (_, happen) => {
  newPhone(new Date(2027, 0, 5, 18));
  await startApp();
  await act(happen);
  await wait(5);
  expect([texts().includes(ENDED), code().State.IsLoggedIn()]).toEqual([false, true]);
});

test('whoever wants to delete the account after the sign-in has ended is led to the sign-in', async () => {
  newPhone(new Date(2027, 0, 5, 18));
  await startApp();
  await openPage('ProfileDeletion');
  service.endSignIns('member');
  await press('Continue deleting my account');
  await press('Continue', 5);
  expect([texts().includes(ENDED), texts().includes('Something went wrong')]).toEqual([true, false]);
});
