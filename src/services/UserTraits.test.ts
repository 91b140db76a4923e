import type { UserInfo } from '../api/records';
import { resetStore } from '../store/testing';
import { getUserInfo, getUserInfoStrings, whereSignupNavigated } from './UserTraits';

const traitsOf = async (info?: UserInfo) => {
  resetStore({ appState: { user: { id: 7, createdAt: '2024-05-01T18:30:00.900Z', info } } });
  return getUserInfo();
};

test.each([
  ['bmi', { weight: 80, height: '180' }, expect.closeTo(0.2469, 4)],
  ['bmi', {}, 100],
  ['goal', { goal: ['', 'Losing Fat'] }, 'Losing Fat'],
  ['goal', { goal: [' a', 'b', ''] }, 'a,b'],
  ['goal', { goal: ',x' }, ',x'],
  ['goal', {}, ''],
  ['tool', { tools: ['mat', 'band'] }, 'mat,band'],
  ['tool', { tools: 'mat' }, ''],
  ['phone', { mobile: '2010' }, '+2010'],
  ['phone', {}, ''],
  ['created_at', {}, 1714588200],
  ['reg_from', {}, 'mobile'],
  [
    'setup_params',
    { setup_params: 'https://trivona.example/a?u=SECRET&b=1' },
    'https://trivona.example/a?u=&b=1',
  ],
])('%s of %j', async (name, info, value) => {
  expect((await traitsOf(info as UserInfo))[name]).toEqual(value);
});

test('an account of unknown age counts as new', async () => {
  resetStore({ appState: { user: { id: 7, createdAt: null, info: {} } } } as never);
  expect((await getUserInfo()).created_at).toBeCloseTo(Date.now() / 1000, -1);
});

test('without a profile only the app and the device are told', async () => {
  const traits = await traitsOf();
  expect(traits).not.toHaveProperty('name');
  expect(traits).toMatchObject({
    sub_type: 'Free',
    introslides: 'v2',
    pushmessages: 'N/A',
    induction: false,
  });
});

test('every trait has a text', async () => {
  resetStore({
    appState: { user: { id: 7, info: { name: 'Sara' } } },
    subsState: { gameInfo: { points: 40 } },
  });
  expect(await getUserInfoStrings()).toMatchObject({
    induction: 'false',
    weight_target: '',
    points: '40',
    appInstanceId: '',
  });
});

test('sign-up comes before the questionnaire unless the configuration says otherwise', () => {
  expect(whereSignupNavigated()).toEqual({ where: 'Beforescript' });
  resetStore({ appState: { remoteConfig: { conv_config: { signup: { flow: 'after' } } } } });
  expect(whereSignupNavigated()).toEqual({ where: 'Afterscript' });
});
