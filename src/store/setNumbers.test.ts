import { keyValueStore } from '../platform/keyValueStore';
import { lastSetNumber, noteSetNumbers, restoreSetNumbers } from './setNumbers';

test('a set that is saved while the stored numbers are read keeps its number, unless a higher one is stored', async () => {
  const [squat, lunge, plank] = ['73', '80', '91'].map((exercise) => `1-8-1-1-${exercise}-12-260301`);
  await keyValueStore.set('setNumbers', JSON.stringify({ [squat]: 5, [plank]: 2 }));
  const restored = restoreSetNumbers();
  noteSetNumbers(
    [squat, lunge].map((day) => ({ signature: `${day}1`, set_number: 1 })),
    [],
  );
  await restored;
  expect([squat, lunge, plank].map(lastSetNumber)).toEqual([5, 1, 2]);
});
