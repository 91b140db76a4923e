import { Dict } from '../../i18n';
import type { Progress } from '../../platform/files';
import { md5 } from './md5';

export interface CachingOptions {
  progress?: (progress: Progress) => void;
  /** Reports progress in steps of this many per cent; 0 reports every change. */
  progressDivider?: number;
  onComplete?: () => void;
}

export interface CachedFile {
  /** The path of the stored file, or its address if the download has failed. */
  path: string;
  jobId?: number;
  statusCode?: number;
  bytesWritten?: number;
}

/**
 * `value` is in per cent of the whole batch: the part of the file that is loaded, or with "finished" the whole file's
 * share.
 */
export type BatchReport = (value: number, status?: 'finished', isLast?: boolean) => void;

/** What the media caches of phones and browsers have in common. */
export abstract class MediaCache {
  /** True ends a batch before its next file. Has to be set to false before a new batch. */
  abortStatus?: boolean;

  abstract getPathOfCachedFile(address: string): string;
  abstract cachingFile(address: string, options?: CachingOptions): Promise<CachedFile>;
  protected abstract holds(fileName: string): Promise<boolean>;

  /**
   * The name under which an address is stored: a digest of the full address, and everything after its last full stop.
   */
  extractFileNameFromUrl(address: string): string {
    const resolved = Dict.Image(address);
    const ending = resolved.slice(resolved.lastIndexOf('.') + 1);
    // An address without a file extension gives a piece of its path here, whose slashes would lead to other folders.
    return `${md5(resolved)}.${ending.replaceAll('/', '_')}`;
  }

  /** Takes the encoded address (`encodeURI`), under which files are stored. */
  isFileCached = (address: string): Promise<boolean> => this.holds(this.extractFileNameFromUrl(address));

  async isTodayVideosCached(addresses: readonly string[]): Promise<number> {
    let count = 0;
    for (const address of addresses) if (await this.isFileCached(encodeURI(address))) count++;
    return count;
  }

  abortAllDownloads(): void {
    this.abortStatus = true;
  }

  /** One file after the other; a file that fails doesn't hold up the rest. */
  async cachingMultipleFiles(
    addresses: readonly string[],
    report: BatchReport = () => undefined,
  ): Promise<true> {
    const share = 100 / addresses.length;
    for (const [i, address] of addresses.entries()) {
      if (this.abortStatus) break;
      const isLast = i === addresses.length - 1;
      await this.cachingFile(address, {
        progressDivider: 10,
        progress: ({ bytesWritten, contentLength }) =>
          report(Math.floor((bytesWritten / contentLength) * share)),
        onComplete: () => report(isLast ? Math.round(share) : Math.floor(share), 'finished', isLast),
      });
    }
    return true;
  }
  cachingMultipleVideos = this.cachingMultipleFiles;
}

/** Calls `progress` at each step of `progressDivider` per cent, and never if the file's length is unknown. */
export function stepwise({ progress, progressDivider: divider = 0 }: CachingOptions) {
  let lastStep = 0;
  return (state: Progress): void => {
    if (state.contentLength <= 0) return;
    const step = divider && Math.floor((state.bytesWritten / state.contentLength) * (100 / divider));
    if (divider && step <= lastStep) return;
    lastStep = step;
    progress?.(state);
  };
}
