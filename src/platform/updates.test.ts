import * as Updates from 'expo-updates';
import { restartApp } from './restart';
import { allowRestarts, blockRestarts } from './restartBlock';
import { checkForUpdate, type UpdateStatus } from './updates';

jest.mock('./restart', () => ({ restartApp: jest.fn(async () => undefined) }));
jest.mock('expo-updates', () => ({
  isEnabled: true,
  setExtraParamAsync: jest.fn(async () => undefined),
  checkForUpdateAsync: jest.fn(async () => ({ manifest: { id: 'new', metadata: { mandatory: 'true' } } })),
  fetchUpdateAsync: jest.fn(async () => ({ isNew: true, manifest: { id: 'new' } })),
  addUpdatesStateChangeListener: jest.fn(() => ({ remove: () => undefined })),
}));

const inRelease = async (job: () => Promise<void>) => {
  const scope = globalThis as { __DEV__?: boolean };
  scope.__DEV__ = false;
  await job().finally(() => {
    scope.__DEV__ = true;
  });
};

beforeEach(() => jest.clearAllMocks());

async function installNow(): Promise<UpdateStatus[]> {
  const heard: UpdateStatus[] = [];
  const update = await checkForUpdate('KEY');
  await update?.install({ immediately: true, onStatus: (status) => heard.push(status) });
  return heard;
}

test('development never updates', async () => {
  expect(await checkForUpdate('KEY')).toBeUndefined();
});

test('a mandatory package is installed, then the app restarts', () =>
  inRelease(async () => {
    expect((await checkForUpdate('KEY'))?.isMandatory).toBe(true);
    expect(await installNow()).toEqual(['downloading', 'installing', 'installed']);
    expect(restartApp).toHaveBeenCalledTimes(1);
  }));

test('a screen that must not be interrupted puts the restart off', () =>
  inRelease(async () => {
    blockRestarts();
    const installed = installNow();
    await new Promise(setImmediate);
    expect(restartApp).not.toHaveBeenCalled();
    allowRestarts();
    await installed;
    expect(restartApp).toHaveBeenCalledTimes(1);
  }));

test('another package than the one that was offered, or a failure, restarts nothing', () =>
  inRelease(async () => {
    const fetchUpdate = jest.mocked(Updates.fetchUpdateAsync);
    fetchUpdate.mockResolvedValueOnce({ isNew: true, manifest: { id: 'other' } } as never);
    await installNow();
    fetchUpdate.mockRejectedValueOnce(new Error('bad signature'));
    expect((await installNow()).at(-1)).toBe('failed');
    expect(restartApp).not.toHaveBeenCalled();
  }));
