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

/** A folder of its own, so that emptying it doesn't delete what libraries have cached. */
const FOLDER = `${files.cachesFolder}/media`;
const OK = 200;

/** The running downloads of all instances, by file name. */
const jobs = new Map<string, Job>();
let lastId = 0;

const pathOf = (fileName: string) => `${FOLDER}/${fileName}`;
/** The path of a file until its download is complete. */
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

/** Registers the job at once, so that a second request for the same file joins it. */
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

/** Stores pictures, videos and sounds on the phone. Each address is downloaded once. */
export class CacheManager extends MediaCache {
  readonly cacheFolder = FOLDER;

  protected holds = (fileName: string): Promise<boolean> => files.exists(pathOf(fileName));

  getPathOfCachedFile(address: string): string {
    const fileName = this.extractFileNameFromUrl(address);
    // Android treats the path as an address, which would end at a "?" in the name.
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

/** Shared by most of the app. A screen that has to cancel its downloads creates its own instance. */
export const cacheManager = new CacheManager();
provide({ media: cacheManager });
