import { Dict } from '../../i18n';
import type { Progress } from '../../platform/files';
import { md5 } from './md5';

export interface CachingOptions {
  progress?: (progress: Progress) => void;
  /** Reports only at each so many per cent; 0 reports all there is. */
  progressDivider?: number;
  onComplete?: () => void;
}

export interface CachedFile {
  /** Where the file lies, or the address when it couldn't be had. */
  path: string;
  jobId?: number;
  statusCode?: number;
  bytesWritten?: number;
}

/** While a file is under way `value` is its share so far; with "finished" the whole share of one file. */
export type BatchReport = (value: number, status?: 'finished', isLast?: boolean) => void;

/** What the media caches of phones and browsers have in common. */
export abstract class MediaCache {
  /** Read before each file of a batch. Whoever starts one sets it to false. */
  abortStatus?: boolean;

  abstract getPathOfCachedFile(address: string): string;
  abstract cachingFile(address: string, options?: CachingOptions): Promise<CachedFile>;
  protected abstract holds(fileName: string): Promise<boolean>;

  /** A digest of the full address and its ending, with all that follows the last full stop. */
  extractFileNameFromUrl(address: string): string {
    const resolved = Dict.Image(address);
    const ending = resolved.slice(resolved.lastIndexOf('.') + 1);
    // Without an ending of its own the address gives a piece of its path, but all files lie in one folder.
    return `${md5(resolved)}.${ending.replaceAll('/', '_')}`;
  }

  /** The address counts as it is written: files are kept under the encoded one. */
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

/** Passes on what has a known length, at each step of `divider` per cent. */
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
