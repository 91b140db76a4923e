import { date, dayOf, daysBetween, readServerTime } from './dates';
import { encodePairs, HttpClient, HttpFailure, replaceFetch, withQuery } from './http';
import { randomId } from './ids';
import { keyValueStore } from './keyValueStore';

describe('http', () => {
  afterEach(() => replaceFetch());

  test('encodes queries and forms, with one pair per element of a list', () => {
    expect(withQuery('/a?x=1', { q: 'a&b=c', none: undefined, zero: 0 })).toBe('/a?x=1&q=a%26b%3Dc&zero=0');
    expect(encodePairs({ goal: ['a b', 'c'], name: 'سارة' })).toBe(
      'goal=a%20b&goal=c&name=%D8%B3%D8%A7%D8%B1%D8%A9',
    );
  });

  test('an answer outside 200 to 299 fails with the parsed answer, no answer without one', async () => {
    const client = new HttpClient({ lang: 'eg' });
    replaceFetch(async () => new Response('{"error":"no"}', { status: 400 }));
    await expect(client.post('/x', { json: {} })).rejects.toMatchObject({
      response: { status: 400, data: { error: 'no' } },
      request: { _response: '{"error":"no"}' },
    });
    replaceFetch(async () => Promise.reject(new TypeError('gone')));
    const failure = await client.get('/x').catch((error) => error);
    expect(failure).toBeInstanceOf(HttpFailure);
    expect(failure.response).toBeUndefined();
  });
});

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
