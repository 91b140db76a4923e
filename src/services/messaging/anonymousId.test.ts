import { keyValueStore } from '../../platform/keyValueStore';
import { runtime } from '../../runtime/values';
import { getAnonymousId } from './anonymousId';

test("the device's own id is made once, and kept", async () => {
  const [id, second] = await Promise.all([getAnonymousId(), getAnonymousId()]);
  expect(id).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-5[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
  expect([second, await getAnonymousId(), runtime.anonymousId]).toEqual([id, id, id]);
  expect(await keyValueStore.get('APP_ANONYMOUS_ID')).toBe(JSON.stringify(id));
});
