const mockDevice = { rightToLeft: false, obeys: true, forced: false };
const mockStored = new Map<string, unknown>();

jest.mock('../platform/direction', () => ({
  direction: {
    isRightToLeft: () => mockDevice.rightToLeft,
    force: (value: boolean) => {
      mockDevice.forced = value;
    },
  },
}));
jest.mock('../store/localStorage', () => ({
  getDataFromLocalStorage: async (key: string) => mockStored.get(key) ?? null,
  setDataToLocalStorage: async (key: string, value: unknown) => mockStored.set(key, value),
  removeDataFromLocalStorage: async (key: string) => mockStored.delete(key),
}));

/** Starts the app with a wanted direction. Resolves whether the app restarts to turn the layout. */
async function start(wantsRightToLeft: boolean): Promise<boolean> {
  if (mockDevice.obeys) mockDevice.rightToLeft = mockDevice.forced;
  jest.resetModules();
  const { canTurnLayout, turnLayout } = require('./turnLayout') as typeof import('./turnLayout');
  if (!(await canTurnLayout(wantsRightToLeft))) return false;
  await turnLayout(wantsRightToLeft);
  return true;
}

test('one restart turns the layout', async () => {
  expect([await start(true), await start(true)]).toEqual([true, false]);
  expect([await start(false), await start(false)]).toEqual([true, false]);
});

test('a device that never turns restarts once, and is asked anew after a start that needed no turn', async () => {
  Object.assign(mockDevice, { rightToLeft: false, obeys: false });
  expect([await start(true), await start(true), await start(true)]).toEqual([true, false, false]);
  expect([await start(false), await start(true), await start(true)]).toEqual([false, true, false]);
});
