import { files } from './files';

/** An iPhone without a connection: only in the foreground does a download fail. */
jest.mock('expo-file-system/legacy', () => {
  const FileSystemSessionType = { BACKGROUND: 0, FOREGROUND: 1 };
  return {
    FileSystemSessionType,
    cacheDirectory: 'file:///caches/',
    createDownloadResumable: (_address: string, _uri: string, { sessionType = 0 }) => ({
      downloadAsync: () =>
        new Promise((_, reject) => {
          if (sessionType === FileSystemSessionType.FOREGROUND) reject(new Error('No connection'));
        }),
    }),
  };
});

test('without a connection, a download fails instead of waiting for one', async () => {
  const { done } = files.download('https://content.test/a.mp4', '/caches/a.mp4', () => undefined);
  const outcome = done.then(
    () => 'loaded',
    () => 'failed',
  );
  const silence = new Promise((resolve) => setTimeout(resolve, 50, 'waits'));
  expect(await Promise.race([outcome, silence])).toBe('failed');
});
