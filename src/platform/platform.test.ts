import AsyncStorage from '@react-native-async-storage/async-storage';
import { date, dayOf, daysBetween, readServerTime } from './dates';
import { randomId } from './ids';
import { keyValueStore } from './keyValueStore';

test('dates are local days in Latin digits', () => {
  expect(dayOf(new Date(2026, 2, 5, 0, 30))).toBe('2026-03-05');
  expect(daysBetween(new Date(2026, 2, 5, 23, 59), new Date(2026, 2, 6, 0, 1))).toBe(1);
  expect(date('2026-03-05').locale()).toBe('en');
  expect(readServerTime('05-03-2026 14:30:00')).toBe(Date.UTC(2026, 2, 5, 14, 30));
  expect(readServerTime('soon')).toBeNaN();
});

test('random ids are version 4', () => {
  expect(randomId()).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
  expect(randomId()).not.toBe(randomId());
});

test('the key-value store keeps texts', async () => {
  await keyValueStore.multiSet([['a', '1']]);
  expect(await keyValueStore.multiGet(['a', 'b'])).toEqual([
    ['a', '1'],
    ['b', null],
  ]);
  await keyValueStore.remove('a');
  expect(await keyValueStore.get('a')).toBeNull();
});

test('texts that belong together come in one piece, or as far as a full phone takes them', async () => {
  const stored = () => AsyncStorage.multiGet(['meal', 'question']).then((all) => all.map(([, text]) => text));
  await keyValueStore.set('question', 'asked');
  let end: (value: unknown) => void = () => undefined;
  const work = new Promise((resolve) => {
    end = resolve;
  });
  const written = keyValueStore.together?.(work);
  await keyValueStore.set('meal', 'eaten');
  await keyValueStore.remove('question');
  expect([await keyValueStore.get('meal'), await keyValueStore.get('question')]).toEqual(['eaten', null]);
  expect(await stored()).toEqual([null, 'asked']);
  end(undefined);
  await written;
  expect(await stored()).toEqual(['eaten', null]);

  // A long text has several parts. If one is refused, all of them stay as they are.
  await keyValueStore.multiSet([
    ['large', 'old'],
    ['large.1', 'text'],
  ]);
  const write = jest.mocked(AsyncStorage.multiSet).getMockImplementation();
  const full = jest.mocked(AsyncStorage.multiSet).mockImplementation(async (pairs) => {
    if (String(pairs).includes('new')) throw new Error('Full');
    await write?.(pairs);
  });
  const refused = keyValueStore.together?.(Promise.resolve());
  await Promise.all([
    keyValueStore.set('large', 'new'),
    keyValueStore.remove('large.1'),
    keyValueStore.set('small', 'y'),
    keyValueStore.remove('meal'),
  ]);
  expect(await refused).toEqual(['large', 'large.1']);
  full.mockImplementation(write);
  // What couldn't be written is dropped, so that reads return what the phone has stored.
  const keys = ['large', 'large.1', 'small', 'meal'];
  expect(await Promise.all(keys.map(keyValueStore.get))).toEqual(['old', 'text', 'y', null]);
  expect(keyValueStore.writing).toBeUndefined();
});

test('while they are being written, what changes builds on them and comes after them', async () => {
  await keyValueStore.set('sent', 'old');
  let answer: (value?: undefined) => void = () => undefined;
  const { multiSet } = AsyncStorage;
  const write = jest.mocked(multiSet).getMockImplementation();
  jest.mocked(multiSet).mockImplementationOnce(async (pairs) => {
    await new Promise((resolve) => {
      answer = resolve;
    });
    await write?.(pairs);
  });
  const written = keyValueStore.together?.(Promise.resolve());
  await keyValueStore.set('count', '1');
  await keyValueStore.remove('sent');
  while (!jest.mocked(multiSet).mock.calls.some(([pairs]) => String(pairs) === 'count,1'))
    await Promise.resolve();
  expect([await keyValueStore.get('count'), await keyValueStore.get('sent')]).toEqual(['1', null]);
  await keyValueStore.set('count', '2');
  await keyValueStore.set('sent', 'new');
  answer();
  await written;
  expect((await AsyncStorage.multiGet(['count', 'sent'])).map(([, text]) => text)).toEqual(['2', 'new']);
});

test.each([
  ['nothing at all', () => undefined],
  ['only removed', () => keyValueStore.remove('sent')],
])('when the texts that belong together are %s, later ones are still written', async (_, record) => {
  await keyValueStore.set('sent', 'old');
  const written = keyValueStore.together?.(Promise.resolve());
  await record();
  expect(await written).toEqual([]);
  await keyValueStore.set('count', '3');
  expect(await AsyncStorage.getItem('count')).toBe('3');
});
