import { Dict } from '../i18n';
import { device } from '../platform/device';
import { files, type Transfer } from '../platform/files';
import { provide } from '../runtime/services';
import { type CachedFile, type CachingOptions, MediaCache, stepwise } from './mediaCache/MediaCache';

export type { BatchReport, CachedFile, CachingOptions } from './mediaCache/MediaCache';

export interface DownloadRecord {
  /** -1 or less means that there is no job. */
  id: number;
  fileName: string;
}

type Answer = Required<Omit<CachedFile, 'path'>>;

interface Job {
  id: number;
  listeners: ReturnType<typeof stepwise>[];
  transfer?: Transfer;
  outcome?: Promise<Answer | 'present' | 'failed'>;
}

/** A folder of our own: emptying it must not take what others keep in the caches. */
const FOLDER = `${files.cachesFolder}/media`;
const OK = 200;

/** What all instances are loading, by file name. */
const jobs = new Map<string, Job>();
let lastId = 0;

const pathOf = (fileName: string) => `${FOLDER}/${fileName}`;
/** Only a whole file gets its own name. */
const unfinished = (fileName: string) => `${pathOf(fileName)}.part`;

async function load(job: Job, source: string, fileName: string): Promise<Answer> {
  await files.makeFolder(FOLDER);
  let bytesWritten = 0;
  job.transfer = files.download(source, unfinished(fileName), (state) => {
    bytesWritten = state.bytesWritten;
    for (const listener of job.listeners) listener(state);
  });
  const statusCode = await job.transfer.done;
  if (statusCode === OK) await files.move(unfinished(fileName), pathOf(fileName));
  else await files.remove(unfinished(fileName)).catch(() => undefined);
  return { jobId: job.id, statusCode, bytesWritten };
}

/** Known at once, so that a second request for the same file joins it. */
function start(source: string, fileName: string): Job {
  const job: Job = { id: ++lastId, listeners: [] };
  const run = async () => {
    try {
      if (await files.exists(pathOf(fileName))) return 'present';
      return await load(job, source, fileName).catch(async () => {
        await files.remove(unfinished(fileName)).catch(() => undefined);
        return 'failed' as const;
      });
    } finally {
      jobs.delete(fileName);
    }
  };
  jobs.set(fileName, job);
  job.outcome = run();
  return job;
}

/** Keeps pictures, videos and sounds of the content host on the phone: each address is loaded once. */
export class CacheManager extends MediaCache {
  readonly cacheFolder = FOLDER;

  protected holds = (fileName: string): Promise<boolean> => files.exists(pathOf(fileName));

  getPathOfCachedFile(address: string): string {
    const fileName = this.extractFileNameFromUrl(address);
    // Android takes it for an address, which a "?" in the name would end.
    return device.platform === 'android'
      ? `file://${pathOf(encodeURIComponent(fileName))}`
      : pathOf(fileName);
  }

  async cachingFile(address: string, options: CachingOptions = {}): Promise<CachedFile> {
    const encoded = encodeURI(address);
    const fileName = this.extractFileNameFromUrl(encoded);
    const job = jobs.get(fileName) ?? start(Dict.Image(encoded), fileName);
    job.listeners.push(stepwise(options));
    const outcome = await job.outcome!;
    if (outcome === 'failed') return { path: encoded };
    options.onComplete?.();
    const path = this.getPathOfCachedFile(encoded);
    if (outcome === 'present') return { path };
    return outcome.statusCode === OK ? { ...outcome, path } : { path: encoded };
  }

  /** Stops the job and removes its file. */
  abortDownload(record?: DownloadRecord): void {
    if (!record || record.id <= -1) return;
    const job = jobs.get(record.fileName);
    if (job?.id === record.id) job.transfer?.stop().catch(() => undefined);
    files.remove(pathOf(record.fileName)).catch(() => undefined);
  }

  deleteAllCache(done?: (isReady: boolean) => void): void {
    const empty = async () => {
      await files.remove(FOLDER);
      const isReady = await files.makeFolder(FOLDER).then(
        () => true,
        () => false,
      );
      done?.(isReady);
    };
    empty().catch(() => undefined);
  }
}

/** The one that most of the app shares; a screen with downloads to cancel makes its own. */
export const cacheManager = new CacheManager();
provide({ media: cacheManager });
