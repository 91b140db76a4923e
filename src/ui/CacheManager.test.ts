import { createHash } from 'node:crypto';
import { device } from '../platform/device';
import { files as phone } from '../platform/files';
import { services } from '../runtime/services';
import { CacheManager, cacheManager } from './CacheManager';

const BASE = 'https://content.test/';
const FOLDER = '/caches/media';

jest.mock('../i18n', () => ({
  Dict: { Image: (path: string) => (/^(http|file:)/.test(path) ? path : `https://content.test/${path}`) },
}));

/** The phone's files, and what the content host answers to each address. */
const mockDisk = new Set<string>();
const mockHost = new Map<string, number | 'no connection'>();
const mockAsked: string[] = [];

jest.mock('../platform/files', () => ({
  files: {
    cachesFolder: '/caches',
    exists: async (path: string) => mockDisk.has(path),
    makeFolder: async (path: string) => void mockDisk.add(path),
    move: async (from: string, to: string) => {
      if (!mockDisk.delete(from)) throw new Error('No such file');
      mockDisk.add(to);
    },
    remove: async (path: string) => {
      for (const one of mockDisk) if (one === path || one.startsWith(`${path}/`)) mockDisk.delete(one);
    },
    download: (address: string, path: string, onProgress: (state: object) => void) => {
      const transfer = async () => {
        mockAsked.push(address);
        mockDisk.add(path);
        await Promise.resolve();
        const answer = mockHost.get(address) ?? 200;
        if (answer === 'no connection') throw new Error(answer);
        for (const share of [4, 12, 18, 50, 100])
          onProgress({ bytesWritten: share * 10, contentLength: 1000 });
        return answer;
      };
      return { done: transfer(), stop: async () => undefined };
    },
  },
}));

const nameOf = (address: string) =>
  `${createHash('md5').update(address).digest('hex')}.${address.split('.').pop()}`;

beforeEach(() => {
  for (const kept of [mockDisk, mockHost]) kept.clear();
  mockAsked.length = 0;
});

it('names files by the digest of the full address, in one flat folder', () => {
  for (const address of [
    `${BASE}videos/x.mp4?v=2`,
    `${BASE}صورة طبق.png`,
    `${BASE}${'long/'.repeat(40)}a.jpg`,
  ])
    expect(cacheManager.extractFileNameFromUrl(address)).toBe(nameOf(address));
  expect(cacheManager.extractFileNameFromUrl('videos/x.mp4')).toBe(nameOf(`${BASE}videos/x.mp4`));
  expect(cacheManager.extractFileNameFromUrl('https://people.test/a/b')).not.toContain('/');
});

it('gives Android an address, in which the name of the file stays whole, and iPhones a path', () => {
  const source = `${BASE}a.jpg?v=2`;
  const address = cacheManager.getPathOfCachedFile(source);
  expect(new URL(address)).toMatchObject({ protocol: 'file:', search: '' });
  expect(decodeURIComponent(address)).toBe(`file://${FOLDER}/${nameOf(source)}`);
  jest.replaceProperty(device, 'platform', 'ios');
  const path = cacheManager.getPathOfCachedFile(source);
  jest.restoreAllMocks();
  expect(path).toBe(`${FOLDER}/${nameOf(source)}`);
});

it('loads each address once, whoever asks, under its encoded name', async () => {
  const address = 'طبق اليوم.png';
  const source = encodeURI(BASE + address);
  const onComplete = jest.fn();
  const [first, second] = await Promise.all([
    cacheManager.cachingFile(address, { onComplete }),
    new CacheManager().cachingFile(address, { onComplete }),
  ]);
  const path = `file://${FOLDER}/${nameOf(source)}`;
  expect(first).toEqual({ path, jobId: expect.any(Number), statusCode: 200, bytesWritten: 1000 });
  expect(second).toEqual(first);
  expect(await cacheManager.cachingFile(address, { onComplete })).toEqual({ path });
  expect(onComplete).toHaveBeenCalledTimes(3);
  expect(mockAsked).toEqual([source]);
  expect(await cacheManager.isTodayVideosCached([address, 'other.png'])).toBe(1);
  expect([await cacheManager.isFileCached(address), await cacheManager.isFileCached(source)]).toEqual([
    false,
    true,
  ]);
});

it('leaves nothing behind that looks like a whole file', async () => {
  mockHost.set(`${BASE}gone.mp3`, 404).set(`${BASE}far.mp3`, 'no connection');
  const onComplete = jest.fn();
  expect(await cacheManager.cachingFile('gone.mp3', { onComplete })).toEqual({ path: 'gone.mp3' });
  expect(onComplete).toHaveBeenCalledTimes(1);
  expect(await cacheManager.cachingFile('far.mp3', { onComplete })).toEqual({ path: 'far.mp3' });
  expect(onComplete).toHaveBeenCalledTimes(1);
  expect([...mockDisk]).toEqual([FOLDER]);

  // The app ended during this download.
  mockDisk.add(`${FOLDER}/${nameOf(`${BASE}half.mp4`)}.part`);
  expect(await cacheManager.isFileCached('half.mp4')).toBe(false);
  const isRefused = jest.spyOn(phone, 'exists').mockRejectedValueOnce(new Error('refused'));
  await expect(cacheManager.cachingFile('half.mp4')).rejects.toThrow('refused');
  isRefused.mockRestore();
  const { path } = await cacheManager.cachingFile('half.mp4');
  expect(path).toBe(`file://${FOLDER}/${nameOf(`${BASE}half.mp4`)}`);
});

describe('a batch', () => {
  const finishedOf = (report: jest.Mock) => report.mock.calls.filter(([, status]) => status);
  const names = (count: number) => Array.from({ length: count }, (_, i) => `${i}.mp4`);

  it.each([
    [1, 100, 100],
    [3, 33, 33],
    [8, 12, 13],
  ])('of %i files reports the share of each, the last rounded', async (count, share, last) => {
    const report = jest.fn();
    expect(await cacheManager.cachingMultipleFiles(names(count), report)).toBe(true);
    expect(finishedOf(report)).toEqual(
      names(count).map((_, i) => (i < count - 1 ? [share, 'finished', false] : [last, 'finished', true])),
    );
  });

  it('reports at each tenth of a file, and nothing for an empty list', async () => {
    const report = jest.fn();
    await cacheManager.cachingMultipleFiles([], report);
    expect(report).not.toHaveBeenCalled();
    await cacheManager.cachingMultipleFiles(['a.mp4', 'b.mp4'], report);
    expect(report.mock.calls.slice(0, 4)).toEqual([[6], [25], [50], [50, 'finished', false]]);
  });

  it('stops between files, and stays stopped until told otherwise', async () => {
    const own = new CacheManager();
    const report = jest.fn((_value: number, status?: string) => {
      if (status && finishedOf(report).length === 2) own.abortAllDownloads();
    });
    expect(await own.cachingMultipleVideos(names(5), report)).toBe(true);
    expect(finishedOf(report)).toHaveLength(2);
    await own.cachingMultipleFiles(names(5), report);
    expect(finishedOf(report)).toHaveLength(2);
    own.abortStatus = false;
    await own.cachingMultipleFiles(names(5), report);
    expect(finishedOf(report)).toHaveLength(7);
  });
});

it('is emptied by the service through its slot, and goes on working', async () => {
  await cacheManager.cachingFile('a.mp4');
  expect(await new Promise((done) => services.media.deleteAllCache(done))).toBe(true);
  expect([...mockDisk]).toEqual([FOLDER]);
});

it('in a browser loads ahead, keeps the address and always comes to the end', async () => {
  const answer = (status: number, length?: string) =>
    new Response('12345', { status, headers: length ? { 'content-length': length } : {} });
  const send = jest.spyOn(globalThis, 'fetch').mockImplementation(async (address) => {
    if (String(address).endsWith('far.mp4')) throw new Error('no connection');
    return answer(200, String(address).endsWith('a.mp4') ? '5' : undefined);
  });
  const browser: CacheManager = new (require('./CacheManager.web').CacheManager)();
  const report = jest.fn();
  await browser.cachingMultipleFiles(['a.mp4', 'b.mp4', 'far.mp4'], report);
  expect(report.mock.calls).toEqual([
    [33],
    [33, 'finished', false],
    [33, 'finished', false],
    [33, 'finished', true],
  ]);
  expect(await browser.cachingFile('a.mp4')).toEqual({ path: 'a.mp4' });
  expect(send).toHaveBeenCalledTimes(3);
  expect(await browser.isTodayVideosCached(['a.mp4', 'b.mp4', 'far.mp4'])).toBe(2);
  send.mockRestore();
});
