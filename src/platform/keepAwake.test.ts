import { keepAwake } from './keepAwake';

/** As on phones: the screen stays on while there is any tag, and each tag counts once. */
const mockTags = new Set<string>();
jest.mock('expo-keep-awake', () => ({
  activateKeepAwakeAsync: async (tag = 'default') => void mockTags.add(tag),
  deactivateKeepAwake: async (tag = 'default') => void mockTags.delete(tag),
}));

test('the screen stays on until the last one who needs it is done', () => {
  const [end, endOther] = [keepAwake(), keepAwake()];
  end();
  expect(mockTags.size).toBe(1);
  endOther();
  expect(mockTags.size).toBe(0);
});
