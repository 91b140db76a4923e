import { encodePairs, HttpClient, HttpFailure, replaceFetch, withQuery } from './http';

beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] }));
afterEach(() => {
  jest.useRealTimers();
  replaceFetch();
});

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

test('a page with the status 200 is no answer: some network wants a sign-in', async () => {
  replaceFetch(async () => new Response('\n<!DOCTYPE html><title>Free Wi-Fi</title>'));
  const failure = await new HttpClient().get('/x').catch((error) => error);
  expect(failure).toBeInstanceOf(HttpFailure);
  expect(failure.response).toBeUndefined();
});

describe('a request ends', () => {
  /** Sends a request. The returned record is filled when that ends. */
  function sendOne(options?: { timeout: number }) {
    const outcome: { data?: unknown; failure?: HttpFailure } = {};
    new HttpClient().get('/x', options).then(
      ({ data }) => Object.assign(outcome, { data }),
      (failure) => Object.assign(outcome, { failure }),
    );
    return outcome;
  }
  const lost = { failure: { isTimeout: true, response: undefined } };

  test('after 30 silent seconds, and a late answer counts no more', async () => {
    let answer = (_: Response) => {};
    let signal: AbortSignal | null | undefined;
    replaceFetch((_url, init) => {
      signal = init.signal;
      return new Promise((resolve) => {
        answer = resolve;
      });
    });
    const outcome = sendOne();
    await jest.advanceTimersByTimeAsync(29_999);
    expect(outcome).toEqual({});
    await jest.advanceTimersByTimeAsync(1);
    expect(outcome).toMatchObject(lost);
    expect(signal?.aborted).toBe(true);
    answer(new Response('1'));
    await jest.advanceTimersByTimeAsync(30_000);
    expect(outcome.data).toBeUndefined();
    expect(jest.getTimerCount()).toBe(0);
  });

  test('while pieces still arrive it goes on, until they stop', async () => {
    const bytes = new TextEncoder().encode('"سارة"');
    let pieces!: ReadableStreamDefaultController;
    const start = (controller: ReadableStreamDefaultController) => {
      pieces = controller;
    };
    replaceFetch(async () => new Response(new ReadableStream({ start })));

    const whole = sendOne();
    for (const byte of bytes) {
      await jest.advanceTimersByTimeAsync(20_000);
      pieces.enqueue(Uint8Array.of(byte));
    }
    pieces.close();
    await jest.advanceTimersByTimeAsync(0);
    expect(whole).toEqual({ data: 'سارة' });

    const cut = sendOne();
    await jest.advanceTimersByTimeAsync(20_000);
    pieces.enqueue(bytes);
    await jest.advanceTimersByTimeAsync(29_000);
    expect(cut).toEqual({});
    await jest.advanceTimersByTimeAsync(1000);
    expect(cut).toMatchObject(lost);
  });

  test('after its own time, where it has one', async () => {
    replaceFetch(() => new Promise(() => undefined));
    const upload = sendOne({ timeout: 180_000 });
    await jest.advanceTimersByTimeAsync(179_999);
    expect(upload).toEqual({});
    await jest.advanceTimersByTimeAsync(1);
    expect(upload).toMatchObject(lost);
  });
});
