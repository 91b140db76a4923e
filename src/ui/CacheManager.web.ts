import { Dict } from '../i18n';
import { provide } from '../runtime/services';
import type { DownloadRecord } from './CacheManager';
import { type CachedFile, type CachingOptions, MediaCache, stepwise } from './mediaCache/MediaCache';

export type { DownloadRecord } from './CacheManager';
export type { BatchReport, CachedFile, CachingOptions } from './mediaCache/MediaCache';

/** The files that this page has loaded; the browser itself keeps them. */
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

/** Loads media ahead of its use, so that the browser has it at hand when a screen asks for its address. */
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
        // The page asks the address itself again; whoever waits for the batch must not wait for ever.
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

/** The one that most of the app shares; a screen with downloads to cancel makes its own. */
export const cacheManager = new CacheManager();
provide({ media: cacheManager });
