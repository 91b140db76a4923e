import type { SampleName } from '../../service/types';
import type { ProfileAnswer, SetRecord } from '../api/records';
import type { DoneDay } from '../store/doneDays';
import {
  act,
  ask,
  isThere,
  killApp,
  names,
  newPhone,
  openPage,
  phone,
  press,
  service,
  setLine,
  startApp,
  texts,
  type,
  wait,
} from './testing';

const MEMBER = 200;
const NOON = new Date(2026, 3, 6, 12);

/** The path to which each kind of entry is sent. */
const ROADS = {
  metrics: '/metric/metric',
  set: '/metric/save/user/set/metric',
  day: '/api/sub/follow',
  rating: '/api/feedback',
  points: '/api/useraction/log_actions',
};

const CUP = 9;
const EXERCISE = 73;
const SIGNATURE = '200-1-3-4-73-1-2604061';

/** A workout that was ended and celebrated offline. */
const DAY: DoneDay = {
  startedAt: 1,
  user: MEMBER,
  day: 4,
  week: 3,
  seconds: 1500,
  endedAt: NOON.toISOString(),
  date: '2026-04-06',
  subId: 1200,
  programId: 203,
  isRewarded: true,
};

/** The modules of the current run of the app. */
const code = () => ({
  ...(require('../runtime/services') as typeof import('../runtime/services')),
  ...(require('../services/body') as typeof import('../services/body')),
  ...(require('../services/mealRatings') as typeof import('../services/mealRatings')),
  ...(require('../services/waiting') as typeof import('../services/waiting')),
  ...(require('../services/loggedSets') as typeof import('../services/loggedSets')),
  ...(require('../store/doneDays') as typeof import('../store/doneDays')),
  ...(require('../store') as typeof import('../store')),
});

/** Logs water, a meal with its rating, a set, a weight and a workout. */
async function doAll(): Promise<void> {
  const app = code();
  const { metrics, ActionHandler } = app.services;
  const set: SetRecord = { signature: SIGNATURE, set_count: '12', new: true };
  await act(async () => {
    void metrics.updateMetric('water_liters', 0.5);
    void metrics.updateMetric(['calories_nut', 'carb'], [420, 30]);
    ActionHandler.handleAction({ id: CUP, quantity: 1 });
    void app.sendRating('happy', { recipe_id: 55, gamification: {} });
    void app.logSets(EXERCISE, [set]);
    void app.logBody('current_weight', 79);
    const user = app.State.getUser().id ?? MEMBER;
    await app.changeDoneDays(user, () => [{ ...DAY, user }]);
    void app.sendWaiting('doneDays');
  });
  await wait(1);
}

interface Reading {
  value: number;
  date: string;
}
/** What the service has of `doAll`, and the times that belong to it. */
async function known(user: SampleName = 'member') {
  const history = async (metric: string) => {
    const all = await ask<Reading[]>(`GET /metric/getMetricHistory?metric=${metric}`, undefined, user);
    return all
      .filter(({ date }) => date >= NOON.toISOString())
      .map(({ value, date }) => [value, date.slice(0, 16)]);
  };
  const { data } = await ask<{ data: { Profile: ProfileAnswer } }>('GET /api/get_profile', undefined, user);
  const { user_sets } = await ask<{ user_sets: Record<string, SetRecord[]> }>(
    'POST /metric/get/user/set',
    { element_id: [EXERCISE] },
    user,
  );
  const { subs = [], gameinfo } = data.Profile;
  return {
    water: await history('water_liters'),
    calories: await history('calories_nut'),
    weight: await history('current_weight'),
    cups: gameinfo?.actions?.[CUP],
    sets: user_sets[EXERCISE]?.filter(({ signature }) => signature === SIGNATURE).length,
    days: subs[0].user_info?.track?.filter(({ d, w }) => d === DAY.day && w === DAY.week).length,
    isRated: rated > 0,
  };
}

/** What the app shows of `doAll`. */
async function shown() {
  // Offline, an alert says that her weight isn't saved.
  if (isThere('Close')) await press('Close');
  await openPage('GoalTrackingPerUserSub');
  const water = names().find((name) => name.startsWith('Water'));
  await press('My body');
  return {
    water,
    weight: texts()
      .join('')
      .match(/[\d.]+ *kg/)?.[0],
  };
}

const never = () => new Promise<never>(() => undefined);
const { fetch } = service;
let rated = 0;
/** The number of requests for each path. */
const taken = new Map<string, number>();

/** Lets the first `times` requests for each path go wrong. */
function spoilAll(answer: (carryOut: () => Promise<Response>) => Promise<Response>, times = 1): void {
  taken.clear();
  rated = 0;
  service.fetch = async (url, init) => {
    const path = new URL(String(url)).pathname;
    const carryOut = async () => {
      const response = await fetch(url, init);
      if (path === ROADS.rating && response.ok) rated++;
      return response;
    };
    if (!Object.values(ROADS).includes(path)) return carryOut();
    taken.set(path, (taken.get(path) ?? 0) + 1);
    return (taken.get(path) ?? 0) <= times ? answer(carryOut) : carryOut();
  };
}

async function reconnect(): Promise<void> {
  await setLine(false);
  await setLine(true);
}
async function openNextDay(): Promise<void> {
  killApp();
  jest.setSystemTime(new Date(2026, 3, 7, 9));
  await startApp();
}
async function signIn(id: number, sample: SampleName, reg_method?: string): Promise<void> {
  const user = { id, info: { gender: 'female', finish_wizard: true, reg_method } };
  await act(() => code().store.dispatch({ type: 'LoginSucc', data: { ac: service.tokenOf(sample), user } }));
  await wait(5);
}

afterAll(() => {
  service.fetch = fetch;
  killApp();
});

const AT = NOON.toISOString().slice(0, 16);
const ALL = {
  water: [[0.5, AT]],
  calories: [[420, AT]],
  weight: [[79, AT]],
  cups: 1,
  sets: 1,
  days: 1,
  isRated: true,
};

interface Row {
  answer: Parameters<typeof spoilAll>[0];
  /** Removes the fault, and waits until everything could be sent. */
  mend: () => Promise<unknown>;
  isOffline?: boolean;
}

it.each<[string, Row]>([
  ['refused', { answer: async () => new Response('Out of order', { status: 500 }), mend: reconnect }],
  ['answered with nothing by another server', { answer: async () => new Response(''), mend: reconnect }],
  ['made without a line', { answer: (carryOut) => carryOut(), mend: reconnect, isOffline: true }],
  [
    'never answered',
    {
      answer: never,
      async mend() {
        await wait(40);
        await reconnect();
      },
    },
  ],
  [
    'carried out, but the answer got lost',
    {
      async answer(carryOut) {
        await carryOut();
        throw new TypeError('Failed to fetch');
      },
      mend: reconnect,
    },
  ],
  ['on their way when the app ended', { answer: never, mend: openNextDay }],
  [
    'carried out when the app ended',
    {
      async answer(carryOut) {
        await carryOut();
        return never();
      },
      mend: openNextDay,
    },
  ],
  [
    'on their way when another user signed in',
    {
      answer: never,
      async mend() {
        await signIn(201, 'lite');
        const others = taken.get(ROADS.day);
        await reconnect();
        expect(taken.get(ROADS.day)).toBe(others);
        await wait(40);
        await signIn(MEMBER, 'member');
      },
    },
  ],
])(
  'all is there once, with its time, after requests that were %s',
  async (_, { answer, mend, isOffline }) => {
    newPhone(NOON);
    await startApp();
    const before = await known();
    spoilAll(answer);
    if (isOffline) await setLine(false);
    await doAll();
    expect(await shown()).toEqual({
      water: expect.stringMatching(/^Water 0\.5 /),
      weight: isOffline ? expect.any(String) : '79 kg',
    });
    await mend();
    await wait(60);
    expect(await known()).toEqual({
      ...ALL,
      cups: (before.cups ?? 0) + 1,
      // Offline, a weight isn't stored for later, and the user is told.
      ...(isOffline && { weight: [] }),
    });
  },
);

/** The names of the entries that wait for the service. */
const waiting = () => [...phone.stored.keys()].filter((name) => name.endsWith(`@${MEMBER}`));

/** The service answers all reports like this, and the app starts again some days later. */
async function doInVain(days: number, status: number, answer = '{ "error": "no" }'): Promise<void> {
  newPhone(NOON);
  await startApp();
  spoilAll(async () => new Response(answer, { status }), Number.POSITIVE_INFINITY);
  await doAll();
  await reconnect();
  killApp();
  jest.setSystemTime(new Date(2026, 3, 6 + days, 18));
  await startApp();
  // Each attempt sends one entry of each kind.
  for (let i = 0; i < 4; i++) await reconnect();
}

it.each([
  [400, 0],
  [422, 0],
  [404, 31],
  [410, 31],
  [500, 31],
])('what is answered with %d is given up after %d days, and shows no longer', async (status, days) => {
  await doInVain(days, status);
  expect(waiting()).toEqual([]);
  taken.clear();
  await reconnect();
  expect([...taken]).toEqual([]);
  // An alert that the day is open again.
  if (isThere('OK')) await press('OK');
  expect((await shown()).water).toMatch(/^Water 0 /);
  const { data } = await ask<{ data: { Profile: ProfileAnswer } }>('GET /api/get_profile');
  expect(code().State.getGameInfo()).toEqual(data.Profile.gameinfo);
});

it.each([
  [401, '{}'],
  [429, '{}'],
  [503, '{}'],
  [200, ''],
])('an answer of %d with "%s" is none: all of it arrives after 31 days', async (status, answer) => {
  await doInVain(31, status, answer);
  spoilAll((carryOut) => carryOut());
  await reconnect();
  expect(await known()).toEqual(ALL);
});

it('a weight that an earlier version has left goes with its day, if the service lacks it', async () => {
  newPhone(NOON);
  await startApp();
  const leave = (value: number) => {
    const { keyValueStore } =
      require('../platform/keyValueStore') as typeof import('../platform/keyValueStore');
    const kept = JSON.stringify({ value, day: '2026-04-06' });
    return keyValueStore.set(`waiting.current_weight.reported@${MEMBER}`, kept);
  };
  await leave(79);
  await openNextDay();
  const weight = [[79, AT]];
  expect(await known()).toMatchObject({ weight });
  await leave(79);
  await reconnect();
  expect(await known()).toMatchObject({ weight });
});

it('sets that an earlier version has left are sent, from both places where it stored them', async () => {
  newPhone(NOON);
  const set = (day: number, set_count: string) =>
    `{"signature":"200-1200-1-${day}-74-32-2604051","set_number":1,"set_type":"weight","set_count":"${set_count}","set_weight":"40","element_id":74`;
  phone.stored.set(`unsentSets@${MEMBER}`, `{"74":[${set(2, '12')}}]}`);
  const logs = `{"74":[${set(4, '8')},"new":true}]}`;
  phone.stored.set(
    'WORKOUT_RECORDS',
    `{"logs":${logs},"lastUpdated":"2026-04-05T10:00:00.000Z","@user":${MEMBER}}`,
  );
  await startApp();
  const { user_sets } = await ask<{ user_sets: Record<string, SetRecord[]> }>('POST /metric/get/user/set', {
    element_id: [74],
  });
  expect(user_sets[74]?.map(({ set_count }) => set_count).sort()).toEqual(['12', '8']);
  expect(phone.stored.has(`unsentSets@${MEMBER}`)).toBe(false);
});

const outOfOrder = async () => new Response('Out of order', { status: 500 });

/** Uses the app as a guest, whose reports all get this answer. */
async function beGuest(answer: Row['answer'] = outOfOrder): Promise<void> {
  newPhone(NOON);
  await startApp();
  await signIn(211, 'guest', 'guest');
  spoilAll((carryOut) => carryOut());
  const { fetch: send } = service;
  service.fetch = async (url, init) => {
    const isRoad = Object.values(ROADS).includes(new URL(String(url)).pathname);
    const carryOut = () => send(url, init);
    const isOfGuest = JSON.stringify([url, init?.headers]).includes(service.tokenOf('guest'));
    return isRoad && isOfGuest ? answer(carryOut) : carryOut();
  };
  await doAll();
}

it('what waits of a guest is that of the member whom the guest becomes', async () => {
  await beGuest();
  await ask('POST /api/useraction/log_actions', { actions: [{ id: CUP, quantity: 3 }] }, 'lite');
  await signIn(213, 'lite', 'email');
  await wait(60);
  // Guests have no calories, and the ended day belongs to another program.
  expect(await known('lite')).toEqual({ ...ALL, cups: 4, calories: [], days: 0 });
  expect([...phone.stored.keys()].filter((name) => name.endsWith('@211'))).toEqual([]);
});

it.each<[string, Row['answer']]>([
  ['refused', outOfOrder],
  [
    'carried out, but the answer got lost',
    async (carryOut) => {
      await carryOut();
      throw new TypeError('Failed to fetch');
    },
  ],
])('a guest who signs up has all once after requests that were %s', async (_, answer) => {
  await beGuest(answer);
  await openPage('GuestSignup');
  await type('E-mail', 'aya@example.com');
  await type('Password', 'trivona123');
  await press('Sign up', 10);
  await press('Close', 10);
  expect(texts()).toContain('500');
  killApp();
  await startApp();
  expect(code().State.getGameInfo().actions).toEqual({ [CUP]: 1 });
  expect(texts()).toContain('500');
});
