import { keyValueStore } from '../platform/keyValueStore';
import { keptForUser } from './keptForUser';

const list = keptForUser<string[]>('mealRatings', Array.isArray);
const add = (item: string) => list.change(1, (kept = []) => [...kept, item]);

test('what waits is never written over while the phone can not read it; a spoilt text is', async () => {
  await add('first');
  const read = jest.spyOn(keyValueStore, 'get').mockRejectedValue(new Error('No answer'));
  expect([await list.read(1), await add('second')]).toEqual([undefined, ['second']]);
  read.mockRestore();
  expect(await list.read(1)).toEqual(['first']);

  await keyValueStore.set('mealRatings@1', '["fir');
  await add('third');
  expect(await list.read(1)).toEqual(['third']);
});
