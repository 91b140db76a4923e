import { timely } from './timely';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('an answer counts, whatever it is, and so does silence after five seconds', async () => {
  expect(await timely(Promise.resolve('text'))).toBe('text');
  await expect(timely(Promise.reject(new Error('full')))).rejects.toThrow('full');
  expect(jest.getTimerCount()).toBe(0);

  const ended = jest.fn();
  timely(new Promise(() => undefined)).catch(ended);
  await jest.advanceTimersByTimeAsync(4999);
  expect(ended).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(ended).toHaveBeenCalledWith(new Error('No answer'));
  expect(jest.getTimerCount()).toBe(0);
});
