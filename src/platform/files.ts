import * as FileSystem from 'expo-file-system/legacy';

export interface Progress {
  bytesWritten: number;
  /** 0 or less if the server doesn't send the length. */
  contentLength: number;
}

export interface Transfer {
  /**
   * Resolves with the HTTP status, even that of an error. Rejects if there is no answer or the file can't be written.
   */
  done: Promise<number>;
  stop(): Promise<void>;
}

/** Encoded, since names may contain "?", "#" or "%". */
const uriOf = (path: string) => `file://${path.split('/').map(encodeURIComponent).join('/')}`;

/** Files on the phone. Paths are plain: without "file://", and not encoded. */
export const files = {
  cachesFolder: decodeURIComponent(FileSystem.cacheDirectory ?? '')
    .replace(/^file:\/\//, '')
    .replace(/\/$/, ''),

  async exists(path: string): Promise<boolean> {
    return (await FileSystem.getInfoAsync(uriOf(path))).exists;
  },
  makeFolder: (path: string) => FileSystem.makeDirectoryAsync(uriOf(path), { intermediates: true }),
  move: (from: string, to: string) => FileSystem.moveAsync({ from: uriOf(from), to: uriOf(to) }),
  remove: (path: string) => FileSystem.deleteAsync(uriOf(path), { idempotent: true }),

  download(address: string, path: string, onProgress: (progress: Progress) => void): Transfer {
    const job = FileSystem.createDownloadResumable(
      address,
      uriOf(path),
      // Otherwise iPhones never report a failure: without a connection they go on trying.
      { sessionType: FileSystem.FileSystemSessionType.FOREGROUND },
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
