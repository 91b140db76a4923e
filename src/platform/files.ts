import * as FileSystem from 'expo-file-system/legacy';

export interface Progress {
  bytesWritten: number;
  /** 0 or less when the sender doesn't say. */
  contentLength: number;
}

export interface Transfer {
  /** The answer's status, whatever it is; fails when there was no answer or the file can't be written. */
  done: Promise<number>;
  stop(): Promise<void>;
}

/** Names may hold anything that ends an address: "?", "#", "%". */
const uriOf = (path: string) => `file://${path.split('/').map(encodeURIComponent).join('/')}`;

/** Files of the phone, by plain path. */
export const files = {
  cachesFolder: decodeURIComponent(FileSystem.cacheDirectory ?? '')
    .replace(/^file:\/\//, '')
    .replace(/\/$/, ''),

  async exists(path: string): Promise<boolean> {
    return (await FileSystem.getInfoAsync(uriOf(path))).exists;
  },
  makeFolder: (path: string) => FileSystem.makeDirectoryAsync(uriOf(path), { intermediates: true }),
  move: (from: string, to: string) => FileSystem.moveAsync({ from: uriOf(from), to: uriOf(to) }),
  /** A file or a folder with all it holds; what isn't there needs no removal. */
  remove: (path: string) => FileSystem.deleteAsync(uriOf(path), { idempotent: true }),

  download(address: string, path: string, onProgress: (progress: Progress) => void): Transfer {
    const job = FileSystem.createDownloadResumable(
      address,
      uriOf(path),
      {},
      ({ totalBytesWritten, totalBytesExpectedToWrite }) =>
        onProgress({ bytesWritten: totalBytesWritten, contentLength: totalBytesExpectedToWrite }),
    );
    const answer = async () => {
      const result = await job.downloadAsync();
      if (!result) throw new Error('The download was stopped');
      return result.status;
    };
    return { done: answer(), stop: () => job.cancelAsync() };
  },
};
