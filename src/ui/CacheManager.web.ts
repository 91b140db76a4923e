import { Dict } from '../i18n';
import { provide } from '../runtime/services';
import type { DownloadRecord } from './CacheManager';
import { type CachedFile, type CachingOptions, MediaCache, stepwise } from './mediaCache/MediaCache';

export type { DownloadRecord } from './CacheManager';
export type { BatchReport, CachedFile, CachingOptions } from './mediaCache/MediaCache';

/** The names of the files that were loaded since the page was opened. The files are in the browser's own cache. */
const loaded = new Set<string>();
const running = new Map<string, Promise<void>>();

async function load(source: string, onProgress: ReturnType<typeof stepwise>): Promise<void> {
  const answer = await fetch(source);
  if (answer.status !== 200 || !answer.body) throw new Error(`${source} answered ${answer.status}`);
  const contentLength = Number(answer.headers.get('content-length'));
  const reader = answer.body.getReader();
  let bytesWritten = 0;
  for (let part = await reader.read(); !part.done; part = await reader.read()) {
    bytesWritten += part.value.length;
    onProgress({ bytesWritten, contentLength });
  }
}

/** Loads media into the browser's cache before a screen shows them. */
export class CacheManager extends MediaCache {
  readonly cacheFolder = '';

  protected holds = async (fileName: string): Promise<boolean> => loaded.has(fileName);

  getPathOfCachedFile = (address: string): string => address;

  async cachingFile(address: string, options: CachingOptions = {}): Promise<CachedFile> {
    const encoded = encodeURI(address);
    const fileName = this.extractFileNameFromUrl(encoded);
    if (!loaded.has(fileName)) {
      const job = running.get(fileName) ?? load(Dict.Image(encoded), stepwise(options));
      running.set(fileName, job);
      await job.then(
        () => loaded.add(fileName),
        // A failure is ignored: the screen loads the address itself again, and the batch has to go on.
        () => undefined,
      );
      running.delete(fileName);
    }
    options.onComplete?.();
    return { path: address };
  }

  abortDownload(_record?: DownloadRecord): void {}

  deleteAllCache(done?: (isReady: boolean) => void): void {
    loaded.clear();
    done?.(true);
  }
}

/** Shared by most of the app. A screen that has to cancel its downloads creates its own instance. */
export const cacheManager = new CacheManager();
provide({ media: cacheManager });
