import { keyValueStore } from './keyValueStore.web';
import { largeTexts } from './largeTexts.web';

const database = new Map<string, string>();
const page = new Map<string, string>();
const LONG = 'x'.repeat(300_000);

beforeEach(() => {
  database.clear();
  page.clear();
  const localStorage = {
    getItem: (key: string) => page.get(key) ?? null,
    setItem: (key: string, text: string) => void page.set(key, text),
    removeItem: (key: string) => void page.delete(key),
  };
  Object.assign(globalThis, { localStorage });
  jest.spyOn(largeTexts, 'get').mockImplementation(async (key) => database.get(key));
  jest.spyOn(largeTexts, 'set').mockImplementation(async (key, text) => {
    database.set(key, text);
    return key;
  });
  jest.spyOn(largeTexts, 'remove').mockImplementation(async (key) => void database.delete(key));
});
afterEach(() => {
  jest.restoreAllMocks();
  Reflect.deleteProperty(globalThis, 'localStorage');
});

test('a long text lies in the database, and leaves nothing there when a short one follows', async () => {
  // Earlier versions stored long texts here, too.
  page.set('program', LONG);
  expect(await keyValueStore.get('program')).toBe(LONG);
  await keyValueStore.set('program', `${LONG}2`);
  expect([page.get('program')?.length, database.size]).toEqual([0, 1]);
  expect(await keyValueStore.multiGet(['program', 'none'])).toEqual([
    ['program', `${LONG}2`],
    ['none', null],
  ]);
  await keyValueStore.set('program', '{}');
  expect([await keyValueStore.get('program'), database.size]).toEqual(['{}', 0]);

  await keyValueStore.set('program', LONG);
  await keyValueStore.remove('program');
  expect([await keyValueStore.get('program'), database.size]).toEqual([null, 0]);
});

test('a browser without a database keeps long texts all the same', async () => {
  jest.mocked(largeTexts.set).mockRejectedValue(new Error('private'));
  await keyValueStore.set('program', LONG);
  expect(await keyValueStore.get('program')).toBe(LONG);
});
