import AsyncStorage from '@react-native-async-storage/async-storage';
import type { SetLogs, SetRecord } from '../api/records';
import { givenAnswers } from '../api/testing';
import { replaceFetch } from '../platform/http';
import { keyValueStore } from '../platform/keyValueStore';
import { root } from '../store/root';
import { resetStore } from '../store/testing';
import { showUnsentSets } from '../store/unsentSets';
import { getUserLoggingSets, logSets, saveUserLoggingSets, updateWorkoutLogsState } from './loggedSets';

const set = (signature: string, count: string, isNew = true): SetRecord => ({
  signature,
  set_count: count,
  ...(isNew && { new: true }),
});

const given = (logs: SetLogs = {}, more = {}) =>
  resetStore({ appState: { ac: 'T200', user: { id: 200 } }, workoutsRecordsState: { logs, ...more } });

beforeEach(() => AsyncStorage.clear());

const logs = () => root.state.workoutsRecordsState.logs;
const copies = () => keyValueStore.get('unsentSets@200');

/** Holds every answer until the returned function gives it. */
function holdAnswers() {
  let answer: (status: number) => void = () => undefined;
  const isSent = new Promise<void>((tell) => {
    const answered = new Promise<number>((resolve) => {
      answer = resolve;
    });
    replaceFetch(async () => {
      tell();
      return new Response('{}', { status: await answered });
    });
  });
  return { isSent, answer: (status: number) => answer(status) };
}

test('only marked sets are sent, and they lose the mark before', async () => {
  const old = set('a1', '8', false);
  given({ 73: [old, set('a2', '12')], 74: [set('b1', '9', false)] });
  const sent = givenAnswers(() => {
    expect(logs()[73][1]).not.toHaveProperty('new');
    return { body: {} };
  });
  await saveUserLoggingSets();
  expect(JSON.parse(sent[0].body ?? '')).toEqual({ user_sets: { 73: [set('a2', '12', false)] } });
  expect(sent[0].url).toContain('/metric/save/user/set/metric?access_token=T200');
  expect(logs()).toEqual({
    73: [set('a1', '8', false), set('a2', '12', false)],
    74: [set('b1', '9', false)],
  });
  expect(root.state.workoutsRecordsState.serverLastUpdated).toBeDefined();
  expect(await copies()).toBeNull();
});

test('without marked sets nothing is sent, but whole logs count as uploaded', async () => {
  given({ 73: [set('a1', '8', false)] });
  const sent = givenAnswers(() => ({ body: {} }));
  await saveUserLoggingSets();
  expect(root.state.workoutsRecordsState.serverLastUpdated).toBeUndefined();
  given({ 73: [set('a1', '8', false)], 74: [] });
  await saveUserLoggingSets();
  expect(root.state.workoutsRecordsState.serverLastUpdated).toBeDefined();
  expect(sent).toEqual([]);
});

test.each([['no answer' as const], [{ status: 500 }]])('after %j the sets are due again', async (answer) => {
  given({ 73: [set('a1', '12')], 74: [] });
  givenAnswers(() => answer);
  await saveUserLoggingSets();
  expect(logs()).toEqual({ 73: [set('a1', '12')], 74: [] });
  expect(root.state.workoutsRecordsState.serverLastUpdated).toBeUndefined();
  // The state may not be stored yet, so the copy stays until the service has answered.
  expect(await copies()).toContain('a1');
  givenAnswers(() => ({ body: {} }));
  await saveUserLoggingSets();
  expect(await copies()).toBeNull();
});

test('after an empty answer a set has arrived if the service has its value, not an earlier one', async () => {
  given();
  const empty = (count: string | number) =>
    givenAnswers(({ url }) => {
      const known = { 73: [{ signature: 'a1', set_count: count }] };
      return url.includes('/get/user/set') ? { body: { user_sets: known } } : {};
    });
  empty('12');
  await logSets(73, [set('a1', '15')]);
  expect(logs()[73]).toEqual([set('a1', '15')]);
  expect(await copies()).toContain('15');
  empty(15);
  await saveUserLoggingSets();
  expect(await copies()).toBeNull();
});

describe('on a phone', () => {
  const { set: write, get: read } = keyValueStore;
  afterEach(() => Object.assign(keyValueStore, { set: write, get: read }));
  const sets = (sent: { body?: string }[]) => sent.map(({ body }) => JSON.parse(body ?? '').user_sets);

  test('without room a correction is sent all the same, after the value that was stored before', async () => {
    given();
    givenAnswers(() => 'no answer');
    await logSets(73, [set('a1', '12')]);
    keyValueStore.set = () => Promise.reject(new Error('full'));
    const sent = givenAnswers(() => ({ body: {} }));
    await logSets(73, [set('a1', '15')]);
    expect(sets(sent)).toEqual([{ 73: [set('a1', '12', false)] }, { 73: [set('a1', '15', false)] }]);
    expect(logs()).toEqual({ 73: [set('a1', '15', false)] });
  });

  test.each([1, 2, 3, 4, 5, 6])(
    'a set is sent once that is saved during read %i of an upload',
    async (when) => {
      given({ 73: [set('a1', '12')] });
      let [reads, later] = [0, Promise.resolve()];
      keyValueStore.get = async (key) => {
        reads += 1;
        if (reads === when) later = logSets(74, [set('b1', '9')]);
        return read(key);
      };
      const sent = givenAnswers(() => ({ body: {} }));
      await saveUserLoggingSets();
      await later;
      expect(sets(sent).filter((sets) => 74 in sets)).toHaveLength(1);
      expect(logs()).toEqual({ 73: [set('a1', '12', false)], 74: [set('b1', '9', false)] });
    },
  );
});

test('a set that the service refuses holds up no other, and goes no more', async () => {
  given({ 73: [set('a1', '12'), set('a2', '-1')], 74: [set('b1', '9')] });
  const sent = givenAnswers(({ body }) => ({ status: body?.includes('-1') ? 400 : 200, body: {} }));
  await saveUserLoggingSets();
  expect(sent.slice(1).map(({ body }) => JSON.parse(body ?? '').user_sets)).toEqual([
    { 73: [set('a1', '12', false)] },
    { 73: [set('a2', '-1', false)] },
    { 74: [set('b1', '9', false)] },
  ]);
  expect(await copies()).toBeNull();
  await saveUserLoggingSets();
  expect(sent).toHaveLength(4);
});

test('a set that the service fails at holds up no later one', async () => {
  given();
  const sent = givenAnswers(({ body }) => ({ status: body?.includes('-1') ? 500 : 200, body: {} }));
  await logSets(73, [set('a1', '-1')]);
  await logSets(74, [set('b1', '9')]);
  expect(sent.map(({ body }) => JSON.parse(body ?? '').user_sets)).toEqual([
    { 73: [set('a1', '-1', false)] },
    { 74: [set('b1', '9', false)] },
    { 73: [set('a1', '-1', false)] },
  ]);
  expect(logs()).toEqual({ 73: [set('a1', '-1')], 74: [set('b1', '9', false)] });
});

test('a set that the service fails at holds up none that waits with it', async () => {
  given({ 73: [set('a1', '12'), set('a2', '-1'), set('a3', '10')], 74: [set('b1', '9')] });
  const arrived = new Set<string>();
  givenAnswers(({ body = '' }) => {
    if (body.includes('-1')) return { status: 500 };
    for (const { signature } of Object.values<SetRecord[]>(JSON.parse(body).user_sets).flat())
      arrived.add(signature);
    return { body: {} };
  });
  for (let occasion = 0; occasion < 4; occasion++) await saveUserLoggingSets();
  expect([...arrived].sort()).toEqual(['a1', 'a3', 'b1']);
  expect(await copies()).toBe(JSON.stringify({ 73: [set('a2', '-1', false)] }));
});

describe('while an upload is on its way', () => {
  async function uploadOf(list: SetRecord[]) {
    const { isSent, answer } = holdAnswers();
    const upload = logSets(73, list);
    await isSent;
    return async (status: number) => {
      answer(status);
      await upload;
    };
  }

  test('its answer leaves a list alone that was saved meanwhile', async () => {
    given();
    const finish = await uploadOf([set('a1', '12')]);
    const later = [set('a1', '15'), set('a2', '15')];
    void logSets(73, later);
    await finish(200);
    expect(logs()[73]).toEqual(later.map(({ new: _mark, ...sent }) => sent));
  });

  test('its failure loses neither the old sets nor the new ones', async () => {
    given();
    const finish = await uploadOf([set('a1', '12'), set('a2', '10')]);
    const correction = logSets(73, [set('a1', '15')]);
    await finish(500);
    await correction;
    expect(logs()[73]).toEqual([set('a1', '15'), set('a2', '10')]);
    const sent = givenAnswers(() => ({ body: {} }));
    await saveUserLoggingSets();
    expect(sent.map(({ body }) => JSON.parse(body ?? '').user_sets)).toEqual([
      { 73: [set('a2', '10', false)] },
      { 73: [set('a1', '15', false)] },
    ]);
    expect(await copies()).toBeNull();
  });

  test('an app that ends has the sets due again at its next start', async () => {
    given();
    const finish = await uploadOf([set('a1', '12')]);
    expect(JSON.stringify(logs())).not.toContain('new');
    const saved = JSON.parse(JSON.stringify(logs()));
    given(saved);
    await showUnsentSets();
    expect(logs()).toEqual({ 73: [set('a1', '12')] });
    expect(await copies()).toContain('a1');
    await finish(200);
    expect(await copies()).toBeNull();
  });

  test('the answer for a user who has left changes nothing of the next one', async () => {
    given();
    const finish = await uploadOf([set('a1', '12')]);
    resetStore({ appState: { ac: 'T201', user: { id: 201 } } });
    await finish(500);
    expect(logs()).toEqual({});
    expect(await copies()).toContain('a1');
  });
});

describe('a save', () => {
  const day = (number: number, place: number, count: string, isNew = true) =>
    set(`200-8-1-${number}-73-12-260301${place}`, count, isNew);
  const sentSets = (sent: { body?: string }[]) =>
    sent.map(({ body }) => JSON.parse(body ?? '').user_sets[73].map((one: SetRecord) => one.set_count));

  test('keeps the unsent sets of another program day outside the logs, until the service has them', async () => {
    given({ 73: [day(2, 1, '12')] });
    logSets(73, [day(4, 1, '15')]);
    expect(logs()).toEqual({ 73: [day(4, 1, '15')] });
    // A restart, then an upload without a connection.
    given(structuredClone(logs()));
    await showUnsentSets();
    expect(logs()).toEqual({ 73: [day(4, 1, '15')] });
    givenAnswers(() => 'no answer');
    await saveUserLoggingSets();
    const sent = givenAnswers(() => ({ body: {} }));
    await saveUserLoggingSets();
    expect(sentSets(sent)).toEqual([['12', '15']]);
    await saveUserLoggingSets();
    expect(sent).toHaveLength(1);
    expect(await copies()).toBeNull();
  });

  test('on one day after another and back again keeps all of them', async () => {
    given({ 73: [day(2, 1, '12')] });
    logSets(73, [day(4, 1, '15')]);
    logSets(73, [day(2, 2, '10')]);
    const sent = givenAnswers(() => ({ body: {} }));
    await saveUserLoggingSets();
    expect(sentSets(sent).flat().sort()).toEqual(['10', '12', '15']);
  });

  test('of the same day is what counts: a set that was taken out does not come back', async () => {
    given({ 73: [day(2, 1, '12'), day(2, 2, '10')] });
    givenAnswers(() => 'no answer');
    await saveUserLoggingSets();
    logSets(73, [day(2, 1, '15')]);
    const sent = givenAnswers(() => ({ body: {} }));
    await saveUserLoggingSets();
    expect(sentSets(sent)).toEqual([['15']]);
    expect(await copies()).toBeNull();
  });

  test('goes on when the copy is damaged', async () => {
    await keyValueStore.set('unsentSets@200', '{"73":[{"sig');
    given({ 73: [day(2, 1, '12')] });
    await showUnsentSets();
    logSets(73, [day(4, 1, '15')]);
    const sent = givenAnswers(() => ({ body: {} }));
    await saveUserLoggingSets();
    expect(sentSets(sent)).toEqual([['12', '15']]);
  });
});

test('a download keeps unsent sets, behind those that the service has', async () => {
  given({ 73: [set('a1', '12')], 74: [set('b1', '9', false)] });
  const sent = givenAnswers(() => ({
    body: { user_sets: { 73: [set('old', '1', false)], 74: [set('old', '1', false)] } },
  }));
  await getUserLoggingSets([73, 74]);
  expect(JSON.parse(sent[0].body ?? '')).toEqual({ user_id: 200, element_id: [73, 74] });
  expect(logs()).toEqual({
    73: [set('old', '1', false), set('a1', '12')],
    74: [set('old', '1', false)],
  });
  givenAnswers(() => 'no answer');
  await expect(getUserLoggingSets([73])).resolves.toBeUndefined();
});

test('of the sets that the service has, only those of the last workout day are kept', async () => {
  jest.useFakeTimers({
    now: new Date(2026, 2, 5),
    doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'],
  });
  const on = (day: string, number: number, isNew = false) =>
    set(`200-8-1-1-73-12-${day}${number}`, '12', isNew);
  const unsent = on('260301', 3, true);
  given({ 73: [on('260301', 1), unsent] });
  // One phone's clock was a year ahead for a moment.
  const latest = [on('270304', 1), on('260304', 1), on('260304', 2)];
  givenAnswers(() => ({
    body: { user_sets: { 73: [on('240601', 1), on('260301', 1), ...latest] } },
  }));
  await getUserLoggingSets([73]);
  expect(logs()[73]).toEqual([...latest, unsent]);
  jest.useRealTimers();
});

test('the home tab opened after an upload of all logs empties them', async () => {
  // The clock stands still, so that upload and load have the same time.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  given({ 73: [set('a1', '12')], 74: [set('b1', '9', false)] });
  givenAnswers(() => ({ body: {} }));
  await saveUserLoggingSets();
  void updateWorkoutLogsState();
  expect(logs()).toEqual({});
  jest.useRealTimers();
});

test.each([
  ['uploaded logs', { 73: [set('a1', '12', false)] }, '2026-03-01T10:00:01Z', {}],
  ['logs with an unsent set', { 73: [set('a1', '12')] }, '2026-03-01T10:00:01Z', { 73: [set('a1', '12')] }],
  [
    'logs changed since',
    { 73: [set('a1', '12', false)] },
    '2026-03-01T09:00:00Z',
    { 73: [set('a1', '12', false)] },
  ],
])('opening the home tab with %s', async (_name, before, serverLastUpdated, after) => {
  given(structuredClone(before), { lastUpdated: '2026-03-01T10:00:00Z', serverLastUpdated });
  givenAnswers(() => 'no answer');
  void updateWorkoutLogsState();
  await new Promise(setImmediate);
  expect(logs()).toEqual(after);
});
