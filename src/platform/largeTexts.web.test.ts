import { largeTexts } from './largeTexts.web';

type Handlers = Record<string, () => void>;

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  Reflect.deleteProperty(globalThis, 'indexedDB');
});

test('a database that opens too late for one call serves the next', async () => {
  const transact = () => {
    const transaction = { objectStore: () => ({ get: () => ({ result: 'program' }) }) } as object as Handlers;
    setTimeout(() => transaction.oncomplete());
    return transaction;
  };
  const open = jest.fn(() => {
    const request = { result: { transaction: transact } } as object as Handlers;
    setTimeout(() => request.onsuccess(), 6000);
    return request;
  });
  Object.assign(globalThis, { indexedDB: { open } });

  const early = expect(largeTexts.get('SUBS_STORAGE')).rejects.toThrow('No answer');
  await jest.advanceTimersByTimeAsync(5000);
  await early;
  const late = largeTexts.get('SUBS_STORAGE');
  await jest.advanceTimersByTimeAsync(1001);
  expect(await late).toBe('program');
  expect(open).toHaveBeenCalledTimes(1);
});
