import { keyValueStore } from '../../platform/keyValueStore';
import { runtime } from '../../runtime/values';
import { State } from '../../store/state';
import { getAnonymousId } from './anonymousId';

test("the device's own id is made once, and kept", async () => {
  const [id, second] = await Promise.all([getAnonymousId(), getAnonymousId()]);
  expect(id).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-5[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
  expect([second, await getAnonymousId(), runtime.anonymousId]).toEqual([id, id, id]);
  expect(await keyValueStore.get('APP_ANONYMOUS_ID')).toBe(JSON.stringify(id));
});

test('one that can not be read stays; the events of this run have one of their own', async () => {
  const id = await getAnonymousId();
  runtime.anonymousId = '';
  const read = jest.spyOn(keyValueStore, 'get').mockRejectedValue(new Error('No answer'));
  for (let time = 0; time < 2; time++) await expect(getAnonymousId()).rejects.toThrow();
  read.mockRestore();
  const { anonymousId = '' } = runtime;
  expect([anonymousId.length, State.getAnonymousId()]).toEqual([36, anonymousId]);
  expect(await getAnonymousId()).toBe(id);
});
